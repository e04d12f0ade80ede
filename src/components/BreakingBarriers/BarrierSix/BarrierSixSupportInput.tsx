/*
 * Walks the person through the support questions and hands the finished script to the landing
 * page. The steps are built once from the question data, and each answer is stored under its
 * question's id. After the last card the answers are joined into one string, which travels on as
 * an input of the next scene.
 */
import { useEffect, use } from 'react';
import { Band, Field, Pages, Paragraph, PickOne, inOrder } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { telemetryContext } from '@/telemetry';
import { BreakingBarriersTelemetryPageTime } from '@/telemetry/names';
import { Themes, text } from '@/theme';
import { barrierSixData, joinSupportScript, ownSentence, type QuestionId, type SupportAnswers } from './supportScript';

const placeholder = Translation(
  'components_BreakingBarriers_BarrierSix_BarrierSixOptionQuestion_BarrierSixOptionQuestion_1',
);

const steps = inOrder<QuestionId, SupportAnswers>(
  barrierSixData.map(({ id, question, cardTitle, questionDescription, options }) => ({
    id,
    fromTop: true,
    previous: undefined,
    // A card with options offers a choice, and one without them a text field. The option's text is
    // also its key, so the stored answer is already the wording that goes into the script.
    content: (page) => (
      <>
        <AppText role="heading" style={[text.subheading, text.centred]}>
          {question}
        </AppText>
        <Band color={Themes.BREAKING_BARRIERS.PALE_COLOR}>{cardTitle}</Band>
        {questionDescription && <Paragraph align="left">{questionDescription}</Paragraph>}
        {options ? (
          <PickOne
            page={page}
            name={id}
            required
            label={question}
            options={options.map((key) => ({ key, text: key }))}
          />
        ) : (
          <Field page={page} name={id} rows={1} placeholder={placeholder} />
        )}
      </>
    ),
    // An empty string counts as no answer, so the written card is held to the same rule as the
    // choices.
    ready: (answers) => Boolean(answers[id]),
  })),
  {
    // The joining relies on the cards having been answered: a missing quid1, for example, would
    // appear in the script as the word "undefined".
    last: ({ values }) => ({
      push: Scenes.BARRIER_SIX_SUPPORT_SCRIPT_LANDING_PAGE,
      inputs: { answerOne: joinSupportScript(values) },
    }),
  },
);

/** Six cards whose answers become a few sentences to ask somebody for support. */
export const BarrierSixSupportInput = () => {
  const telemetry = use(telemetryContext);
  useEffect(() => {
    telemetry.trackEvent({ name: `${BreakingBarriersTelemetryPageTime.BARRIER_SIX_TIME_OPTIONQUESTION} visited` });
  }, [telemetry]);
  // Only quid5 gets a starting value, as it is the one card with a text field, and it is also the
  // only answer the draft holds.
  return (
    <Pages
      steps={steps}
      start="quid1"
      values={{ quid5: '' }}
      draft={ownSentence}
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
    />
  );
};
