import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { SoapBubble, Splash } from '@/assets/images/ManagingAnger/SoapBubble';
import { useLoop } from '@/components/Common/useLoop';
import { useSteady } from '@/components/Common/useSteady';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';
import { soundEffect, type SoundEffect } from '@/platform/soundEffect';
import { WINDOW_DIMENSIONS, space } from '@/theme';

const PLACES = [0, 1, 2, 3, 4, 5, 6, 7, 8];
/** After so many taps all bubbles are whole again. */
const TAPS_A_ROUND = 6;
const SIDE = Math.floor(Math.min(WINDOW_DIMENSIONS.WIDTH - 2 * space.m, WINDOW_DIMENSIONS.HEIGHT * 0.55) / 3);

const POP = require('@/assets/audio/ManagingAnger/pop.mp3');
/** Notes of a five-tone scale, which sound well together in any order. */
const PITCHES = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 6];

/** Up, down and back in one run, so that the phone can repeat it without asking the app. */
const moments = Array.from({ length: 25 }, (_, at) => at / 24);
const FLOATING = { inputRange: moments, outputRange: moments.map((time) => 4 * Math.sin(2 * Math.PI * time)) };

/** Nine bubbles to pop. The clock beside them ticks without drawing them again. */
export const Bubbles = memo(function Bubbles() {
  const [{ round, tapped }, setGrid] = useState({ round: 0, tapped: [] as readonly number[] });

  const sound = useRef<SoundEffect>(undefined);
  useEffect(() => {
    const pop = soundEffect(POP, PITCHES);
    sound.current = pop;
    return () => pop.release();
  }, []);

  const tap = useSteady((place: number) => {
    sound.current?.play();
    setGrid((grid) =>
      grid.tapped.length + 1 < TAPS_A_ROUND
        ? { ...grid, tapped: [...grid.tapped, place] }
        : { round: grid.round + 1, tapped: [] },
    );
  });

  return (
    <View style={styles.grid}>
      {PLACES.map((place) => (
        <Bubble key={place} place={place} round={round} isPopped={tapped.includes(place)} onTap={tap} />
      ))}
    </View>
  );
});

interface BubbleProps {
  place: number;
  round: number;
  isPopped: boolean;
  onTap: (place: number) => void;
}

const Bubble = memo(function Bubble({ place, round, isPopped, onTap }: BubbleProps) {
  const isStill = useLessMotion();
  const [{ whole, burst }] = useState(() => ({ whole: new Animated.Value(0), burst: new Animated.Value(1) }));
  // Each in a time of its own, so that they never move in step.
  const drift = useLoop(4200 + ((place * 4) % 9) * 330, Easing.linear);

  // The last bubble of a round bursts without ever counting as popped, and grows again with the others.
  useEffect(() => {
    if (isPopped) return;
    Animated.timing(whole, { toValue: 1, duration: 500, easing: Easing.out(Easing.cubic), useNativeDriver }).start();
  }, [whole, isPopped, round]);

  const pop = () => {
    if (!isPopped) {
      whole.setValue(0);
      burst.setValue(0);
      Animated.timing(burst, { toValue: 1, duration: 250, easing: Easing.out(Easing.quad), useNativeDriver }).start();
    }
    onTap(place);
  };

  const between = (value: Animated.Value, from: number, to: number) =>
    value.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const growing = [{ translateY: drift.interpolate(FLOATING) }, { scale: between(whole, 0.4, 1) }];
  const kind = place + Math.floor(place / 3);
  const name = Translation(`components_ManagingAnger_MALevel2_MAUnit6_BubblePop_${isPopped ? 'popped' : 'whole'}`);

  return (
    <Pressable
      role="button"
      aria-label={maxWord(name, place + 1)}
      android_disableSound
      onPress={pop}
      style={styles.place}
    >
      <Animated.View style={[styles.layer, { opacity: whole }, !isStill && { transform: growing }]}>
        <SoapBubble kind={kind} />
      </Animated.View>
      {!isStill && (
        <Animated.View
          style={[styles.layer, { opacity: between(burst, 1, 0), transform: [{ scale: between(burst, 0.85, 1.3) }] }]}
        >
          <Splash kind={kind} />
        </Animated.View>
      )}
    </Pressable>
  );
});

const styles = StyleSheet.create({
  grid: { width: 3 * SIDE + 1, flexDirection: 'row', flexWrap: 'wrap' },
  place: { width: SIDE, height: SIDE },
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
