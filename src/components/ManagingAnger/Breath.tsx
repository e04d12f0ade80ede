/*
 * Draws one second of a guided breath. The second it is given picks a frame, which supplies the
 * spoken part, the count and the current bead. The flower runs on its own animated value, where 0
 * is closed and 1 is open, so it moves smoothly between the ticks. The caller keeps the clock; the
 * component starts a movement when a new part begins or when the screen is shown again.
 */
import { use, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { BreathBeads, BreathFlower } from '@/assets/images/ManagingAnger/MADeepBreathing';
import { cloth } from '@/assets/images/kit';
import { AppText } from '@/components/Common/Text';
import { useSteady } from '@/components/Common/useSteady';
import { Translation } from '@/locales';
import { ShownContext } from '@/navigation/useScreenFrame';
import { useLessMotion } from '@/platform/lessMotion';
import { useNativeDriver } from '@/platform/nativeDriver';
import { Colors, WINDOW_DIMENSIONS, space, surface, text } from '@/theme';
import { FRAMES, frameAt, type BreathPart } from './timing';

/**
 * The smaller of the free width and 44% of the height. On a window 800 high the ring is at most
 * 352 wide, which leaves room for the texts below.
 */
const SIDE = Math.min(WINDOW_DIMENSIONS.WIDTH - 2 * space.l, WINDOW_DIMENSIONS.HEIGHT * 0.44);

const colours: Record<BreathPart, string> = { in: cloth.teal, hold: cloth.marigold, out: cloth.plum };
const beads = FRAMES.map(({ part }) => colours[part]);
/**
 * The element is made once. React passes over a child whose element is unchanged, so a tick does
 * not draw the flower again.
 */
const flower = <BreathFlower />;

/** A flower that opens and closes with the breath, in a ring of one bead for each second. */
export const Breath = ({ second }: { second: number }) => {
  const frame = frameAt(second);
  const { part, count, of } = FRAMES[frame]!;
  const says = Translation(`components_ManagingAnger_MALevel2_MAUnit8_DeepBreathing_${part}`);
  const isStill = useLessMotion();
  const isShown = use(ShownContext);
  const [fullness] = useState(() => new Animated.Value(0));

  // One movement for each part of a breath. Whoever comes back in the middle of it gets what is left.
  const partBegan = second === 0 ? undefined : second - count;
  // Lasts for the seconds left in the part, the current one included: in a part of 4, count 1
  // gives 4000 ms and count 3 gives 2000 ms. Holding aims at 1 as well, so it changes nothing
  // after a full breath in, but opens the flower for someone who returns during the hold.
  const move = useSteady(() => {
    Animated.timing(fullness, {
      toValue: part === 'out' ? 0 : 1,
      duration: (of - count + 1) * 1000,
      easing: Easing.inOut(Easing.sin),
      useNativeDriver,
      isInteraction: false,
    }).start();
  });
  // second and count rise together within a part, so partBegan stays the same: seconds 5, 6 and 7
  // with counts 1, 2 and 3 all give 4. The effect therefore runs once for the part. A move that
  // changed with each render would start the movement anew on every tick.
  useEffect(() => {
    if (partBegan !== undefined && !isStill && isShown) move();
  }, [partBegan, isStill, isShown, move]);

  // Both follow the same value, so size and turn stay in step: halfway, the flower has three
  // quarters of its size and is turned by 15 degrees.
  const [opening] = useState(() => [
    { scale: fullness.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] }) },
    { rotate: fullness.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '30deg'] }) },
  ]);

  // With less motion the transform is left out and the flower stands fully open; beads, count and
  // words still mark the pace.
  return (
    <>
      <View style={styles.ring}>
        <Animated.View style={[StyleSheet.absoluteFill, !isStill && { transform: opening }]}>{flower}</Animated.View>
        <View style={StyleSheet.absoluteFill}>
          <BreathBeads beads={beads} now={frame} />
        </View>
        <View style={styles.heart}>
          <AppText style={text.title}>{count}</AppText>
        </View>
      </View>
      <AppText aria-live="assertive" style={[text.title, text.centred]}>
        {says}
      </AppText>
      <AppText style={[text.small, text.italic, text.centred]}>
        {Translation('components_ManagingAnger_MALevel2_MALevel2Data_19')}
      </AppText>
    </>
  );
};

const styles = StyleSheet.create({
  // The empty corners of the turning flower would make the page wider.
  ring: { ...surface.centred, width: SIDE, height: SIDE, overflow: 'hidden' },
  heart: { ...surface.centred, width: 56, height: 56, borderRadius: 28, backgroundColor: Colors.WHITE },
});
