/*
 * Draws one activity of the plan as a framed row, along with the two small parts that go with it:
 * the weekly frequency and the line for an empty list. Nothing here holds state. The caller passes
 * the activity in, hears of a removal or a new frequency through callbacks, and passes the changed
 * activity back. A control whose callback is left out is not drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton, RemoveButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { GetCurrentLocale, Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { storedLabel } from '@/locales/storedLabels';
import { Colors, TOUCH, radius, space, surface, text } from '@/theme';
import { DIFFICULTIES, MOST_OFTEN, type Activity } from './activities';
import { words } from './texts';

interface Props {
  activity: Activity;
  /** Whether the row says how hard the activity is. */
  withDifficulty?: boolean;
  onRemove?: () => void;
  /** Stands beneath the words. */
  children?: ReactNode;
}

export const ActivityRow = ({ activity, withDifficulty, onRemove, children }: Props) => {
  // Difficulty counts from one: 1 takes the entry at index 0. A number outside the list gives
  // undefined, and the row then leaves the line out. Where the line does show, Hindi keeps it
  // upright instead of italic.
  const label = DIFFICULTIES[activity.difficulty - 1];
  return (
    <View style={styles.frame}>
      <View style={styles.head}>
        <View style={styles.words}>
          <AppText>{activity.text}</AppText>
          {withDifficulty && label && (
            <AppText style={[text.small, GetCurrentLocale() !== 'hi' && text.italic]}>{storedLabel(label)}</AppText>
          )}
        </View>
        {onRemove && <RemoveButton of={activity.text} onPress={onRemove} />}
      </View>
      {children && <View style={styles.beneath}>{children}</View>}
    </View>
  );
};

/** How often a week, with arrows where that can be changed. */
export const Frequency = ({ activity, onChange }: { activity: Activity; onChange?: (frequency: number) => void }) => {
  // `to` is the frequency the arrow would lead to. Without `onChange` this gives undefined, so
  // just the number remains.
  const arrow = (way: 'less' | 'more', to: number) => {
    // At a frequency of 1, `less` would lead to 0: the arrow stays in its place in light grey, and
    // a press does nothing. The same holds for `more` at MOST_OFTEN.
    const acts = to >= 1 && to <= MOST_OFTEN;
    return (
      onChange && (
        <IconButton
          icon={way === 'more' ? 'chevron-up' : 'chevron-down'}
          color={acts ? Colors.GREY_24 : Colors.LIGHT_GREY}
          label={arrangeString(Translation(`components_BehaviouralActivation_Plan_${way}`), activity.text)}
          onPress={() => acts && onChange(to)}
        />
      )
    );
  };
  // The number is a polite live region, so a screen reader speaks the new value after a press on
  // an arrow.
  return (
    <View style={surface.row}>
      <AppText style={[text.small, surface.fill]}>{words(35)}</AppText>
      {arrow('less', activity.frequency - 1)}
      <AppText aria-live="polite" style={[text.bold, text.centred, styles.number]}>
        {activity.frequency}
      </AppText>
      {arrow('more', activity.frequency + 1)}
    </View>
  );
};

/**
 * Shared by the grouped plan and the look back at the week, so that an empty list reads the same
 * in both.
 */
export const NoActivity = () => (
  <AppText style={text.small}>{Translation('components_BehaviouralActivation_Plan_nothing')}</AppText>
);

/**
 * The least width of `number` keeps the arrows from shifting as the digits change.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1.5, borderColor: Colors.MANTIS, borderRadius: radius.m, backgroundColor: Colors.WHITE },
  head: { ...surface.row, minHeight: TOUCH },
  words: { flex: 1, paddingHorizontal: space.m, paddingVertical: space.s },
  beneath: { paddingHorizontal: space.m, paddingBottom: space.s, gap: space.s },
  number: { minWidth: 34, paddingVertical: space.xs, borderRadius: radius.s, backgroundColor: Colors.GREY_WHITE },
});
