export { Tap } from './Tap';
export { IconButton } from './IconButton';
export { TextButton } from './TextButton';
export { useSettled } from './useSettled';
export { LinkButton } from './LinkButton';
