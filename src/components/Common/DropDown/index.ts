export { DropDown, type DropDownProps } from './DropDown';
