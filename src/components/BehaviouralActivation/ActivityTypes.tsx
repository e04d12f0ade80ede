/*
 * Builds the five pages that explain the kinds of activity and shows them in a row. Three pages
 * come from a small table with one shared layout, and two are written out by hand. Going back from
 * the first leads to the module's menu, and the last goes on to the first action plan.
 */
import {
  BAL2Screen0,
  BAL2Screen1,
  BAL2Screen2,
  BAL2Screen3,
  BAL2Screen4,
} from '@/assets/images/BehaviouralActivation/activityTypes';
import { Art, Italic, Pages, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { behaviouralActivationModule as module } from './BehaviouralActivation';
import { words } from './Plan/texts';

/**
 * The order here is the order of the pages. Only the first entry has a `lead`; the layout leaves
 * that paragraph out for the others.
 */
const types = [
  { id: 'pleasurable', picture: BAL2Screen0, lead: words(1), name: words(2), meaning: words(3), examples: words(4) },
  { id: 'mastery', picture: BAL2Screen1, name: words(5), meaning: words(6), examples: words(7) },
  { id: 'meaningful', picture: BAL2Screen2, name: words(8), meaning: words(9), examples: words(10) },
];

/**
 * The ids name the pages, and `start` below has to be one of them, so renaming `pleasurable` means
 * changing both places.
 */
const steps = inOrder(
  [
    ...types.map(({ id, picture, lead, name, meaning, examples }) => ({
      id,
      content: (
        <>
          <Art of={picture} />
          {lead && <Paragraph>{lead}</Paragraph>}
          <Title>{name}</Title>
          <Paragraph>{meaning}</Paragraph>
          <Paragraph>
            <Italic>{examples}</Italic>
          </Paragraph>
        </>
      ),
    })),
    {
      id: 'mix',
      content: (
        <>
          <Art of={BAL2Screen3} />
          <Paragraph>{words(11)}</Paragraph>
          <Paragraph>{words(12)}</Paragraph>
        </>
      ),
    },
    {
      id: 'plan',
      content: (
        <>
          <Art of={BAL2Screen4} size="large" />
          <Paragraph>{words(13)}</Paragraph>
        </>
      ),
    },
  ],
  { first: module.toMenu, last: { jump: Scenes.UPLIFTING_ACTION_PLAN } },
);

/** Level two opens with the three kinds of activity that a plan is made of. */
export const BALevel2 = () => <Pages steps={steps} start="pleasurable" color={module.color} />;
