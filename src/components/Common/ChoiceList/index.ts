export { ChoiceList, type Choice, type ChoiceLook } from './ChoiceList';
export { RadioButtons, type RadioOption } from './RadioButtons';
