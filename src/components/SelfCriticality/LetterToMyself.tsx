/*
 * Walks the user through a recording, a letter field and a thank-you page. The typed text lives in
 * the page values, beside a draft declared outside the component, until the save button passes it
 * to keep. That function writes the letter to the journal, stamps the level, and then either
 * returns to the journal's letters or moves on to the thanks step. The texts come from the same
 * numbered set as those of the reminder questions.
 */
import { Dots } from '@/assets/images/SelfCriticality/Dots';
import { GoodFriend } from '@/assets/images/SelfCriticality/GoodFriend';
import { Hearts } from '@/assets/images/SelfCriticality/Hearts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneMove } from '@/navigation/sceneInputs';
import { useJournal } from '@/components/Common/Journal';
import { Art, Field, Pages, Paragraph, Title, type Page, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { Recording } from './Recording';
import { selfCriticalityModule } from './SelfCriticality';

const words = numberedTexts('components_SelfCriticality_SCLevel3_SCLevel3Data_');
/**
 * toMenu serves three exits here: back from the recording, the Done button, and leaving the pages
 * as a whole.
 */
const { color, trackColor, toMenu } = selfCriticalityModule;

type Values = { letter: string };
type Step = 'recording' | 'letter' | 'thanks';

/** The bar's home button asks nothing, and a long letter must survive a slip of the thumb. */
const draft = createDraft<Values>(() => ({ letter: '' }), 'letterToMyself');

/** A recording that calls up a kind friend, then a letter in that friend's voice. */
export const SCUnit7 = () => {
  const { isDone, stamp } = useModule(selfCriticalityModule);
  const journal = useJournal(selfCriticalityModule, 'level3');

  // Runs when the save button is pressed, and its return value decides the move. If isDone answers
  // yes for level3, the stack pops back to SC_LEVEL3 with the letters open; otherwise the thanks
  // step follows.
  const keep = ({ values, saved }: Page<Values, Step>): SceneMove | { step: Step } => {
    // A journal entry is a list of texts, so the letter goes in as a list of one.
    journal.add([values.letter]);
    stamp('level3');
    saved();
    return isDone('level3') ? { popTo: Scenes.SC_LEVEL3, inputs: { start: 'letters' } } : { step: 'thanks' };
  };

  const steps: Steps<Step, Values> = {
    recording: {
      ground: trackColor,
      content: (
        <>
          <Title>{words(24)}</Title>
          <Art of={GoodFriend} size="large" />
          <Recording of="goodWise" title={words(24)} />
        </>
      ),
      previous: toMenu,
      next: { step: 'letter' },
    },
    letter: {
      fromTop: true,
      // A function rather than fixed content, because Field reads and writes the values of the
      // current page.
      content: (page) => (
        <>
          <Title>{words(15)}</Title>
          <Art of={Dots} size="strip" />
          <Field
            page={page}
            name="letter"
            limit={2000}
            rows={12}
            placeholder={Translation('components_SelfCriticality_SCLevel3_SCUnit7_SCUnit7_1')}
          />
        </>
      ),
      buttons: [
        {
          text: Translation('component_key_SAVE'),
          // An empty letter keeps the button from being ready; a single character is enough.
          ready: ({ letter }) => letter !== '',
          way: keep,
        },
      ],
    },
    thanks: {
      content: (
        <>
          <Art of={Hearts} size="large" />
          <Title>{words(15)}</Title>
          <Paragraph>{words(16)}</Paragraph>
        </>
      ),
      buttons: [{ text: Translation('component_key_Done'), way: toMenu }],
    },
  };

  return (
    <Pages steps={steps} start="recording" values={{ letter: '' }} draft={draft} color={color} leavesTo={toMenu} />
  );
};
