/*
 * Checks which guard is asked and in what order back handlers answer; the lists they register in
 * outlive a test, so each remover goes into `undo` and runs afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addBackHandler, addLeaveGuard, guardOf, handledByScene } from './leaving';
import { open } from './stack';

const undo: (() => void)[] = [];
afterEach(() => undo.splice(0).forEach((remove) => remove()));

test('of the scenes that close, the uppermost with something to lose is asked', () => {
  const [menu, letter, helpline] = [open('selfCriticality'), open('scUnit7'), open('copingCrisisFirst')];
  const guard = { scene: letter.id, ask: vi.fn() };
  // Runs below and once more in the clean-up, where it finds no entry and takes nothing else out.
  const remove = addLeaveGuard(guard);
  undo.push(remove, addLeaveGuard({ scene: menu.id, ask: vi.fn() }));
  expect(guardOf([menu, letter, helpline])).toBe(guard);
  expect(guardOf([helpline])).toBeUndefined();
  remove();
  expect(guardOf([letter])).toBeUndefined();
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
  // `new` returns false, so the press passes on to `old`; a true would have left `old` unasked.
  undo.push(addBackHandler(answer('old', true)), addBackHandler(answer('new', false)));
  expect(handledByScene('a')).toBe(true);
  expect(asked).toEqual(['new', 'old']);
  expect(handledByScene('b')).toBe(false);
});
