/*
 * Asks one question with a slider and then goes on to whatever the scene's inputs name as next.
 * The question text serves both as the title and as the slider's label.
 */
import { BBFeedback } from '@/assets/images/BreakingBarriers/BBFeedback';
import { Art, Pages, Slider, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { Themes } from '@/theme';
import { whatsNextInTransit, type AfterBarrierInputs } from '../whatsNext';

const question = Translation('components_BreakingBarriers_BarrierFeedback_data_1');
/**
 * The slider's value is a number and these words run from least to most, so reordering them would
 * change what a given value means.
 */
const stops = ['hardly', 'a little bit', 'quite a bit', 'a lot'];

/** A moment to look back. The answer is the person's alone: it is neither kept nor sent. */
export const BarrierFeedback = ({ nextSceneResult }: AfterBarrierInputs) => {
  const steps: Steps<'question', { helped: number }> = {
    question: {
      content: (page) => (
        <>
          <Art of={BBFeedback} line={37} />
          <Title>{question}</Title>
          <Slider page={page} name="helped" label={question} stops={stops} />
        </>
      ),
      next: whatsNextInTransit(nextSceneResult),
    },
  };
  return <Pages steps={steps} start="question" values={{ helped: 1 }} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />;
};
