export { AppText, Heading, Inline } from './AppText';
export { AppTextInput } from './AppTextInput';
