import { readPacked } from '@/platform/readPacked';
import { GetCurrentLocale } from './index';

/** Packed as files of their own, for they would make every start longer. */
const files = require.context('../../content/documents', false, /\.md$/);

/** What a document says, in the reader's language. */
export const documentText = (name: string): Promise<string> => {
  const [own, english] = [GetCurrentLocale(), 'en-in'].map((language) => `./${name}.${language}.md`);
  return readPacked(files(files.keys().includes(own!) ? own! : english!));
};
