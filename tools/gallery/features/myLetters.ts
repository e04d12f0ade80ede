/*
 * Opens letters from the list, as a reader would, and also shows the list after its call has
 * failed. The stored tree marks one letter as read in each of three languages.
 */
import type { Phone } from '../../../tests/journeys/Phone';
import { textsIn } from '../../../tests/journeys/texts';
import { calls } from '../../../server/TestBackend';
import type { FeatureSamples, Setting, Visit } from '../samples';

const openList = (phone: Phone, { language, tree }: Setting) =>
  phone.openAs('asha', { language, tree, scene: 'myLetterList' });

/** The letters with a recording are those of 14 and 7 December. */
const letter = (name: string, day: number, listens = false): Visit => ({
  name,
  async open(phone, setting) {
    await openList(phone, setting);
    // Exact, because 7 would otherwise also match 14's neighbour 17 or 27.
    await phone.page.getByText(String(day), { exact: true }).click();
    // The name is the translated text followed by a colon and more, so only its beginning is
    // compared.
    if (listens) await phone.press(new RegExp(`^${textsIn(setting.language)('components_MyLetters_MyLetters_1')}:`));
  },
});

export const samples: FeatureSamples = {
  tree: {
    letterContentState: { lettersRead: ['en-in', 'hi', 'kn'].map((language) => ({ id: `counts-${language}` })) },
  },
  visits: [
    letter('myLetterReflective', 14),
    letter('myLetterReflective.player', 14, true),
    letter('myLetterChallenging.letter', 7),
    {
      name: 'myLetterList.none',
      async open(phone, setting) {
        // Comes before the list is opened; the message that follows is then closed with OKAY.
        await setting.backend.fail(calls.listLetters, { status: 500 });
        await openList(phone, setting);
        await phone.press(textsIn(setting.language)('component_key_OKAY'));
      },
    },
  ],
};
