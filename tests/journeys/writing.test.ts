/*
 * Checks what becomes of typed text between the field and the store: blanks around it, words
 * swapped in by the keyboard, texts beyond the limit and items never added. The journeys type as a
 * person would, then compare what still stands in the field with what the module has kept, since
 * the two may differ on purpose.
 */
import { expect, journey } from './journey';
import { done, keptModule, open } from './modules';

const criticKept = keptModule('selfCriticalityState');
const anxietyKept = keptModule('managingAnxietyState');

const LETTER = /^Dear me/;
const THOUGHTS = 'Write down your anxious thoughts.';
const letterScene = {
  scene: 'scUnit7',
  tree: { selfCriticalityState: { showMainIntro: false, level1: done, level2: done, level3: open } },
};

journey('a text stays as it is typed, and is stored without the blanks around it', async ({ phone }) => {
  await phone.openAs('asha', letterScene);
  await phone.goOn();
  const { keyboard } = phone.page;
  await phone.type(LETTER, ' \n ');
  expect(await phone.control('Save').isDisabled()).toBe(true);

  await phone.type(LETTER, 'I am not safe');
  // Home and Delete take away the "I", "We" goes in its place, and End adds a blank and a line
  // break. The field keeps both, while the saved answer ends at "safe".
  for (const key of ['Home', 'Delete', 'W', 'e', 'End', ' ', 'Enter']) await keyboard.press(key);
  expect(await phone.typedIn(LETTER)).toBe('We am not safe \n');
  await phone.press('Save');
  const { level3 } = await criticKept(phone, (kept) => '0' in kept.level3.responses);
  expect(level3.responses[0]!.answer[1]).toBe('We am not safe');

  // Here every key is stored at once.
  await phone.open({ scene: 'copingCrisisThirdContact' });
  const contact = phone.page.getByRole('textbox').first();
  // Typed key by key, because a trimmed value written back into the field would swallow the blank
  // after "Amma" before the next key came. Only the outer blanks are missing from what is stored.
  await contact.pressSequentially(' Amma  98 ');
  expect(await contact.inputValue()).toBe(' Amma  98 ');
  await phone.until(async () => (await phone.stored('root'))!.includes('"answer":"Amma  98"'));
});

journey('a word that the keyboard puts in as it submits is the one that is added', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'mxUnit3' });
  await phone.goOn();
  await phone.type(THOUGHTS, 'appa');
  // The new words and Enter come in one run of the script, with no pause for the page to catch up.
  // A handler still holding the earlier text would add "appa".
  await phone.page.getByRole('textbox', { name: THOUGHTS }).evaluate((field: HTMLInputElement) => {
    field.setSelectionRange(0, 4);
    document.execCommand('insertText', false, 'ಅಪ್ಪನಿಗೆ ಕರೆ ');
    field.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  });
  await phone.sees('ಅಪ್ಪನಿಗೆ ಕರೆ');
  expect(await phone.typedIn(THOUGHTS)).toBe('');
  expect(await phone.canRead('appa')).toBe(false);
});

journey('whoever pastes more than is kept is told so while all of it still stands there', async ({ phone }) => {
  await phone.openAs('asha', letterScene);
  await phone.goOn();
  // The word is six code units long but counts as one character. With its blank that makes 2, so
  // 900 of them give 1800, less the blank at the end: 1799.
  await phone.type(LETTER, 'ಸ್ತ್ರೀ '.repeat(900));
  await phone.sees('1799/2000');
  // 996 words with their blanks fill 1992 places, which leaves 8 for "all is w". The cut therefore
  // falls inside "well".
  const letter = `${'ಸ್ತ್ರೀ '.repeat(996)}all is well and so am I`;
  await phone.type(LETTER, letter);
  await phone.sees('This is too long to keep whole');
  await phone.press('Okay');
  await phone.sees(/^Only the part up to “….*ಸ್ತ್ರೀ all is w” will be kept/);
  expect(await phone.typedIn(LETTER)).toBe(letter);
  await phone.press('Save');
  const { level3 } = await criticKept(phone, (kept) => '0' in kept.level3.responses);
  expect(level3.responses[0]!.answer[1]).toBe(letter.slice(0, letter.indexOf('ell and')));
});

journey('a text that two phones made too long is cut neither by opening it nor by the next key', async ({ phone }) => {
  // Comes to 491 characters, put straight into the stored state as if two answers had been merged,
  // so no field has had the chance to limit it.
  const joined = `${'I fear the phone. '.repeat(14)}; ${'I fear the door. '.repeat(14)}`.trim();
  const ladder = [joined, 'b', '', 'c', 'd', '', '', '', '', '', 'On Monday'];
  const level3 = { ...done, responses: { 0: { answer: ladder, prev: null, next: null } } };
  await phone.openAs('asha', {
    scene: 'mxLevel3',
    tree: { managingAnxietyState: { showMainIntro: false, level1: done, level2: done, level3 } },
  });
  await phone.goOn();
  await phone.press('Add');
  const rung = phone.page.getByRole('textbox', { name: 'Rung 1', exact: true });
  expect(await rung.inputValue()).toBe(joined);
  // The "!" at the end brings up the warning, but must not cost any of the text that was already
  // there.
  await rung.press('Control+End');
  await rung.press('!');
  await phone.sees('This is too long to keep whole');
  await phone.press('Okay');
  await rung.press('Control+Home');
  await rung.press('Delete');
  await phone.goOn(4);
  await phone.press('Done');
  const kept = await anxietyKept(phone, ({ level3 }) => level3.responses[0]!.answer[0] !== joined);
  // Delete removed the "I", and the blank behind it is trimmed when the text is stored, so two
  // characters are gone from the front and the "!" is still at the end.
  expect(kept.level3.responses[0]!.answer[0]).toBe(`${joined.slice(2)}!`);
});

journey('an item that was typed and not added waits in its field once the others are saved', async ({ phone }) => {
  const reasons = 'Why is it worth it?';
  const cheers = 'What will you tell yourself?';
  await phone.openAs('asha', {
    scene: 'behaviouralactivation',
    tree: { behaviouralActivationState: { showMainIntro: false, level1: done, level2: done, level3: open } },
  });
  await phone.press(/^Stay Uplifted/);
  await phone.goOn(2);
  for (const field of [reasons, cheers]) {
    await phone.type(field, 'Evenings');
    await phone.press('Add');
    // Typed but not added. It must not be saved as an item, nor be lost from its field when the
    // plan is opened again for editing.
    await phone.type(field, 'My sister');
    await phone.goOn();
  }
  await phone.press('Save');
  await phone.pressBackKey();
  await phone.press(/^Stay Uplifted/);
  await phone.goOn();
  await phone.press('Edit');
  await phone.goOn();
  expect(await phone.typedIn(reasons)).toBe('My sister');
  await phone.goOn();
  expect(await phone.typedIn(cheers)).toBe('My sister');

  await phone.openAs('asha', {
    scene: 'managinganxiety',
    tree: { managingAnxietyState: { showMainIntro: false, level1: open } },
  });
  // Used for both visits to the page of thoughts, so the second takes the same way in as the
  // first.
  const toThoughts = async () => {
    await phone.press('Start');
    await phone.goOn();
  };
  await phone.press(/^Observe & Challenge/);
  await phone.goOn(3);
  await toThoughts();
  for (const thought of ['I will blush', 'They will stare', 'I will trip']) {
    await phone.type(THOUGHTS, thought);
    // The third thought stays in the field. Only the two that were added get a field of their own
    // on the later page, named after the thought.
    if (thought !== 'I will trip') await phone.press('Add');
  }
  await phone.goOn(2);
  for (const thought of ['I will blush', 'They will stare']) await phone.type(thought, 'It passes');
  await phone.goOn();
  await phone.pressBackKey();
  await toThoughts();
  expect(await phone.typedIn(THOUGHTS)).toBe('I will trip');
});
