/*
 * Asks for the fear in one text field and then jumps to the fear page. The field starts from the
 * saved answer, and fearDraft carries what is changed over to that page, which does the saving.
 */
import { BB4_5 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Art, Field, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Themes } from '@/theme';
import { fearDraft, useSavedAnswers } from './answers';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_data_');
const placeholder = Translation('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_NegativeRoute_1');

const steps: Steps<'fear', { fear: string }> = {
  fear: {
    // The field is handed the page, through which it gets at the value named fear.
    content: (page) => (
      <>
        <Title>{words(1)}</Title>
        <Paragraph>{words(2)}</Paragraph>
        <Art of={BB4_5} size="small" line={30} />
        <Field page={page} name="fear" placeholder={placeholder} />
      </>
    ),
    // Refuses only the empty string.
    ready: ({ fear }) => fear !== '',
    next: { jump: Scenes.BARRIER_FOUR_FEAR },
  },
};

export const NegativeRoute = () => {
  // The plain saved answer, because the draft is passed to Pages separately. The default covers a
  // route never answered.
  const { firstTextInput: fear = '' } = useSavedAnswers();
  return (
    <Pages
      steps={steps}
      start="fear"
      values={{ fear }}
      draft={fearDraft}
      edits
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
    />
  );
};
