export { newEntry, type Entry } from './entries';
export { EntryList, type Listing } from './EntryList';
export { Note } from './Note';
