export { DocumentView } from './DocumentView';
export { OwnDocument } from './OwnDocument';
