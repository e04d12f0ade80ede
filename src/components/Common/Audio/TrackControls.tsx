/*
 * Draws the controls for one recording, while useTrackPlayer does the playing and reports
 * position, duration and trouble. The slider works in shares from 0 to 1, and the time beside it
 * in seconds. A pull or a step goes through wind, which seeks in the player and holds the slider
 * in its place meanwhile. When the player has failed or was refused, a retry button and a message
 * replace all of this.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Translation } from '@/locales';
import { replaceVariableWithWords } from '@/locales/placeholders';
import type { Track } from '@/platform/audio';
import { Colors, TOUCH, inkOn, space, text } from '@/theme';
import { Slider } from '../Slider';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import { secondsToDuration } from './secondsToDuration';
import { useTrackPlayer, type Place } from './useTrackPlayer';

interface Props {
  track: Track;
  ground: string;
  /**
   * Lets the owner keep the place outside this component. TrackSheet hands in a ref with position
   * 0 and plays set to true.
   */
  place?: Place;
  onTryAgain?: () => void;
}

/** So many seconds are wound at once by whoever can't pull the slider. */
const STEP = 10;

/** Play and pause, a slider to wind, and the time: one look for every recording in the app. */
export const TrackControls = ({ track, ground, place, onTryAgain }: Props) => {
  const player = useTrackPlayer(track, place, onTryAgain);
  const { ready, isPlaying, position, duration, hasFailed, isRefused, toggle, seekTo, tryAgain } = player;
  // The share the slider is held at during a pull or a seek; undefined means that it follows the
  // player.
  const [held, setHeld] = useState<number>();
  const ink = inkOn(ground, Colors.WHITE);

  // Lets go only after the seek is through. Released earlier, the slider would jump back to the
  // player's old position for a moment.
  const wind = async (share: number) => {
    setHeld(share);
    await seekTo(share);
    setHeld(undefined);
  };
  // With ?? a held share of 0 counts as held, so the slider can be pulled to the very start. While
  // the duration is still 0, the share is 0 and nothing is divided by it.
  const share = held ?? (duration ? position / duration : 0);

  // Stands after the hooks, since React needs them called in the same order on each drawing, with
  // trouble or without.
  if (hasFailed || isRefused) {
    return (
      <View style={[styles.box, { backgroundColor: ground }]}>
        <Tap
          aria-label={Translation('components_Home_ResourceModal_retry')}
          onPress={tryAgain}
          style={[styles.button, { backgroundColor: ink }]}
        >
          <Icon name="replay" size={26} color={ground} />
        </Tap>
        <AppText role="alert" aria-live="assertive" style={[styles.right, { color: ink }]}>
          {Translation(isRefused ? 'components_Common_Audio_5' : 'components_Common_Audio_4')}
        </AppText>
      </View>
    );
  }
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
          handle={{
            label: Translation('components_Common_Audio_3'),
            // While it plays, each second would be read over the voice that is listened to.
            says: isPlaying
              ? ''
              : replaceVariableWithWords(
                  Translation('components_Common_Slider_place'),
                  '<some number>',
                  [share * duration, duration].map(secondsToDuration),
                ),
            share,
            // Turns ten seconds into a share of the recording and keeps the result between 0 and
            // 1. At 50 of 200 seconds, a way of 1 leads from 0.25 to 0.3; at 195 seconds, 1.025 is
            // cut to 1. Without a duration nothing happens.
            onStep: (way) => duration > 0 && void wind(Math.min(Math.max(share + (way * STEP) / duration, 0), 1)),
          }}
          value={share}
          onSlidingStart={setHeld}
          onSlidingComplete={(share) => void wind(share)}
          minimumTrackTintColor={ink}
          maximumTrackTintColor={ink}
          thumbTintColor={ink}
          style={styles.slider}
        />
        <AppText style={{ color: ink }}>
          <AppText style={[text.bold, { color: ink }]}>{secondsToDuration(position)}</AppText>
          {duration > 0 && ` / ${secondsToDuration(duration)}`}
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
