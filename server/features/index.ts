import type { Feature } from '../http/calls';
import { accounts } from './accounts';
import { appVersion } from './appVersion';
import { conversations } from './conversations';
import { helplines } from './helplines';
import { letters } from './letters';
import { littleActs } from './littleActs';
import { people } from './people';
import { reports } from './reports';
import { signIn } from './signIn';
import { states } from './states';
import { therapists } from './therapists';
import { wordSearch } from './wordSearch';

/** Every feature adds its calls in a file of its own and its name here. People come first: others refer to them. */
export const features: Feature[] = [
  people,
  signIn,
  accounts,
  states,
  appVersion,
  reports,
  helplines,
  therapists,
  conversations,
  letters,
  littleActs,
  wordSearch,
];
