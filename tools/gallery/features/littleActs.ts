/*
 * Stages the Little Acts scene in its stages: the list just loaded, five acts picked, a month with
 * a given count, and a list that cannot be loaded. The counted visits bring their whole state with
 * them, while the others start from the passed intro alone and get their list from the backend.
 */
import { paths } from '../../../src/backend/protocol';
import { monthText, presentMonth } from '../../../src/state/littleActs';
import { LONG, visitDoing, type FeatureSamples, type Visit } from '../samples';

const scene = 'LITTLE_ACTS';
const passed = { showMainIntro: false };

/** A month under way whose one act, with a long text and no picture, was done so often. */
const counted = (what: string, totalCounts: number, levelNumber: number, pages = 0): Visit => ({
  name: `${scene}.${what}`,
  async open(phone, { language }) {
    const littleActsDROList = [{ language, description: LONG }];
    const response = [{ groupId: 'long', littleActsDROList, countValue: totalCounts, isSelected: true }];
    // The remainder keeps the month within 1 to 12: 12 gives 1, and 11 gives 12. With a count of
    // 0, as in 'picked', mostPerformed stays empty while leastPerformed still holds the act.
    const littleActsState = {
      ...passed,
      month: (presentMonth() % 12) + 1,
      apiSyncDate: new Date().toISOString(),
      response,
      selectedActivities: 1,
      mostPerformed: totalCounts ? response : [],
      leastPerformed: response,
      averageCount: totalCounts,
      totalCounts,
      levelNumber,
    };
    await phone.openAs('asha', { language, scene, tree: { littleActsState } });
    await phone.goOn(pages);
  },
});

export const samples: FeatureSamples = {
  tree: { littleActsState: passed },
  visits: [
    // Its two pages are there only once the list has come.
    visitDoing(scene, (phone) => phone.control('Next Button').waitFor()),
    {
      name: `${scene}.five`,
      async open(phone, { language, tree }) {
        await phone.openAs('asha', { language, scene, tree });
        const cards = phone.page.getByRole('checkbox');
        // Positions count from 0, so this ticks the first, second, fourth, fifth and eighth boxes.
        for (const at of [0, 1, 3, 4, 7]) await cards.nth(at).click();
        // The button is looked for in the checkbox's parent element, hence the step up with '..'.
        // The first act is pressed three times and the second once, which gives them different
        // counts.
        for (const at of [0, 0, 0, 1]) await cards.nth(at).locator('..').getByRole('button').click();
      },
    },
    counted('picked', 0, 0, 1),
    counted('milestone', 100, 5),
    counted('lastLevel', 1001, 9, 1),
    {
      name: `${scene}.none`,
      async open(phone, { language, tree, backend }) {
        await backend.fail(`GET ${paths.littleActs}/${monthText(presentMonth() - 1)}`, { status: 500 });
        await phone.openAs('asha', { language, scene, tree });
      },
    },
  ],
};
