export { AppText, Heading, Inline } from './AppText';
export { AppTextInput } from './AppTextInput';
export { Callable } from './Callable';
export { EMERGENCY, TELE_MANAS, callAddress, numberIn } from './callNumbers';
export { Link, linkStyle, type LinkLook } from './Link';
export { hasFigures } from './readNumbers';
