export { NumberedList, type NumberedListSource } from './NumberedList';
export { inNumbers, NumberedRows } from './NumberedRows';
