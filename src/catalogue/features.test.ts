import { expect, it } from 'vitest';

import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { PlainScene } from '@/navigation/sceneInputs';
import { initialBreakingBarrierState } from '@/state/breakingBarriers';
import { addToSelfHelpActiveSection, home } from '@/state/home';
import { LEVEL_DONE, LEVEL_OPEN } from '@/state/levels';
import { changeAt, type Dispatch } from '@/state/slice';
import { after } from '@/state/testing';
import { initialState, type RootState } from '@/state/tree';
import { homeItemOf } from './entries';
import { nextStep } from './features';
import { recordOpening } from './opening';

type Levels = Partial<Record<'level1' | 'level2' | 'level3', 'open' | 'done' | 'locked'>>;
type Module = 'selfDiscoveryState' | 'selfCriticalityState' | 'managingWorryState';

const open = (scene: PlainScene) => (dispatch: Dispatch) => recordOpening(scene, initialBreakingBarrierState, dispatch);

/** What comes next for somebody who has opened these scenes, one after the other. */
const next = (opened: readonly PlainScene[], modules: Partial<Record<Module, Levels>>): string | undefined => {
  let tree: RootState = { ...initialState, currentHomeScreenState: after(home, ...opened.map(open)) };
  for (const [module, levels] of Object.entries(modules) as [Module, Levels][])
    for (const [name, stands] of Object.entries(levels) as [keyof Levels, string][])
      tree = changeAt(tree, `${module}.${name as 'level1'}`, (level) => ({
        ...level,
        isLocked: stands === 'locked',
        progressValue: stands === 'done' ? LEVEL_DONE : LEVEL_OPEN,
      }));
  return nextStep(tree)?.componentKey;
};

it.each([
  {
    state: 'managingWorryState' as const,
    opened: [Scenes.MW_LEVEL1, Scenes.MW_LEVEL2, Scenes.MW_LEVEL3],
    keys: ['Managing worry', 'Worry by the clock'],
  },
  {
    state: 'selfDiscoveryState' as const,
    opened: [Scenes.SD_LEVEL1, Scenes.SD_LEVEL2, Scenes.SD_LEVEL3],
    keys: ['HOME_SD_LEVEL_3', 'HOME_SD_LEVEL_2'],
  },
])('goes back to level two of $state when level three was locked again', ({ state, opened, keys }) => {
  const levels = { level1: 'done', level2: 'open' } as const;
  expect(next(opened, { [state]: { ...levels, level3: 'open' } })).toBe(keys[0]);
  expect(next(opened, { [state]: { ...levels, level3: 'locked' } })).toBe(keys[1]);
});

it('offers no finished level, though its card is not on the home page', () => {
  const finished = { level1: 'done', level2: 'done', level3: 'open' } as const;
  expect(next([Scenes.SD_LEVEL1], { selfDiscoveryState: finished })).toBe('HOME_SD_LEVEL_3');
  expect(next([Scenes.SD_LEVEL1], { selfDiscoveryState: { ...finished, level3: 'done' } })).toBeUndefined();
});

it.each([
  { state: 'left open', criticality: { level1: 'open' } },
  { state: 'finished', criticality: { level1: 'done', level2: 'open' } },
] as const)('leads on in the module begun last, with a level of another $state', ({ criticality }) => {
  const opened = [Scenes.SC_LEVEL1, Scenes.MW_LEVEL1, Scenes.MW_LEVEL2];
  const worry = { level1: 'done', level2: 'done', level3: 'open' } as const;
  expect(next(opened, { selfCriticalityState: criticality, managingWorryState: worry })).toBe('Managing worry');
});

it('goes by what it knows when another version has left a card of its own', () => {
  const unknown = addToSelfHelpActiveSection({ ...homeItemOf('Inner Critic'), componentKey: 'Unheard of' });
  const currentHomeScreenState = after(home, open(Scenes.SC_LEVEL1), unknown);
  expect(nextStep({ ...initialState, currentHomeScreenState })?.componentKey).toBe('Inner Critic');
});
