/*
 * Explains anxiety in four steps, taken in the order of the list. The steps only show texts and
 * pictures: nothing is typed, and nothing is stored. The last one has a button that pushes the
 * next scene, so the level goes on there.
 */
import { MAL1Screen0, MAL1Screen1, MAL1Screen3 } from '@/assets/images/ManagingAnxiety/thoughts';
import { Art, Bold, Italic, Lesson, Pages, Panel, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { managingAnxietyModule as module } from './ManagingAnxiety';

/**
 * Texts 1 to 12 of this series are used here, without 7; AnxiousThoughts goes on from 13.
 */
const words = numberedTexts('components_ManagingAnxiety_MXLevel1_MXLevel1Data_');
/**
 * Joined with full stops below, these four give the picture one sentence-like text.
 */
const inCircle = numberedTexts('picture_MAL1Screen1_');
/**
 * One element serves two steps, which works because React elements are never changed after they
 * are made.
 */
const thought = <Art of={MAL1Screen3} size="small" />;

/**
 * Built once when the file loads, since no step depends on props or state. `first` supplies the
 * way to the menu, as the first step has none before it.
 */
const steps = inOrder(
  [
    {
      id: 'alarm',
      content: <Lesson picture={MAL1Screen0}>{words(1)}</Lesson>,
    },
    {
      id: 'circle',
      content: (
        <>
          <Title>{words(2)}</Title>
          <Art of={MAL1Screen1} size="full" says={([1, 2, 3, 4] as const).map(inCircle).join('. ')} />
          <Paragraph>{words(3)}</Paragraph>
        </>
      ),
    },
    {
      id: 'thought',
      content: (
        <>
          {thought}
          <Panel>
            <Title>{words(4)}</Title>
            <Paragraph>{words(5)}</Paragraph>
            <Paragraph>
              <Italic>{words(6)}</Italic>
            </Paragraph>
          </Panel>
        </>
      ),
    },
    {
      id: 'method',
      content: (
        <>
          {thought}
          <Panel>
            <Paragraph align="left">
              <Bold>{words(8)}</Bold> {words(9)}
            </Paragraph>
            <Paragraph align="left">
              <Bold>{words(10)}</Bold> {words(11)}
            </Paragraph>
          </Panel>
          <Paragraph>{words(12)}</Paragraph>
        </>
      ),
      buttons: [{ text: Translation('component_key_START'), way: { push: Scenes.MX_UNIT3 } }],
    },
  ],
  { first: module.toMenu },
);

/** Level one opens with what anxiety is, and what keeps it going. */
export const MXLevel1 = () => <Pages steps={steps} start="alarm" color={module.color} />;
