import type { VignetteRouteName } from '@/locales/vignetteRoutes';

/** The answers to the second question one by one: alone, and together with low mood. */
const fearRoutes: Record<string, readonly [alone: VignetteRouteName, withLowMood: VignetteRouteName]> = {
  1: ['secondRoute', 'depAnxFirstRoute'],
  2: ['thirdRoute', 'depAnxSecondRoute'],
  3: ['fourthRoute', 'depAnxThirdRoute'],
  4: ['fifthRoute', 'depAnxFourthRoute'],
  5: ['sixthRoute', 'depAnxFifthRoute'],
};

const otherRoutes: Record<string, VignetteRouteName> = { 1: 'firstRoute', 3: 'seventhRoute', 4: 'eightRoute' };

/**
 * The order of the stories for what a person chose. There is none yet when nothing is chosen, or when somebody
 * who is afraid still has to say of what.
 */
export const chooseRoute = (feelings: readonly string[], fears: readonly string[]): VignetteRouteName | undefined => {
  if (!feelings.includes('2')) return otherRoutes[feelings[0] ?? ''];
  const lowMood = feelings.includes('1');
  const [first, ...more] = [...fears].sort();
  if (!first) return undefined;
  if (!more.length) return fearRoutes[first]?.[lowMood ? 1 : 0];
  const letters = [first, ...more].map((fear) => 'ABCD'[Number(fear) - 1]).join('');
  return `${lowMood ? 'DepressionAnxiety' : 'Anxiety'}${letters}` as VignetteRouteName;
};
