/*
 * Turns seven short stories, each with a picture, a situation and two to five thoughts, into items
 * for MarkedQuiz. The items are built once, when the module loads, and the component only hands
 * them over together with the question and the two replies. Texts are looked up by number, so a
 * story is nothing but a picture and numbers.
 */
import {
  MNTL1CaseAbha,
  MNTL1CaseBill,
  MNTL1CaseJohn,
  MNTL1CaseNishan,
  MNTL1CaseRaj,
  MNTL1CaseRini,
} from '@/assets/images/NegativeThoughts/people';
import { Beside, Panel, Paragraph, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { MarkedQuiz, type QuizItem } from './MarkedQuiz';
import { PALE } from './NegativeThoughts';

const words = numberedTexts('components_NegativeThoughts_NTLevel1_NTUnit3_IdentifyingNATQuestions_IdentifyingNATData_');
const said = numberedTexts(
  'components_NegativeThoughts_NTLevel1_NTUnit3_IdentifyingNATQuestions_IdentifyingNATQuestions_',
);

/** The last thought of each is the unfair one. */
const stories = [
  { who: MNTL1CaseRini, header: 1, thoughts: [2, 3, 4, 5] },
  { who: MNTL1CaseAbha, header: 6, thoughts: [7, 8, 9, 10] },
  { who: MNTL1CaseRaj, header: 11, thoughts: [12, 13] },
  { who: MNTL1CaseRini, header: 14, thoughts: [15, 16, 17] },
  { who: MNTL1CaseNishan, header: 18, thoughts: [19, 20, 21] },
  { who: MNTL1CaseBill, header: 22, thoughts: [23, 24, 25] },
  { who: MNTL1CaseJohn, header: 26, thoughts: [27, 28, 29, 30, 31] },
] as const;

/**
 * Tile keys are made from these, so they must be as many as the longest list of thoughts, which is
 * five.
 */
const places = ['First', 'Second', 'Third', 'Fourth', 'Fifth'];

/**
 * Raj's story, third in the list, gets the title number 3, the tiles "First Option" with text 12
 * and "Second Option" with text 13, and the second as its right one.
 */
const items = stories.map(({ who, header, thoughts }, at): QuizItem => {
  const tiles = thoughts.map((thought, place) => ({ key: `${places[place]} Option`, text: words(thought) }));
  return {
    story: (
      <Panel color={PALE}>
        <Beside of={who} size="medium">
          <Title align="left">{`${Translation('component_key_CASE')} ${at + 1}`}</Title>
          <Paragraph align="left">{words(header)}</Paragraph>
        </Beside>
      </Panel>
    ),
    tiles,
    right: tiles.at(-1)!,
  };
});

/** Seven small setbacks: which thought goes further than the facts? */
export const IdentifyingNATQuestions = () => (
  <MarkedQuiz items={items} question={said(1)} ifRight={said(2)} ifWrong={said(3)} statement="IdentifyingNAT" />
);
