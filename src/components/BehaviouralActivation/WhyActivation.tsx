/*
 * Shows a fixed run of pages that asks for no input and marks level one as ended on the last.
 * Three written lessons come first, then one page for each gain, then the end page, and `inOrder`
 * turns that list into steps. The lessons are built once at load, while the end page is made in
 * the component because it needs the functions from `useModule`.
 */
import {
  BAL1Header,
  BAL1Screen0,
  BAL1Screen1,
  BAL1Screen2,
  BAL1Screen3,
  BAL1Screen4,
  BAL1Screen5,
  BAL1Screen6,
  BAL1Screen7,
  BAL1Screen8,
} from '@/assets/images/BehaviouralActivation/whyActivation';
import { Art, Beside, Pages, Panel, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { behaviouralActivationModule as module } from './BehaviouralActivation';

const words = numberedTexts('components_BehaviouralActivation_BALevel1_BALevel1Data_');
const inCircle = numberedTexts('picture_BAL1Screen1_');

/**
 * Each row becomes a page of its own, so the five rows here and the three lessons, with the end
 * page, make nine pages. The `id` names the step and must differ from the other lessons' ids and
 * from `end`.
 */
const gains = [
  { id: 'enjoyment', picture: BAL1Screen3, says: words(8) },
  { id: 'rest', picture: BAL1Screen4, says: words(9) },
  { id: 'confidence', picture: BAL1Screen5, says: words(10) },
  { id: 'people', picture: BAL1Screen6, says: words(11) },
  { id: 'body', picture: BAL1Screen7, says: words(12) },
];

/**
 * The component starts at `lowMood`, so the `start` prop has to change if another lesson is put
 * first.
 */
const lessons = [
  {
    id: 'lowMood',
    content: (
      <>
        <Art of={BAL1Screen0} />
        <Paragraph align="left">{words(1)}</Paragraph>
        <Panel>
          <Paragraph align="left">{words(2)}</Paragraph>
        </Panel>
      </>
    ),
  },
  {
    id: 'circle',
    content: (
      <>
        <Title>{words(3)}</Title>
        <Art of={BAL1Screen1} size="full" says={([1, 2, 3, 4] as const).map(inCircle).join('. ')} />
      </>
    ),
  },
  {
    id: 'doFirst',
    content: (
      <>
        <Title>{words(4)}</Title>
        <Art of={BAL1Screen2} />
        <Paragraph>{words(5)}</Paragraph>
        <Paragraph>{words(6)}</Paragraph>
      </>
    ),
  },
  ...gains.map(({ id, picture, says }) => ({
    id,
    content: (
      <>
        <Beside of={BAL1Header}>
          <Title align="left">{words(7)}</Title>
        </Beside>
        <Panel>
          <Art of={picture} />
          <Paragraph>{says}</Paragraph>
        </Panel>
      </>
    ),
  })),
];

/** Level one: why doing comes before feeling like it. */
export const BALevel1 = () => {
  const { end, sayEnded } = useModule(module);
  const last = {
    id: 'end',
    // Runs as the page is reached, not on Done, so the level counts as ended even if the person
    // leaves without pressing the button. Done makes the separate call to `sayEnded`.
    reached: () => end('level1'),
    content: (
      <>
        <Art of={BAL1Screen8} size="large" />
        <Paragraph>{words(13)}</Paragraph>
      </>
    ),
    previous: undefined,
    buttons: [{ text: Translation('component_key_Done'), way: () => sayEnded('level1') }],
  };
  return <Pages steps={inOrder([...lessons, last], { first: module.toMenu })} start="lowMood" color={module.color} />;
};
