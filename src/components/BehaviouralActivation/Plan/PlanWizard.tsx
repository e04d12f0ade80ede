/*
 * Takes a person through five steps: adding activities, reviewing them, setting frequencies,
 * seeing the week and the closing words. The page values hold activities in two lists, `kept` for
 * those read from the stored plan and `added` for those entered since. The moves from adding to
 * review, to the frequencies and to the week each pass both lists to `save`, whose result becomes
 * the new `kept` while `added` is emptied. Removing an activity or changing its frequency alters
 * the page values, and the plan follows with the next of these moves.
 */
import type { ReactNode } from 'react';
import { BAL1Screen8 } from '@/assets/images/BehaviouralActivation/whyActivation';
import { Art, Band, Italic, Pages, Paragraph, type Page, type Steps } from '@/components/Common/Pages';
import { LinkButton } from '@/components/Common/Tap';
import { Translation } from '@/locales';
import type { SceneMove } from '@/navigation/sceneInputs';
import type { Draft } from '@/state';
import { showAlert } from '@/state/alerts';
import { behaviouralActivationModule as module } from '../BehaviouralActivation';
import { withChange, type Activity } from './activities';
import { ActivityRow, Frequency, NoActivity } from './ActivityRow';
import { Groups, byFrequency, byType } from './Groups';
import { NewActivity, type Unsaved } from './NewActivity';
import { Traps } from './Traps';
import { usePlan } from './usePlan';
import { words } from './texts';

type Step = 'add' | 'review' | 'frequency' | 'week' | 'closing';
/**
 * The draft's type has no `kept`, because that list comes from the stored plan and not from
 * unfinished input.
 */
type Values = Unsaved & { kept: readonly Activity[] };

interface Props {
  /** For a first plan: nothing hard, and one activity of each type. */
  guided?: boolean;
  draft: Draft<Unsaved>;
  back: SceneMove;
  reviewHeading: string;
  /** The button that leads from the frequencies to the week. */
  makePlan: string;
  closing: ReactNode;
  /** Runs when the closing words show, and Done then says so. */
  onEnd: () => void;
  onDone: () => void;
}

const { color } = module;
const next = Translation('component_key_NEXT');
const planHeading = <Band color={color}>{Translation('component_key_ACTIVITY_PLAN')}</Band>;

/**
 * Stored activities come first. With two kept and one added, the new one is third and is stored
 * under key 2, since `asStored` numbers by place.
 */
const planIn = ({ kept, added }: Values) => [...kept, ...added];
const hasEveryType = (values: Values) => byType.every(({ holds }) => planIn(values).some(holds));

/**
 * Compares objects, not texts: `gone` must be the very object from the current lists, and a twin
 * with the same words stays. Both lists are filtered because the groups show them as one.
 */
const removing =
  ({ values: { kept, added }, set }: Page<Values, Step>) =>
  (gone: Activity) =>
    set({ kept: kept.filter((one) => one !== gone), added: added.filter((one) => one !== gone) });

/** Lists activities, says how often each is to be done, and shows the week. Only going forward saves. */
export const PlanWizard = ({ guided = false, draft, back, reviewHeading, makePlan, closing, onEnd, onDone }: Props) => {
  const { stored, save } = usePlan();

  const saveAndShow =
    (step: Step) =>
    ({ values, set }: Page<Values, Step>) => {
      // Both lists change in one `set`. If the saved activities stayed in `added`, `planIn` would
      // join them to their stored copies and the next save would hold them twice. `kept` takes
      // what `save` returns, since the stored plan can differ from the list passed in, and its
      // objects are new.
      set({ kept: save(planIn(values)), added: [] });
      return { step };
    };

  // In a guided plan where one type still has no activity, the alert takes the place of the save,
  // so the lists stay as they are. Without `guided` this check is skipped.
  const finishAdding = (page: Page<Values, Step>) =>
    guided && !hasEveryType(page.values)
      ? showAlert({ title: Translation('components_BehaviouralActivation_BALevel2_BAUnit4_BAUpliftingActionPlan_1') })
      : saveAndShow('review')(page);

  const steps: Steps<Step, Values> = {
    add: {
      fromTop: true,
      content: (page) => (
        <>
          <Paragraph>{words(14)}</Paragraph>
          <Traps />
          <NewActivity page={page} guided={guided} />
          <Band color={color}>{Translation('component_key_ACTIVITY_LISTING')}</Band>
          <Groups groups={byType} activities={planIn(page.values)} onRemove={removing(page)} />
        </>
      ),
      previous: back,
      buttons: [{ text: next, way: finishAdding }],
    },
    review: {
      fromTop: true,
      content: (page) => (
        <>
          <Band color={color}>{reviewHeading}</Band>
          <Paragraph align="left">
            {words(31)} <Italic>{words(32)}</Italic>
          </Paragraph>
          <LinkButton
            aside
            text={Translation('components_BehaviouralActivation_Plan_addNew')}
            onPress={() => page.go({ step: 'add' })}
          />
          <Groups groups={byType} activities={planIn(page.values)} withDifficulty onRemove={removing(page)} />
        </>
      ),
      previous: { step: 'add' },
      next: saveAndShow('frequency'),
    },
    frequency: {
      fromTop: true,
      // Reading `kept` alone is enough, because the move from the review has emptied `added`. A
      // change replaces the activity with a new object and two activities may share a text, so the
      // rows are keyed by place.
      content: ({ values: { kept }, set, go }) => (
        <>
          <Paragraph>{words(33)}</Paragraph>
          <LinkButton
            aside
            text={Translation('component_key_EDIT_ACTIVITY_LIST')}
            onPress={() => go({ step: 'review' })}
          />
          {planHeading}
          <Paragraph align="left">{words(34)}</Paragraph>
          {kept.map((activity, at) => (
            <ActivityRow key={at} activity={activity} withDifficulty>
              <Frequency
                activity={activity}
                onChange={(frequency) => set({ kept: withChange(kept, activity, { frequency }) })}
              />
            </ActivityRow>
          ))}
          {kept.length === 0 && <NoActivity />}
        </>
      ),
      previous: { step: 'review' },
      buttons: [{ text: makePlan, way: saveAndShow('week') }],
    },
    week: {
      fromTop: true,
      content: ({ values }) => (
        <>
          <Paragraph>{words(33)}</Paragraph>
          {planHeading}
          <Groups groups={byFrequency} activities={values.kept} withDifficulty />
        </>
      ),
      previous: { step: 'frequency' },
      buttons: [{ text: next, way: { step: 'closing' } }],
    },
    closing: {
      reached: onEnd,
      content: (
        <>
          <Art of={BAL1Screen8} />
          {closing}
        </>
      ),
      previous: { step: 'week' },
      buttons: [{ text: Translation('component_key_Done'), way: onDone }],
    },
  };

  // `kept` comes after the draft's values, so the stored plan wins over a field of that name in
  // the draft.
  return <Pages steps={steps} start="add" values={{ ...draft.get(), kept: stored }} draft={draft} color={color} />;
};
