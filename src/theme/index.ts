export { Colors } from './Colors';
export { Fonts } from './Fonts';
export { Themes, type FeatureTheme } from './Themes';
export { inkOn, paleOf } from './contrast';
export { WINDOW_DIMENSIONS, relativeFontSize, relativeHeight, relativeWidth, textSize } from './sizes';
export { TOUCH, radius, space, surface, text } from './styles';
