/*
 * Offers the form for writing one activity and adds it to those not yet saved. What is typed and
 * added lives in the page's values, so whoever owns the page can keep it as a draft; just the
 * refusal dialog is state of the form. In the guided form a hard activity is refused, and the
 * slider goes back to the start.
 */
import { useState } from 'react';
import { AlertModalSub } from '@/components/Common/Dialog';
import { Field, Panel, PickOne, Slider, type PageWith } from '@/components/Common/Pages';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { useToast } from '@/components/Common/Toast';
import { Translation } from '@/locales';
import { storedLabel } from '@/locales/storedLabels';
import { text } from '@/theme';
import { DIFFICULTIES, TYPES, type Activity } from './activities';
import { words } from './texts';

/** The activity that is being written, and those written since the plan was last saved. */
export type Unsaved = { type?: string; typed: string; difficulty: number; added: readonly Activity[] };

/**
 * A function, so that each draft starts with an object of its own. The empty type is falsy, which
 * counts as not chosen.
 */
export const nothingUnsaved = (): Unsaved => ({ type: '', typed: '', difficulty: 1, added: [] });

/**
 * Counted from one, like the slider: at index 2 this would be 3. The name has to match the entry
 * in DIFFICULTIES exactly; otherwise indexOf gives -1, HARD becomes 0, and the guided form refuses
 * everything.
 */
const HARD = DIFFICULTIES.indexOf('Hard') + 1;
/**
 * The key is the label that ends up in `activity.type`, and the groups of the plan compare against
 * it.
 */
const types = TYPES.map((label) => ({ key: label, text: storedLabel(label) }));
const asks = {
  type: Translation('component_key_TYPE_OF_ACTIVITY'),
  activity: Translation('components_BehaviouralActivation_Plan_activity'),
  difficulty: Translation('component_key_DIFFICULTY_LEVEL'),
};

/** `guided` takes nothing hard, and confirms what it took. */
export const NewActivity = ({ page, guided }: { page: PageWith<Unsaved>; guided: boolean }) => {
  const { type, typed, difficulty, added } = page.values;
  const [isRefusing, setRefusing] = useState(false);
  const showToast = useToast();
  // Takes in `Hard` and any step after it.
  const isTooHard = guided && difficulty >= HARD;

  const add = () => {
    // Checked before the type, so the refusal comes even while the form is incomplete. The type
    // and the text stay, and the person can add the activity at the easiest step.
    if (isTooHard) {
      page.set({ difficulty: 1 });
      setRefusing(true);
    } else if (type) {
      // Emptying the text in the same change disables the button, so a second tap adds no copy.
      // The type stays chosen for the next activity, and each one starts at once a week.
      page.set({ typed: '', difficulty: 1, added: [...added, { type, text: typed, difficulty, frequency: 1 }] });
      if (guided)
        showToast({
          message: Translation('components_BehaviouralActivation_BALevel2_BAUnit4_BAUpliftingActionPlan_10'),
        });
    }
  };

  // The button stays enabled while the choice is too hard, because pressing it is what brings up
  // the explanation. Otherwise it needs both a type and a text.
  return (
    <Panel>
      <Heading style={text.subheading}>{asks.type}</Heading>
      <PickOne page={page} name="type" look="pill" label={asks.type} options={types} />
      <Heading style={text.subheading}>{asks.activity}</Heading>
      <Field page={page} name="typed" label={asks.activity} limit={250} rows={2} />
      <Heading style={text.subheading}>{asks.difficulty}</Heading>
      <Slider page={page} name="difficulty" label={asks.difficulty} stops={DIFFICULTIES} />
      {typed !== '' && !type && (
        <AppText style={text.small}>{Translation('components_BehaviouralActivation_Plan_chooseType')}</AppText>
      )}
      <TextButton
        text={Translation('component_key_ADD')}
        color={page.color}
        disabled={!isTooHard && (!type || typed === '')}
        onPress={add}
      />
      <AlertModalSub
        isVisible={isRefusing}
        title={words(46)}
        message={words(47)}
        submessage={words(68)}
        buttonsArray={[{ text: Translation('component_key_OKAY'), onPress: () => setRefusing(false) }]}
      />
    </Panel>
  );
};
