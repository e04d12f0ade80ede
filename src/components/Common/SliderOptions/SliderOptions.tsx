import { useRef, useState } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';
import { storedLabel } from '@/locales/storedLabels';
import { Colors, inkOn, space, surface, text } from '@/theme';
import { Slider } from '../Slider';
import { AppText } from '../Text';
import { spokenScale } from './spokenScale';

interface Props {
  /** The labels as the tree keeps them, in the order of the scale; an unknown one is a stop without words. */
  data: readonly string[];
  /** The chosen stop, counted from 1. */
  selectedOption?: number;
  setSelectedOption: (stop: number) => void;
  color: string;
  /** What is being answered, for a screen reader. */
  label: string;
}

/**
 * One answer of a short ordered scale. For a finger only the release of the thumb counts as a choice; a
 * keyboard moves it without a touch, and there is no release to wait for.
 */
export const SliderOptions = ({ data, selectedOption = 1, setSelectedOption, color, label }: Props) => {
  const labels = data.map(storedLabel);
  const stops = labels.length;
  const endsOnly = stops > 2 && labels.slice(1, -1).every((words) => !words);
  const hasWords = !endsOnly && labels.some((words) => words.length > 2);
  // Five phrases, or long English words, run into each other on a phone: then every second label stands above the track.
  const isCrowded = stops > 4 || labels.some((words) => /[a-z]{9}/.test(words));
  const takeTurns = isCrowded && stops > 3 && labels.every((words) => words.length > 2);
  const halfStep = `${50 / stops}%` as const;
  const chosen = selectedOption > stops ? 1 : selectedOption;
  const [held, setHeld] = useState<number>();
  const isTouched = useRef(false);
  const shown = held ?? chosen;
  // The darkest ground on which one lies.
  const ink = inkOn(Colors.GREY_WHITE, color);
  const named = (at: number, place: TextStyle) => (
    <AppText style={[text.small, place, at + 1 === shown && { ...text.bold, color: ink }]}>{labels[at]}</AppText>
  );
  /** Labels that share a row's width; those of the scale's ends stand at its edges. */
  const spread = (places: number[]) => (
    <View
      aria-hidden
      style={[
        styles.spread,
        places[0] !== 0 && { paddingLeft: halfStep, alignItems: 'flex-end' },
        places.at(-1) !== stops - 1 && { paddingRight: halfStep },
      ]}
    >
      {places.map((at) => (
        <View key={at} style={surface.fill}>
          {named(at, { textAlign: at === 0 ? 'left' : at === stops - 1 ? 'right' : 'center' })}
        </View>
      ))}
    </View>
  );
  const everySecond = (first: number) => [...labels.keys()].filter((at) => at % 2 === first);
  return (
    <View style={[styles.box, hasWords && !takeTurns && styles.wide]}>
      {takeTurns && spread(everySecond(1))}
      <View style={{ paddingHorizontal: halfStep }}>
        <View style={styles.track}>
          <View aria-hidden style={styles.marks}>
            {labels.map((_, at) => (
              <View key={at} style={[styles.mark, { backgroundColor: color }]} />
            ))}
          </View>
          <Slider
            handle={{
              ...spokenScale(label, labels, chosen),
              share: (chosen - 1) / (stops - 1),
              onStep: (way) => setSelectedOption(Math.min(Math.max(chosen + way, 1), stops)),
            }}
            minimumValue={1}
            maximumValue={stops}
            step={1}
            value={chosen}
            onSlidingStart={() => {
              isTouched.current = true;
            }}
            onValueChange={(stop) => (isTouched.current ? setHeld(stop) : setSelectedOption(Math.round(stop)))}
            onSlidingComplete={(stop) => {
              isTouched.current = false;
              setHeld(undefined);
              setSelectedOption(Math.round(stop));
            }}
            minimumTrackTintColor={color}
            maximumTrackTintColor={Colors.WHISPER}
            thumbTintColor={ink}
            style={styles.slider}
          />
        </View>
      </View>
      {endsOnly || takeTurns ? (
        spread(endsOnly ? [0, stops - 1] : everySecond(0))
      ) : (
        <View aria-hidden style={styles.labels}>
          {labels.map((words, at) => (
            <View key={at} style={{ width: `${100 / stops}%` }}>
              {named(at, words.includes(' ') ? styles.label : styles.word)}
            </View>
          ))}
        </View>
      )}
    </View>
  );
};

const THUMB = 28;

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch' },
  // Long words of the outer labels may use the space beside the scale.
  wide: { marginHorizontal: -15 },
  track: { marginHorizontal: -THUMB / 2 },
  slider: { height: 44, width: '100%' },
  marks: {
    position: 'absolute',
    left: THUMB / 2,
    right: THUMB / 2,
    top: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  mark: { width: 3, height: 12, borderRadius: 2, opacity: 0.5 },
  spread: { flexDirection: 'row', columnGap: space.s + space.xs, marginTop: space.xs },
  labels: { flexDirection: 'row', marginTop: space.xs },
  label: { textAlign: 'center', paddingHorizontal: 1 },
  // A long word alone may reach into its neighbours' free space; a narrow phone would break it in two.
  word: { textAlign: 'center', marginHorizontal: -8 },
});
