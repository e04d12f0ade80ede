export { dateText, type Entry } from './entries';
export { EntryList, type Listing } from './EntryList';
export { AnsweredNote, Day, Note } from './Note';
export { useJournal } from './useJournal';
export { withoutWork, workOf, workOn, type Working } from './work';
