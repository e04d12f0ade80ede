import list from '../../content/helplines.json';
import { paths } from '../../src/backend/protocol';
import type { Feature } from '../http/calls';

/** Only lines that answer in the whole country and were checked. The list goes out as it is, in no envelope. */
export const helplines: Feature = {
  routes: [{ method: 'GET', path: paths.helplines, answer: () => ({ body: list }) }],
};
