export { dateText, type Entry } from './entries';
export { EntryList, type Listing } from './EntryList';
export { AnsweredNote, Day, Note } from './Note';
export { useJournal } from './useJournal';
export { workOf, workOn, workSaved, type Working } from './work';
