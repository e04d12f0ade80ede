/*
 * Runs the counter against a plain object in place of the phone's storage and reads the stored
 * texts to see what was counted. The counter's methods return before their work is done, so each
 * test waits until the expected number has been stored. Only then does it look at the flags and
 * the reviews.
 */
import { expect, test, vi } from 'vitest';

import { CompletionCounter, type ModuleKey } from './CompletionCounter';

function setUp(kept: Record<string, string> = {}) {
  const reviewedAt: string[] = [];
  const storage = {
    get: async (key: string) => kept[key] ?? null,
    set: async (key: string, value: string) => void (kept[key] = value),
    remove: async (key: string) => void delete kept[key],
  };
  // Notes the stored count at the moment of the request, which shows that the count is written
  // before the review is asked for.
  const counter = new CompletionCounter(storage, async () => void reviewedAt.push(kept.module_completed!));
  return { kept, reviewedAt, counter, storage };
}

const MODULES: ModuleKey[] = [
  'SELF_DISCOVERY',
  'SELF_CRITICALITY',
  'MASTERING_WORRY',
  'NEGATIVE_THOUGHTS',
  'CALMING_SOOTHING',
  'MASTERING_ANGER',
  'BEHAVIOURAL_ACTIVATION',
  'SOCIAL_ANXIETY',
  'COPING_WITH_CRISIS',
  'BREAKING_BARRIER',
];

test('each module counts once, and a review is asked for at the second, sixth and ninth', async () => {
  const { kept, reviewedAt, counter } = setUp();
  // The second round finds each module's flag already set, so twenty calls leave the count at 10.
  for (const key of [...MODULES, ...MODULES]) counter.module(key);
  await vi.waitFor(() => expect(kept.module_completed).toBe('10'));
  expect(reviewedAt).toEqual(['2', '6', '9']);
  expect(MODULES.every((key) => kept[key] === 'true')).toBe(true);
});

test('the second barrier completes Breaking Barriers, also when two end at the same moment', async () => {
  const { kept, counter } = setUp();
  counter.barrier();
  counter.barrier();
  // The third barrier raises the count to 3, which is no longer equal to 2, so the module is not
  // tried again.
  counter.barrier();
  await vi.waitFor(() => expect(kept.barrier_count).toBe('3'));
  expect(kept).toMatchObject({ BREAKING_BARRIER: 'true', module_completed: '1' });
});

test('a storage that fails once does not stop the count', async () => {
  const { kept, counter, storage } = setUp();
  vi.spyOn(console, 'debug').mockImplementationOnce(() => {});
  // Only the first read fails. It costs the first module its count, and the second one still gets
  // its turn and makes the count 1.
  vi.spyOn(storage, 'get').mockRejectedValueOnce(new Error('locked'));
  counter.module('SELF_DISCOVERY');
  counter.module('SOCIAL_ANXIETY');
  await vi.waitFor(() => expect(kept.module_completed).toBe('1'));
});
