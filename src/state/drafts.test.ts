import { afterEach, expect, it } from 'vitest';

import { createDraft, keptDrafts, passDrafts, takeDrafts } from './drafts';

const letter = () => createDraft(() => ({ letter: '', reasons: [] as string[] }), 'letter');

afterEach(() => {
  takeDrafts({});
  passDrafts('');
});

it.each([
  { stored: undefined, found: { letter: '', reasons: [] } },
  { stored: 'cut off', found: { letter: '', reasons: [] } },
  { stored: { asha: 'cut off' }, found: { letter: '', reasons: [] } },
  { stored: { asha: { letter: { letter: 'Dear me' } } }, found: { letter: 'Dear me', reasons: [] } },
  { stored: { asha: { letter: { letter: 'Dear me', reasons: 'Tea' } } }, found: { letter: 'Dear me', reasons: [] } },
  { stored: { imran: { letter: { letter: 'Dear me' } } }, found: { letter: '', reasons: [] } },
])('from $stored Asha gets $found, in a draft that every screen can open', ({ stored, found }) => {
  const opened = letter();
  takeDrafts(stored);
  passDrafts('asha');
  expect([opened.get(), letter().get()]).toEqual([found, found]);
});

it('nothing stays of a draft that is emptied again, by its writer or after it was saved', () => {
  passDrafts('asha');
  const draft = letter();
  const before = keptDrafts();
  draft.set({ letter: '', reasons: [] });
  expect(keptDrafts()).toBe(before);
  for (const end of [draft.clear, () => draft.set({ letter: '', reasons: [] })]) {
    draft.set({ letter: 'Dear me', reasons: [] });
    expect(JSON.stringify(keptDrafts())).toContain('Dear me');
    end();
    expect(JSON.stringify(keptDrafts())).not.toContain('letter');
  }
});
