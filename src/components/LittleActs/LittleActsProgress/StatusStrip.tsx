/*
 * Draws the strip above the cards: the plant and name of the level on one side, and the total
 * count, the week and the month spread along a track. All but the month comes from the stored
 * acts, so the strip follows the store. Each stop is one accessible group with its name and value
 * in a single label.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LittleActsTrack } from '@/assets/images/LittleActs/pages';
import { Picture } from '@/components/Common/Picture';
import { AppText } from '@/components/Common/Text';
import { shortMonth } from '@/locales/shortMonth';
import type { LittleActsState } from '@/state';
import { space, surface, text } from '@/theme';
import { levelOf } from './levels';
import { levelName, says } from './texts';

const screen = 'LittleActsProgress';

/** The month at a glance: the plant of the level, and three figures along a track. */
export const StatusStrip = ({ acts: { levelNumber, totalCounts, week } }: { acts: LittleActsState }) => {
  // The lazy initialiser reads the date once for each mount. When the parent shows its spinner for
  // a new list the strip is taken away, and the next mount reads the date again.
  const [month] = useState(() => shortMonth(new Date()));
  // The order matters: the stop at index 0 is the one with a bold value. The index can serve as
  // the React key because the stops never move. A total of 12 appears as "+12".
  const stops = [
    [says(22), `+${totalCounts}`],
    [says(23), week],
    [says(24), month],
  ];
  return (
    <View style={styles.strip}>
      <View style={surface.centred}>
        <Picture of={levelOf(levelNumber).plant} screen={screen} line={403} style={styles.plant} />
        <AppText style={text.small}>{levelName(levelNumber)}</AppText>
      </View>
      <View style={styles.track}>
        <Picture of={LittleActsTrack} screen={screen} line={412} style={styles.path} />
        {stops.map(([name, value], at) => (
          <View key={at} accessible role="group" aria-label={`${name}: ${value}`} style={styles.stop}>
            <View style={styles.value}>
              <AppText style={[text.small, at === 0 && text.bold]}>{value}</AppText>
            </View>
            <AppText style={text.small}>{name}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
};

/**
 * Shared by the picture of the track and the box around each value. The picture is positioned
 * absolutely and takes no room in the row, so the equal heights are what keeps the values centred
 * on it, with the names below.
 */
const TRACK_HEIGHT = 44;

const styles = StyleSheet.create({
  strip: {
    ...surface.card,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.s,
    padding: space.s,
    marginHorizontal: -space.s,
    marginTop: -space.s,
  },
  plant: { width: 60, height: 60 },
  track: { flex: 1, flexDirection: 'row' },
  path: { position: 'absolute', width: '100%', height: TRACK_HEIGHT },
  stop: { flex: 1, alignItems: 'center' },
  value: { height: TRACK_HEIGHT, justifyContent: 'center' },
});
