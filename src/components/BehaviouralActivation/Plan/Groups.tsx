/*
 * Shows the activities of a plan sorted under headings, either by type or by weekly frequency.
 * Each group brings a heading and a test, and the component runs every activity through each test.
 * An activity that passes none of them is not shown, so a list of groups has to cover all values
 * in use.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Shield } from '@/components/Common/Tap';
import { Heading } from '@/components/Common/Text';
import { storedLabel } from '@/locales/storedLabels';
import { space, text } from '@/theme';
import type { Activity } from './activities';
import { ActivityRow, NoActivity } from './ActivityRow';
import { words } from './texts';

type Group = { heading: string; holds: (activity: Activity) => boolean };

/**
 * The test compares the stored label, not the translated heading, so these names have to match the
 * `type` that an activity is saved with.
 */
export const byType: readonly Group[] = ['Pleasurable', 'Mastery Oriented', 'Meaningful'].map((label) => ({
  heading: storedLabel(label),
  holds: ({ type }) => type === label,
}));

/**
 * Position plus one is the frequency: text 55 heads once a week, text 59 five times. The list has
 * to reach as far as MOST_OFTEN.
 */
export const byFrequency: readonly Group[] = ([55, 56, 57, 58, 59] as const).map((heading, at) => ({
  heading: words(heading),
  holds: ({ frequency }) => frequency === at + 1,
}));

interface Props {
  groups: readonly Group[];
  activities: readonly Activity[];
  withDifficulty?: boolean;
  /**
   * Gets the activity itself, because a row's index counts within its group and not within the
   * plan.
   */
  onRemove?: (activity: Activity) => void;
}

/** The plan under headings. An empty group keeps its own, which shows what is missing. */
export const Groups = ({ groups, activities, withDifficulty, onRemove }: Props) => (
  <View style={styles.groups}>
    {groups.map(({ heading, holds }) => (
      <Fragment key={heading}>
        <Heading style={[text.subheading, styles.heading]}>{heading}</Heading>
        {activities.filter(holds).map((activity, at) => (
          <ActivityRow
            key={at}
            activity={activity}
            withDifficulty={withDifficulty}
            onRemove={onRemove && (() => onRemove(activity))}
          />
        ))}
        {!activities.some(holds) && <NoActivity />}
      </Fragment>
    ))}
    {/* The next row moves up under the finger, where a double tap would remove it too. */}
    {onRemove && <Shield after={activities.length} />}
  </View>
);

const styles = StyleSheet.create({ groups: { gap: space.s }, heading: { marginTop: space.xs } });
