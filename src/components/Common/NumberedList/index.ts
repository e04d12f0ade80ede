export { NumberedList, type NumberedListSource } from './NumberedList';
