/*
 * Holds two closing screens of barrier six. The landing page receives the joined support script
 * and passes it on to the poster, together with the poster's texts and the place to go afterwards.
 * The other screen has the person pick one of three next steps and then ends the barrier.
 */
import { BB6Five } from '@/assets/images/BreakingBarriers/BarrierSix';
import { numbered } from '@/components/Common/ChoiceList';
import { Pages, Paragraph, PickOne, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { Themes } from '@/theme';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { useBarrierEnd, useCountedEnd } from '../useBarrierEnd';
import { ownSentence } from './supportScript';

const { BARRIER_SIX } = BreakingBarrierTypes;
const poster = numberedTexts('components_BreakingBarriers_BarrierSix_BarrierSixSupportScriptLandingPage_data_');
const choice = numberedTexts('components_BreakingBarriers_BarrierSix_BarrierSixChooseStep_data_');

/** The barrier ends here, so that it is done also for somebody who leaves from the poster to send their words. */
export const BarrierSixSupportScriptLandingPage = ({ answerOne }: { answerOne: string }) => {
  // The hook has to run during the render, but the function it gives back is called only when the
  // person goes on, and its result becomes the poster's destination.
  const end = useCountedEnd(BARRIER_SIX);
  return (
    <TextIntroComponent
      pages={[
        {
          picture: BB6Five,
          html: Translation('components_BreakingBarriers_BarrierSix_BarrierSixSupportInput_data_40'),
        },
      ]}
      next={() => {
        // The draft can go now, because the person's sentence is already part of answerOne.
        ownSentence.clear();
        return {
          push: Scenes.BB_POSTER,
          inputs: { title: poster(1), category: poster(2), posterTitle: poster(3), answerOne, destination: end() },
        };
      }}
    />
  );
};

export const BarrierSixChooseStep = () => {
  // Built inside the component, unlike the module-level steps of the other screens, because next
  // comes from a hook.
  const steps: Steps<'choose', { chosen?: string }> = {
    choose: {
      content: (page) => (
        <>
          <Title>{choice(1)}</Title>
          <Paragraph>{choice(2)}</Paragraph>
          <PickOne page={page} name="chosen" label={choice(2)} options={numbered([choice(3), choice(4), choice(5)])} />
        </>
      ),
      // The choice only opens the way on. It is not passed to the end of the barrier.
      ready: ({ chosen }) => chosen !== undefined,
      next: useBarrierEnd(BARRIER_SIX),
    },
  };
  return <Pages steps={steps} start="choose" color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />;
};
