export { AppText, Heading } from './AppText';
export { AppTextInput } from './AppTextInput';
