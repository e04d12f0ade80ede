import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { groupName } from '@/platform/groupName';
import { Colors, TOUCH, inkOn, radius, space } from '@/theme';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import { useSteady } from '../useSteady';
import { isBarred, type Choice } from './choices';

/** Full-width bars, wrapping pills, or rows with a radio circle. */
export type ChoiceLook = 'bar' | 'pill' | 'radio';

interface Props {
  options: readonly Choice[];
  chosen: readonly string[];
  onChange: (chosen: readonly string[]) => void;
  color: string;
  look?: ChoiceLook;
  several?: boolean;
  /** How many of several may be chosen. */
  most?: number;
  /** A choice that can be changed but not taken back. */
  required?: boolean;
  label?: string;
}

/** Every list in the app from which a person picks: one answer, or several. */
export const ChoiceList = ({
  options,
  chosen,
  onChange,
  color,
  look = 'bar',
  several,
  most,
  required,
  label,
}: Props) => {
  const toggle = useSteady((key: string) => {
    const others = several ? chosen.filter((one) => one !== key) : [];
    onChange(chosen.includes(key) && !required ? others : [...others, key]);
  });
  return (
    <View role={several ? 'group' : 'radiogroup'} aria-label={groupName(label)} style={lists[look]}>
      {options.map((option) => (
        <Fragment key={option.key}>
          <Row
            id={option.key}
            text={option.text}
            picked={chosen.includes(option.key)}
            disabled={several && isBarred(option, options, chosen, most)}
            color={color}
            look={look}
            several={several}
            onPress={toggle}
          />
          {option.under}
        </Fragment>
      ))}
    </View>
  );
};

interface RowProps extends Pick<Props, 'color' | 'several'> {
  id: string;
  text: string;
  picked: boolean;
  disabled?: boolean;
  look: ChoiceLook;
  onPress: (key: string) => void;
}

/** Not drawn again while the person types into a field of the same page. */
const Row = memo(function Row({ id, text, picked, disabled, color, look, several, onPress }: RowProps) {
  const ground = look !== 'radio' && picked ? color : disabled ? Colors.WHITE_SMOKE : Colors.WHITE;
  const line = picked ? color : Colors.SUVA_GREY;
  return (
    <Tap
      role={several ? 'checkbox' : 'radio'}
      aria-checked={picked}
      aria-label={text}
      disabled={disabled}
      onPress={() => onPress(id)}
      style={[items[look], { backgroundColor: ground, borderColor: look === 'radio' ? 'transparent' : line }]}
    >
      {look === 'radio' && (
        <View style={[styles.circle, { borderColor: line }]}>
          {picked && <View style={[styles.dot, { backgroundColor: color }]} />}
        </View>
      )}
      <AppText
        style={[
          styles.text,
          look === 'pill' && styles.pillText,
          { color: inkOn(ground, disabled ? Colors.GREY : Colors.GREY_24) },
        ]}
      >
        {text}
      </AppText>
      {look === 'bar' && picked && <View style={[styles.tick, { borderColor: inkOn(ground, Colors.GREY_24) }]} />}
    </Tap>
  );
});

const styles = StyleSheet.create({
  circle: { width: 22, height: 22, borderRadius: 11, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
  // No icon: the first screen of a new phone would have to wait for the whole library of drawing.
  tick: {
    width: 8,
    height: 14,
    marginHorizontal: 6,
    top: -2,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
  text: { flexShrink: 1, flexGrow: 1, minWidth: 0 },
  pillText: { flexGrow: 0, textAlign: 'center' },
});

const lists = StyleSheet.create({
  bar: { gap: space.s, alignSelf: 'stretch' },
  pill: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, alignSelf: 'stretch' },
  radio: { alignSelf: 'stretch' },
});

const shared = {
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1.5,
  minHeight: TOUCH,
  gap: space.s,
} as const;

const items = StyleSheet.create({
  bar: { ...shared, borderRadius: radius.m, paddingHorizontal: space.m, paddingVertical: space.s + 2 },
  pill: {
    ...shared,
    maxWidth: '100%',
    // Round as long as it has one line; with more, the corners would cut into the words.
    borderRadius: TOUCH / 2,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    justifyContent: 'center',
  },
  radio: { ...shared, gap: space.m, paddingVertical: space.xs },
});
