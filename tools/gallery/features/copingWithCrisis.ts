/*
 * Supplies a stored crisis plan, two contacts, a message and a saved poster, and the visits that
 * show the helplines and the plan. The helplines are visited once with their call failing and once
 * with an entry opened.
 */
import { calls } from '../../../server/TestBackend';
import { LONG, type FeatureSamples } from '../samples';

export const samples: FeatureSamples = {
  tree: {
    copingWithCrisisState: {
      cclevel3: {
        isLocked: false,
        responses: {
          crisisCreatePlan: {
            quid1: { answer: { quid1: { 1: true, 7: true, 9: true } }, typedChoices: { 9: LONG } },
            quid2: { answer: { quid2: { 1: true } } },
            quid3: { answer: { quid3: { 1: true, 3: true, 6: true } } },
          },
          crisisStoreContact: {
            CRISIS_CONTACT_ONE: { answer: 'Amma 98450 12345' },
            CRISIS_CONTACT_THREE: { answer: 'Dr Venkatasubramanian, at the district hospital' },
          },
          crisisSendTrustedPersonMessage: { quid1: { answer: { quid1: { 2: true, 3: true } } } },
        },
      },
      savedPostersMySpace: { cclevel3: [{ timeofUpdate: new Date().toISOString(), reportType: 'CRISIS_PLAN' }] },
    },
  },
  visits: [
    {
      name: 'copingCrisisFirst.noList',
      async open(phone, { backend, ...past }) {
        // Stands before the opening, so that the list already fails when the scene first asks for
        // it.
        await backend.fail(calls.listHelplines, { status: 500 });
        await phone.openAs('asha', { ...past, scene: 'copingCrisisFirst' });
      },
    },
    {
      name: 'copingCrisisFirst.numbers',
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, tree, scene: 'copingCrisisFirst' });
        await phone.page.getByRole('button', { name: /Tele-MANAS$/ }).click();
      },
    },
    {
      name: 'copingCrisisResponsePlan.open',
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, tree, scene: 'copingCrisisResponsePlan' });
        // The locator is looked up anew for each click, and an opened card no longer matches it,
        // so first() moves on by itself. Counting with nth(card) would skip: once the first is
        // open, nth(1) is the third card.
        for (let card = 0; card < 4; card += 1) await phone.page.locator('[aria-expanded=false]').first().click();
      },
    },
  ],
};
