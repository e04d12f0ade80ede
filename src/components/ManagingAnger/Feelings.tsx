/*
 * Shows a thought with its feelings and, where onPick is given, lets them be chosen in a sheet.
 * The panel itself remembers only whether the sheet is open; the feelings belong to the parent.
 * The sheet works on its own copy, which goes back through onPick on Done and is dropped when the
 * sheet is closed in another way. AngerIceberg uses the panel with onPick while feelings are being
 * chosen, and without it in the history.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { numbered, pickedTexts, picksOf, type Picks } from '@/components/Common/ChoiceList';
import { Chips, Panel } from '@/components/Common/Pages';
import { Sheet } from '@/components/Common/Sheet';
import { LinkButton, TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { inTodaysWords } from '@/locales/storedChoices';
import { Colors, TOUCH, space } from '@/theme';
import { managingAngerModule } from './ManagingAnger';

const words = numberedTexts('components_ManagingAnger_MALevel1_MALevel1Data_');
/**
 * The one list behind both the chips and the rewording of stored feelings, so a feeling added here
 * is known to both.
 */
const offered = ([20, 21, 22, 23, 24, 25, 26, 27] as const).map(words);
const emote = numbered(offered);
const pick = Translation('component_key_PICK_EMOTIONS');
const { color } = managingAngerModule;
/**
 * Given to the panel and also to the link on it, so that the link is told the colour it really
 * lies on.
 */
const GROUND = Colors.MISTY_ROSE;

interface Props {
  thought: string;
  feelings: readonly string[];
  /** Without it the feelings are only to be read. */
  onPick?: (feelings: readonly string[]) => void;
}

/** A trigger thought, and the feelings that lie under it. */
export const ThoughtWithFeelings = ({ thought, feelings: stored, onPick }: Props) => {
  // Feelings are stored as texts, not as keys. They are matched against the offered list before
  // anything uses them, so the panel and the sheet work with the same wording.
  const feelings = inTodaysWords(stored, offered);
  const [isPicking, setPicking] = useState(false);
  const open = () => setPicking(true);
  const close = () => setPicking(false);
  const hasFeelings = feelings.length > 0;
  // With onPick, an empty list shows the outlined button and a filled one shows the edit link,
  // never both. The sheet is mounted only while it is open, so each opening starts from the
  // parent's current feelings.
  return (
    <Panel color={GROUND}>
      <AppText>{thought}</AppText>
      {hasFeelings && (
        <View role="list" style={styles.feelings}>
          {feelings.map((feeling, at) => (
            <View key={at} role="listitem" style={styles.feeling}>
              <AppText>{feeling}</AppText>
            </View>
          ))}
        </View>
      )}
      {onPick && hasFeelings && (
        <LinkButton aside text={Translation('component_key_EDIT')} ground={GROUND} onPress={open} />
      )}
      {onPick && !hasFeelings && <TextButton outlined text={pick} color={color} onPress={open} />}
      {onPick && isPicking && <Picker thought={thought} feelings={feelings} onPick={onPick} onClose={close} />}
    </Panel>
  );
};

/**
 * Required makes onPick compulsory here, which the check before the sheet is drawn has already
 * ensured.
 */
const Picker = ({ thought, feelings, onPick, onClose }: Required<Props> & { onClose: () => void }) => {
  // Worked out once for each opening. Later changes to the feelings prop do not disturb a choice
  // in progress.
  const [values, setValues] = useState(() => picksOf(emote, feelings));
  // Merges into the latest values, so a change to the chosen chips keeps the person's own items
  // and the text being typed.
  const set = (changed: Partial<Picks>) => setValues((before) => ({ ...before, ...changed }));
  // Worked out from the values at each render, and used both to enable Done and as the result.
  // Zero picks disable the button, so feelings once given can be exchanged here but not emptied.
  const picked = pickedTexts(emote, values);
  const keep = () => {
    onPick(picked);
    onClose();
  };
  return (
    <Sheet
      title={pick}
      onClose={onClose}
      footer={
        <TextButton
          text={Translation('component_key_Done')}
          color={color}
          disabled={picked.length === 0}
          onPress={keep}
        />
      }
    >
      <AppText>{thought}</AppText>
      <Chips
        page={{ values, set, color }}
        name="chosen"
        look="pill"
        label={pick}
        options={emote}
        asTapped
        own={{ name: 'own', typing: 'typed', limit: 100, placeholder: Translation('component_key_OTHER') }}
      />
    </Sheet>
  );
};

/**
 * A feeling in the person's own words may have 100 characters; the maximum width keeps it inside
 * the row, where its text can wrap.
 */
const styles = StyleSheet.create({
  feelings: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  feeling: {
    maxWidth: '100%',
    borderRadius: TOUCH / 2,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    backgroundColor: Colors.WHITE,
  },
});
