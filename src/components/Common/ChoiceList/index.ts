export { ChoiceList, type ChoiceLook } from './ChoiceList';
export {
  flagsOf,
  inTableOrder,
  isBarred,
  numbered,
  pickedTexts,
  picksOf,
  textsOf,
  withOwn,
  type Choice,
  type Flags,
  type Picks,
} from './choices';
