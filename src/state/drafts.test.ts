/*
 * Checks that a draft is restored for its own writer and that an emptied one vanishes from what is
 * kept. The module is loaded afresh before each test, because the writer, the kept drafts and the
 * set of open drafts live in module variables.
 */
import { beforeEach, expect, it, vi } from 'vitest';

let app: typeof import('./drafts');
const letter = () => app.createDraft(() => ({ letter: '', reasons: [] as string[] }), 'letter');

beforeEach(async () => {
  vi.resetModules();
  app = await import('./drafts');
});

it.each([
  { stored: undefined, found: { letter: '', reasons: [] } },
  { stored: 'cut off', found: { letter: '', reasons: [] } },
  { stored: { asha: 'cut off' }, found: { letter: '', reasons: [] } },
  { stored: { asha: { letter: { letter: 'Dear me' } } }, found: { letter: 'Dear me', reasons: [] } },
  { stored: { asha: { letter: { letter: 'Dear me', reasons: 'Tea' } } }, found: { letter: 'Dear me', reasons: [] } },
  { stored: { imran: { letter: { letter: 'Dear me' } } }, found: { letter: '', reasons: [] } },
])('from $stored Asha gets $found, in a draft that every screen can open', async ({ stored, found }) => {
  // Opened before anything is restored, so it gets its value only when `passDrafts` runs its
  // `takeUp`; the second `letter()` below reads its value on creation.
  const opened = letter();
  await app.takeDrafts(stored);
  app.passDrafts('asha');
  expect([opened.get(), letter().get()]).toEqual([found, found]);
});

it('nothing stays of a draft that is emptied again, by its writer or after it was saved', () => {
  app.passDrafts('asha');
  const draft = letter();
  // With nothing kept this is the shared `none` object, so `toBe` shows that setting an empty
  // value replaced nothing.
  const before = app.keptDrafts();
  draft.set({ letter: '', reasons: [] });
  expect(app.keptDrafts()).toBe(before);
  for (const end of [draft.clear, () => draft.set({ letter: '', reasons: [] })]) {
    draft.set({ letter: 'Dear me', reasons: [] });
    expect(JSON.stringify(app.keptDrafts())).toContain('Dear me');
    end();
    expect(JSON.stringify(app.keptDrafts())).not.toContain('letter');
  }
});
