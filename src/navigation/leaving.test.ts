import { afterEach, expect, test, vi } from 'vitest';
import { addBackHandler, addLeaveGuard, guardOf, handledByScene } from './leaving';
import type { SceneKey } from './NavigationScenes';
import { open } from './stack';

const exerciseOf = (key: SceneKey) => (key.startsWith('sc') ? 'selfCriticality' : undefined);
const undo: (() => void)[] = [];
afterEach(() => undo.splice(0).forEach((remove) => remove()));

test('a guard answers for its own scene and for the same exercise above it, and for nothing else', () => {
  const level = open('scLevel1');
  const guard = { scene: level.id, ask: vi.fn() };
  const remove = addLeaveGuard(guard);
  undo.push(remove);
  const test12 = open('scQuestionsSlider');
  const helpline = open('copingCrisisFirst');
  expect(guardOf([open('root'), level], exerciseOf)).toBe(guard);
  expect(guardOf([level, test12, open('screportCard')], exerciseOf)).toBe(guard);
  expect(guardOf([level, helpline], exerciseOf)).toBeUndefined();
  expect(guardOf([level, helpline, test12], exerciseOf)).toBeUndefined();
  expect(guardOf([level, open('selfCriticality')], exerciseOf)).toBeUndefined();
  remove();
  expect(guardOf([level, test12], exerciseOf)).toBeUndefined();
});

test('the newest back handler of the scene answers first', () => {
  const asked: string[] = [];
  const answer = (name: string, handled: boolean) => ({
    scene: 'a',
    handle: () => {
      asked.push(name);
      return handled;
    },
  });
  undo.push(addBackHandler(answer('old', true)), addBackHandler(answer('new', false)));
  expect(handledByScene('a')).toBe(true);
  expect(asked).toEqual(['new', 'old']);
  expect(handledByScene('b')).toBe(false);
});
