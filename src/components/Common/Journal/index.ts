export { dateText, dayOf, entriesOf, newEntry, type Entry, type Journal } from './entries';
export { EntryList } from './EntryList';
export { Note } from './Note';
export { dataSelectedOption, options, optionsFilter } from './SortPanel';
