import list from '../../content/littleActs.json';
import { paths } from '../../src/backend/protocol';
import english from '../../src/locales/texts/en-in/labels.json';
import hindi from '../../src/locales/texts/hi/labels.json';
import kannada from '../../src/locales/texts/kn/labels.json';
import { Refusal, type Feature } from '../http/calls';

const labels: Record<string, Record<string, string>> = { 'en-in': english, hi: hindi, kn: kannada };

const activities = (origin: string) =>
  list.map(({ name, words }) => ({
    groupId: name,
    littleActsDROList: Object.entries(labels).map(([language, texts]) => ({
      language,
      description: texts[words],
      url: `${origin}/resources/littleActs/${name}.svg`,
    })),
  }));

/** The app names the month of the list it has. A list wipes that month's counts, so it goes out only once it is over. */
export const littleActs: Feature = {
  routes: [
    {
      method: 'GET',
      path: `${paths.littleActs}/:month`,
      unversioned: true,
      answer({ services, origin, params }) {
        const [, year, month] = /^(\d{4})-(0[1-9]|1[0-2])$/.exec(params['month']!) ?? [];
        if (!year) throw new Refusal(400, 'This is not a month');
        const isOver = new Date(Number(year), Number(month)) <= services.settings.today();
        return { body: isOver ? activities(origin) : null };
      },
    },
  ],
};
