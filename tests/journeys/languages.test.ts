/*
 * Checks what becomes of a person's words and choices when the app is read in another language
 * than the one they were made in. Stored trees hold answers in Kannada, Hindi and English, which
 * the app, opened in English, must bring together. Other journeys switch the language within the
 * app, or look at the list of languages on offer.
 */
import { expect, journey } from './journey';
import { done, pressAll } from './modules';
import type { Phone, Tree } from './Phone';

/**
 * Puts all ways into the answer of a single response, stored under the key 0.
 */
const kit = (...answer: string[]) => ({ 0: { answer, prev: null, next: null } });
const soothing = (levels: object): Tree => ({
  calmingSoothingState: { showMainIntro: false, level1: done, ...levels },
});
const planIsOpen: Tree = { copingWithCrisisState: { showIntro: false, cclevel3: { isLocked: false } } };

const chosen = (phone: Phone) => phone.page.getByRole('checkbox', { checked: true }).allInnerTexts();

const change = async (phone: Phone, language: string, confirm: string) => {
  await pressAll(phone, 'Home', 'Menu', 'Language', language);
  // The wait for the load begins before the press. Begun afterwards, it could miss the event and
  // never end.
  const restarted = phone.page.waitForEvent('load');
  await phone.press(confirm);
  await restarted;
};

journey('what was written waits through a change of language and an end of the app', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'copingCrisisThirdCreate', tree: planIsOpen });
  await phone.type('Write your own', 'Sit with Moti');
  await phone.press('Add');
  await phone.type('Write your own', 'Make tea');
  await change(phone, 'ಕನ್ನಡ', 'ಮಾಡಲಾಗಿದೆ');

  // The first text was added and the second only typed, so one must be on the page and the other
  // still in its box, both times.
  for (const time of ['after the change', 'after an end of the app']) {
    await phone.open({ scene: 'copingCrisisThirdCreate' });
    await phone.sees('Sit with Moti');
    expect(await phone.page.getByRole('textbox').inputValue(), time).toBe('Make tea');
  }
});

journey('a kit from two phones in two languages has each of its ways once, and in today’s', async ({ phone }) => {
  const level2 = { ...done, responses: kit('ಎಣಿಕೆ', 'संगीत सुनना', 'Counting', 'Fist Power') };
  const level3 = { ...done, responses: kit('ನನಗೆ ನಾನೇ ಸಾಂತ್ವನದ ಮಾತು', 'ಸಂಗೀತ', 'Knitting', 'यह भावना गुज़र जाएगी।') };
  await phone.openAs('asha', { scene: 'CSUnit2GroundingKitEdit', tree: soothing({ level2, level3 }) });
  await phone.sees('Fist Power');
  // Four stored ways become three: the first, in Kannada, and Counting are the same one. Fist
  // Power was stored last and comes first, so the order is not that of the answer.
  expect(await chosen(phone)).toEqual(['Fist Power', 'Counting', 'संगीत सुनना']);

  await phone.open({ scene: 'csLevel3' });
  await phone.goOn(7);
  expect(await chosen(phone)).toEqual(['Soothing self-talk', 'Music', 'Knitting']);
  await phone.press('See the kind words');
  expect(await chosen(phone)).toEqual(['This feeling will pass.']);
});

journey.for(['barrierFourFear', 'barrierFourPositiveRoute'])(
  'a hope that was chosen in Kannada is the same hope in English, at %s',
  async (scene, { phone }) => {
    // Hopes are kept in one string, parted by a comma and a line break.
    const secondTextInput = { answer: '\nಮನೆಯಲ್ಲಿ ನೆಮ್ಮದಿ,\nSinging again', prev: '', next: '' };
    const barriersState = { 'Afraid how it affects my job or family': { responses: { secondTextInput } } };
    await phone.openAs('asha', { scene, tree: { breakingBarrierState: { barriersState } } });
    // Only this scene starts a page before the list of hopes.
    if (scene === 'barrierFourFear') {
      await phone.sees('Peace at home');
      await phone.press('What could get better');
    }
    await phone.sees('What could get better?');
    expect(await chosen(phone)).toEqual(['I could be more patient with my family', 'Singing again']);
  },
);

// Hindi is offered only in the row where it is already in use.
journey.for([
  { language: 'en-in', names: ['English', 'ಕನ್ನಡ'] },
  { language: 'hi', names: ['English', 'ಕನ್ನಡ', 'हिंदी'] },
] as const)('in $language the list of languages offers $names', async ({ language, names }, { phone }) => {
  await phone.openAs('asha', { scene: 'SELECT_LANGUAGE_SIDEBAR', language });
  await phone.sees('ಕನ್ನಡ');
  expect(await phone.page.getByRole('radio').allInnerTexts()).toEqual(names);
});
