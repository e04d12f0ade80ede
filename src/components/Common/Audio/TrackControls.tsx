import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Translation } from '@/locales';
import type { Track } from '@/platform/audio';
import { Colors, TOUCH, inkOn, space, text } from '@/theme';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import { secondsToDuration } from './secondsToDuration';
import { useTrackPlayer } from './useTrackPlayer';

interface Props {
  track: Track;
  /** The length as it is written after the slash. */
  total: string;
  ground: string;
}

/** Play and pause, a slider to wind, and the time: one look for every recording in the app. */
export const TrackControls = ({ track, total, ground }: Props) => {
  const { ready, isPlaying, position, duration, toggle, seekTo } = useTrackPlayer(track);
  const [held, setHeld] = useState<number>();
  const ink = inkOn(ground, Colors.WHITE);
  const [minutes, seconds] = secondsToDuration(position);

  const wind = async (share: number) => {
    await seekTo(share);
    setHeld(undefined);
  };

  return (
    <View style={[styles.box, { backgroundColor: ground }]}>
      <Tap
        aria-label={Translation(isPlaying ? 'components_Common_Audio_2' : 'components_Common_Audio_1')}
        disabled={!ready}
        onPress={toggle}
        style={[styles.button, { backgroundColor: ink, opacity: ready ? 1 : 0.4 }]}
      >
        <Icon name={isPlaying ? 'pause' : 'play'} size={26} color={ground} />
      </Tap>
      <View style={styles.right}>
        <Slider
          accessibilityLabel={Translation('components_Common_Audio_3')}
          value={held ?? (duration ? position / duration : 0)}
          tapToSeek
          onSlidingStart={setHeld}
          onSlidingComplete={(share) => void wind(share)}
          minimumTrackTintColor={ink}
          maximumTrackTintColor={ink}
          thumbTintColor={ink}
          style={styles.slider}
        />
        <AppText style={{ color: ink }}>
          <AppText style={[text.bold, { color: ink }]}>{`${minutes}:${seconds}`}</AppText>
          {` / ${total}`}
        </AppText>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderRadius: 24,
    padding: space.m,
    alignSelf: 'stretch',
  },
  button: { width: 56, height: 56, borderRadius: 28, alignItems: 'center' },
  right: { flex: 1 },
  slider: { height: TOUCH, width: '100%' },
});
