export { newEntry, type Entry } from './entries';
export { EntryList } from './EntryList';
export { Note } from './Note';
