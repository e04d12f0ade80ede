/*
 * Shows an introduction and then one page for each element of self-compassion, with a title, a
 * picture and a recording. The steps are built once, outside the component, as nothing in them
 * depends on the user. The component adds only the colour, the way out and whether the pages
 * restart.
 */
import { CommonHumanity } from '@/assets/images/SelfCriticality/CommonHumanity';
import { Mindfullness } from '@/assets/images/SelfCriticality/Mindfullness';
import { SCLevel3Bottom } from '@/assets/images/SelfCriticality/SCLevel3Bottom';
import { SelfKindness } from '@/assets/images/SelfCriticality/SelfKindness';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Bold, Pages, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { numberedTexts } from '@/locales/numberedTexts';
import { Recording } from './Recording';
import { selfCriticalityModule } from './SelfCriticality';

const words = numberedTexts('components_SelfCriticality_SCLevel2_SCLevel2Data_');

/**
 * Each id is both a step name and the key of a recording. The const assertion keeps the ids
 * literal, which lets Recording accept them as its keys.
 */
const elements = [
  { id: 'mindfulness', title: words(15), picture: Mindfullness },
  { id: 'humanity', title: words(16), picture: CommonHumanity },
  { id: 'kindness', title: words(17), picture: SelfKindness },
] as const;

/**
 * The array order is the reading order: introduction, mindfulness, humanity, kindness. After
 * kindness the script scene SC_UNIT5 is pushed.
 */
const steps = inOrder(
  [
    {
      id: 'introduction',
      content: (
        <>
          <Title>{words(7)}</Title>
          <Paragraph>
            {words(8)}
            <Bold>{words(9)}</Bold>
            {words(10)}
          </Paragraph>
          <Art of={SCLevel3Bottom} />
        </>
      ),
    },
    ...elements.map(({ id, title, picture }) => ({
      id,
      content: (
        <>
          <Title>{title}</Title>
          <Art of={picture} size="large" />
          <Recording of={id} title={title} />
        </>
      ),
    })),
  ],
  { first: selfCriticalityModule.toMenu, last: { push: Scenes.SC_UNIT5 } },
);

/** Level two: what self-compassion is made of, with a recording for each of its three elements. */
export const SCLevel2 = () => {
  // Asked only for level2: restarts stays true until that level is done.
  const { isDone } = useModule(selfCriticalityModule);
  return (
    <Pages
      steps={steps}
      start="introduction"
      color={selfCriticalityModule.color}
      leavesTo={selfCriticalityModule.toMenu}
      restarts={!isDone('level2')}
    />
  );
};
