/*
 * Checks how drafts come back from storage, vanish once emptied and outlast a change of writer,
 * and that no two in the source share a name. The storage in memory and the open writer outlive
 * each test, so every test begins by passing the drafts to Asha.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { beforeEach, expect, it, vi } from 'vitest';

import { storage } from '@/platform/storage';

import { createDraft, passDrafts, saveDrafts } from './drafts';

vi.mock('@/platform/storage', async () => {
  const { memoryStorage } = await import('../testing');
  return { storage: memoryStorage() };
});

const letter = () => createDraft(() => ({ letter: '', reasons: [] as string[] }), 'letter');
const stored = (writer = 'asha') => storage.get(`drafts.${writer}`);

beforeEach(() => passDrafts('asha'));

it.each([
  { kept: undefined, found: { letter: '', reasons: [] } },
  { kept: 'cut off', found: { letter: '', reasons: [] } },
  { kept: { letter: 'cut off' }, found: { letter: '', reasons: [] } },
  { kept: { letter: { letter: 'Dear me' } }, found: { letter: 'Dear me', reasons: [] } },
  { kept: { letter: { letter: 'Dear me', reasons: 'Tea' } }, found: { letter: 'Dear me', reasons: [] } },
])('from $kept Asha gets $found, in a draft that every screen can open', async ({ kept, found }) => {
  // Opened before the text is stored, so it can show that text only if passDrafts makes open
  // drafts take it up.
  const opened = letter();
  // JSON.stringify gives undefined for undefined, so the first row stores a text that does not
  // parse.
  await storage.set('drafts.asha', JSON.stringify(kept) ?? '{"cut off');
  await passDrafts('asha');
  expect([opened.get(), letter().get()]).toEqual([found, found]);
  await passDrafts('imran');
  expect(opened.get()).toEqual({ letter: '', reasons: [] });
});

it('nothing stays of a draft that is emptied again, by its writer or after it was saved', async () => {
  const draft = letter();
  // Either way the value equals the empty one, which drops its name; with no name left, the save
  // removes the whole key.
  for (const end of [draft.clear, () => draft.set({ letter: '', reasons: [] })]) {
    draft.set({ letter: 'Dear me', reasons: [] });
    await saveDrafts();
    expect(await stored()).toContain('Dear me');
    end();
    await saveDrafts();
    expect(await stored()).toBeNull();
  }
});

it('what was written after the last save is kept when the phone passes on', async () => {
  letter().set({ letter: 'Dear me', reasons: [] });
  await passDrafts('imran');
  // passDrafts does not wait for this write, so the test polls for it.
  await vi.waitFor(async () => expect(await stored()).toContain('Dear me'));
});

it('no two drafts have one name, as each would show and overwrite what was typed into the other', () => {
  // Whole statements, as the name stands at the end.
  const namesIn = (code: string) =>
    [...code.matchAll(/\bcreateDraft[<(].*(?:\n[ )}].*)*/g)].flatMap(
      ([call]) => /'(\w+)',?\s*\);$/.exec(call)?.[1] ?? [],
    );
  // If the pattern matched nothing, the check below would pass on an empty list.
  expect(namesIn("createDraft(\n  () => empty,\n  'one',\n);\ncreateDraft(() => empty);")).toEqual(['one']);

  const names = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => namesIn(readFileSync(`src/${file}`, 'utf8')));
  expect(names.filter((name, at) => names.indexOf(name) < at)).toEqual([]);
});
