/*
 * Leads through three steps: a status for each activity of the plan, two questions about the week,
 * and feedback. The page values start as a copy of the stored plan's list and collect every
 * answer. The plan is saved on the way out of the first step, and the feedback text follows from
 * the answer to the first question.
 */
import { BAL3Last } from '@/assets/images/BehaviouralActivation/stayMotivated';
import { DropDown } from '@/components/Common/DropDown';
import { Art, Band, Pages, Paragraph, PickOne, Slider, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { storedLabel } from '@/locales/storedLabels';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { behaviouralActivationModule as module } from './BehaviouralActivation';
import { STATUSES, withChange, type Activity } from './Plan/activities';
import { ActivityRow, Frequency, NoActivity } from './Plan/ActivityRow';
import { usePlan } from './Plan/usePlan';
import { words } from './Plan/texts';

/**
 * `own` reads the texts of this screen, `words` those that the plan's screens share.
 */
const own = numberedTexts('components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_');
const { color, toMenu } = module;
const done = Translation('component_key_Done');

/**
 * The key goes into `activity.status` and the text is just for show, so a stored status does not
 * depend on the wording. The empty key stands first.
 */
const statuses = [
  { key: '', text: own(6) },
  { key: 'None', text: own(7) },
  ...STATUSES.map((label) => ({ key: label, text: storedLabel(label) })),
];

/**
 * One row holds both an answer and its reply: whoever picks `some` reads words(66) in the question
 * and words(44) on the last page.
 */
const shares = [
  { key: 'most', text: words(65), feedback: words(43) },
  { key: 'some', text: words(66), feedback: words(44) },
  { key: 'little', text: words(67), feedback: words(45) },
];

/**
 * The slider's value counts these stops from one, so the starting `lift` of 1 is the first label.
 * The line break splits that label over two lines.
 */
const LIFT = ['Not\nApplicable', '2', '3', '4', '5'];

type Step = 'statuses' | 'week' | 'feedback';
/** Only the statuses are kept: the two questions are there to think about. */
type Values = { activities: readonly Activity[]; share?: string; lift: number };

/** A look back at the plan, without blame. */
export const BAUnit6 = () => {
  const { stored, save } = usePlan();

  const steps: Steps<Step, Values> = {
    statuses: {
      fromTop: true,
      // `set` changes the page values alone. A status picked here reaches the stored plan when the
      // button below is pressed, and not before.
      content: ({ values: { activities }, set }) => (
        <>
          <Paragraph>{words(36)}</Paragraph>
          <Band color={color}>{own(8)}</Band>
          {activities.length > 0 ? <Paragraph align="left">{words(37)}</Paragraph> : <NoActivity />}
          {activities.map((activity, at) => (
            <ActivityRow key={at} activity={activity} withDifficulty>
              <Frequency activity={activity} />
              <DropDown
                label={own(2)}
                options={statuses}
                value={activity.status}
                color={color}
                onChange={(status) => set({ activities: withChange(activities, activity, { status }) })}
              />
            </ActivityRow>
          ))}
        </>
      ),
      buttons: [
        {
          text: done,
          // A function and not a plain step, because the plan has to be saved before the page
          // moves on.
          way: ({ values }) => {
            save(values.activities);
            return { step: 'week' };
          },
        },
      ],
    },
    week: {
      // The button waits for `share`, which starts undefined. It need not wait for `lift`, which
      // has a value from the start.
      content: (page) => (
        <>
          <Title>{words(40)}</Title>
          <Band color={color}>{words(38)}</Band>
          <PickOne page={page} name="share" label={words(38)} options={shares} />
          <Band color={color}>{words(39)}</Band>
          <Slider page={page} name="lift" label={words(39)} stops={LIFT} />
        </>
      ),
      buttons: [{ text: done, ready: ({ share }) => share !== undefined, way: { step: 'feedback' } }],
    },
    feedback: {
      // `share` is optional in the type, so the lookup allows for no match and then shows no
      // reply; by way of the questions it is set.
      content: ({ values: { share } }) => (
        <>
          <Art of={BAL3Last} />
          <Paragraph>{words(42)}</Paragraph>
          <Paragraph>{shares.find(({ key }) => key === share)?.feedback}</Paragraph>
        </>
      ),
      buttons: [
        { text: own(1), way: toMenu, quiet: true },
        { text: words(41), way: { push: Scenes.BA_UNIT7 } },
      ],
    },
  };

  return <Pages steps={steps} start="statuses" values={{ activities: stored, lift: 1 }} color={color} />;
};
