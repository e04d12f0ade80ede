export { Tap } from './Tap';
export { IconButton } from './IconButton';
export { TextButton } from './TextButton';
export { Shield } from './Shield';
export { useSettled } from './useSettled';
export { LinkButton } from './LinkButton';
export { RemoveButton } from './RemoveButton';
export { PickerBox } from './PickerBox';
