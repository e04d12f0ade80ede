export { ChoiceList, type ChoiceLook } from './ChoiceList';
export { flagsOf, inTableOrder, isBarred, numbered, textsOf, withOwn, type Choice, type Flags } from './choices';
export { RadioButtons, type RadioOption } from './RadioButtons';
