/*
 * Explains the inner critic in a fixed sequence of pages that ends with an invitation to take the
 * test. The pages are built once at module level, since they depend on no state, and inOrder links
 * them by their position in the list. The component adds the starting page and asks the module
 * whether the level is done. It only reads that state: nothing here marks the level as finished.
 */
import { SCBurdenIllustration } from '@/assets/images/SelfCriticality/SCBurdenIllustration';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Art, Bold, Bubble, Pages, Panel, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { selfCriticalityModule } from './SelfCriticality';

const words = numberedTexts('components_SelfCriticality_SCLevel1_SCLevel1Data_');
const { color, trackColor, toMenu } = selfCriticalityModule;
/**
 * One element used on three pages. React elements are immutable, so sharing it is harmless.
 */
const burden = <Art of={SCBurdenIllustration} />;

/**
 * Moving an entry changes which pages lie before and after it. The last page sets previous to
 * undefined and brings its own two buttons, while the first option supplies the way back from the
 * opening page.
 */
const steps = inOrder(
  [
    {
      id: 'critic',
      content: (
        <>
          {burden}
          <Paragraph>
            {words(1)} <Bold>{words(2)}</Bold> {words(3)}
          </Paragraph>
        </>
      ),
    },
    {
      id: 'habit',
      content: (
        <>
          {burden}
          <Paragraph>{words(4)}</Paragraph>
          <Paragraph>
            <Bold>{words(5)}</Bold>
          </Paragraph>
        </>
      ),
    },
    {
      id: 'friend',
      content: (
        <>
          <Paragraph>{words(6)}</Paragraph>
          <Paragraph>
            {words(7)}
            <Bold>{words(8)}</Bold>
          </Paragraph>
          <Bubble side="left" color={color} speaker={words(9)}>
            {words(10)}
          </Bubble>
          <Bubble side="right" color={trackColor} speaker={words(11)}>
            {words(12)}
          </Bubble>
        </>
      ),
    },
    {
      id: 'example',
      content: (
        <>
          <Paragraph>{words(13)}</Paragraph>
          <Panel>
            <Title>{Translation('components_key_SITUATION')}</Title>
            <Paragraph>{words(14)}</Paragraph>
          </Panel>
          <Bubble side="right" color={trackColor} speaker={words(15)}>
            {words(16)}
          </Bubble>
          <Paragraph>{words(17)}</Paragraph>
        </>
      ),
    },
    {
      id: 'test',
      content: (
        <>
          {burden}
          <Title>{words(18)}</Title>
          <Paragraph>
            {words(19)}
            <Bold>{words(20)}</Bold> {words(21)}
          </Paragraph>
        </>
      ),
      previous: undefined,
      buttons: [
        { text: Translation('components_SelfCriticality_SCLevel1_SCUnit2_SCLevel1_1'), way: toMenu, quiet: true },
        { text: Translation('component_key_TAKE_TEST'), way: { push: Scenes.SC_QUESTIONS } },
      ],
    },
  ],
  { first: toMenu },
);

/** Level one: the inner critic, and the inner friend who can answer it. */
export const SCLevel1 = () => {
  // Until level one is done, restarts is true; afterwards it is false.
  const { isDone } = useModule(selfCriticalityModule);
  return <Pages steps={steps} start="critic" color={color} leavesTo={toMenu} restarts={!isDone('level1')} />;
};
