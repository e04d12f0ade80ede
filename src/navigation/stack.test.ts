/*
 * Runs the stack operations on small hand-built stacks and compares the keys that remain, from the
 * bottom up. `reset('root')` starts with the drawer at the bottom, while `stackOf` here builds
 * stacks without one, which sends `jump` and `popTo` down other branches. Ids come from a counter
 * that runs on from test to test, so they are compared with one another and not with fixed values.
 */
import { expect, test } from 'vitest';
import { NavigationScenes as Scenes, type SceneKey } from './NavigationScenes';
import { jump, open, pop, popTo, push, replace, reset, type Stack } from './stack';
import { urlMapping } from './urlMapping';

const stackOf = (...keys: SceneKey[]): Stack => keys.map((key) => open(key));
/**
 * Drawer pages share the one scene keyed `root`, so its `page` input stands in for the key.
 */
const keysOf = (stack: Stack) => stack.map(({ key, inputs }) => (key === 'root' ? inputs.page : key));

test('the keys that records on phones already hold', () => {
  expect(Scenes.ABOUT).toBe('aboust');
  expect(Scenes.SD_LEVEL1).toBe('sdLevel1');
  expect(Scenes.BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE).toBe('barrierSixSupportScriptLandingPage');
  expect(Scenes.CALMINGSOOTHING).toBe('calmingsoothing');
  expect(urlMapping.get('NavigationScenes.HELPLINE')).toBe('copingCrisisFirst');
});

test('the last button of an exercise leads to its module, wherever the exercise was opened', () => {
  const fromMenu = push(push(reset('root'), 'selfCriticality', {}), 'scLevel1', {});
  expect(keysOf(popTo(fromMenu, 'selfCriticality', {}))).toEqual(['home', 'selfCriticality']);
  const fromHomeCard = push(push(reset('root'), 'scLevel1', {}), 'scQuestionsSlider', {});
  expect(keysOf(popTo(fromHomeCard, 'selfCriticality', {}))).toEqual(['home', 'selfCriticality']);
  // With no drawer to cut down to, `popTo` puts a new one showing home beneath the module, and
  // both old scenes go.
  const startedThere = stackOf('selfDiscovery', 'sdLevel1');
  expect(keysOf(popTo(startedThere, 'managingWorry', {}))).toEqual(['home', 'managingWorry']);
});

test('a jump uncovers what is open and keeps its state, else opens it', () => {
  const stack = push(push(reset('root'), 'selfDiscovery', { seen: 1 }), 'sdLevel1', {});
  const back = jump(stack, 'selfDiscovery', { more: 2 });
  // The comparison includes the id, which has to stay the same for the screen to keep its state.
  expect(back.at(-1)).toEqual({ ...stack[1], inputs: { seen: 1, more: 2 } });
  expect(keysOf(jump(stack, 'home', {}))).toEqual(['home']);
  expect(keysOf(jump(stack, 'userProfile', {}))).toEqual(['home', 'selfDiscovery', 'sdLevel1', 'userProfile']);
  expect(keysOf(jump(stackOf('selfDiscovery'), 'mySpace', {}))).toEqual(['mySpace']);
});

test('a screen can tell being handed the same inputs again from a mere return', () => {
  const stack = push([open('scLevel3', { start: 'letters' })], 'scUnit7', {});
  expect(popTo(stack, 'scLevel3', {})[0]?.inputs).toBe(stack[0]?.inputs);
  // Inputs that are equal but not empty are merged into a new object; the empty ones above leave
  // the stack untouched.
  expect(jump(stack, 'scLevel3', { start: 'letters' })[0]?.inputs).not.toBe(stack[0]?.inputs);
});

test('push places a new instance, replace changes the top, pop never empties the stack', () => {
  const twice = push(stackOf('reportCard'), 'reportCard', {});
  expect(twice[0]?.id).not.toBe(twice[1]?.id);
  expect(keysOf(replace(twice, 'sdWSAS', {}))).toEqual(['reportCard', 'sdWSAS']);
  expect(keysOf(pop(pop(twice)))).toEqual(['reportCard']);
});
