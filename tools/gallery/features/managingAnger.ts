/*
 * Supplies stored answers about anger and visits to the iceberg and the breathing exercise. The
 * two iceberg visits share one path: the first stops with the picker open, the second goes on from
 * there and confirms the choice.
 */
import type { Phone } from '../../../tests/journeys/Phone';
import { textsIn } from '../../../tests/journeys/texts';
import { entries, LONG, type FeatureSamples, type Setting } from '../samples';

/** Writes two thoughts, and opens the feelings of the last. */
const pickFeelings = async (phone: Phone, { language }: Setting) => {
  const text = textsIn(language);
  await phone.openAs('asha', { language, scene: 'maAngerIceberg' });
  await phone.goOn(3);
  for (const thought of ['Nobody asked me', LONG]) {
    // The field is found by the same words for both thoughts, and each is added before the next is
    // typed; otherwise the second would go into the field that still holds the first.
    await phone.type(text('component_key_WRITE_HERE'), thought);
    await phone.press(text('component_key_ADD'));
  }
  await phone.goOn();
  // Both thoughts are there by now, so last() is needed to reach the second one, with the long
  // text.
  await phone.control(text('component_key_PICK_EMOTIONS')).last().click();
  await phone.press(text('components_ManagingAnger_MALevel1_MALevel1Data_20'));
  await phone.press(text('components_ManagingAnger_MALevel1_MALevel1Data_25'));
};

export const samples: FeatureSamples = {
  tree: {
    managingAngerState: {
      level1: { responses: entries(['Nobody asked me', 'Hurt,Lonely'], ['He is late again', ''], [LONG, LONG]) },
      level3: {
        progressValue: 100,
        responses: entries(
          ['My brother took the bike', 'He never asks', 'Respect', 'I shouted', 'He was late', 'Little', 'Talk to him'],
          Array<string>(7).fill(LONG),
        ),
      },
    },
  },
  visits: [
    { name: 'maAngerIceberg.picker', open: pickFeelings },
    {
      name: 'maAngerIceberg.feelings',
      async open(phone, setting) {
        await pickFeelings(phone, setting);
        // The two feelings were already chosen in pickFeelings, so this only has to confirm them.
        await phone.control(textsIn(setting.language)('component_key_Done')).last().click();
      },
    },
    {
      name: 'maDeepBreathing.midway',
      async open(phone, { language }) {
        await phone.openAs('asha', { language, scene: 'maDeepBreathing' });
        // Goes by the number at the start of the name, so no translated text is needed.
        await phone.press(/^02/);
        await phone.press(textsIn(language)('component_key_START'));
        // Moves the page's clock on by five seconds and fires the timers that fall due, without
        // waiting that long. It has to follow the start, or the time would pass before the
        // exercise runs.
        await phone.page.clock.runFor(5000);
      },
    },
  ],
  openings: [{ scene: 'maLevel3', list: 'notes', entry: /My brother/, steps: ['answered'] }],
};
