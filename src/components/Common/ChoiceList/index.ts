export { ChoiceList, type ChoiceLook } from './ChoiceList';
export {
  choiceOf,
  flagsOf,
  inTableOrder,
  isBarred,
  numbered,
  textsOf,
  withOwn,
  type Choice,
  type Flags,
} from './choices';
