import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Colors, TOUCH, inkOn, radius, space } from '@/theme';
import { Tap } from '../Tap';
import { AppText } from '../Text';

export interface Choice {
  key: string;
  text: string;
  /** Can't be picked beside what is chosen already. */
  disabled?: boolean;
}

/** Full-width bars, wrapping pills, or rows with a radio circle. */
export type ChoiceLook = 'bar' | 'pill' | 'radio';

interface Props {
  options: readonly Choice[];
  chosen: readonly string[];
  onChange: (chosen: readonly string[]) => void;
  color: string;
  look?: ChoiceLook;
  several?: boolean;
  /** A choice that can be changed but not taken back. */
  required?: boolean;
  label?: string;
}

/** Every list in the app from which a person picks: one answer, or several. */
export const ChoiceList = ({ options, chosen, onChange, color, look = 'bar', several, required, label }: Props) => {
  const toggle = (key: string) => {
    const others = several ? chosen.filter((one) => one !== key) : [];
    onChange(chosen.includes(key) && !required ? others : [...others, key]);
  };
  return (
    <View role={several ? 'group' : 'radiogroup'} aria-label={label} style={lists[look]}>
      {options.map(({ key, text, disabled }) => {
        const picked = chosen.includes(key);
        const ground = look !== 'radio' && picked ? color : disabled ? Colors.WHITE_SMOKE : Colors.WHITE;
        return (
          <Tap
            key={key}
            role={several ? 'checkbox' : 'radio'}
            aria-checked={picked}
            aria-label={text}
            disabled={disabled}
            onPress={() => toggle(key)}
            style={[
              items[look],
              {
                backgroundColor: ground,
                borderColor: look === 'radio' ? 'transparent' : picked ? color : Colors.SUVA_GREY,
              },
            ]}
          >
            {look === 'radio' && (
              <View style={[styles.circle, { borderColor: picked ? color : Colors.SUVA_GREY }]}>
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
            {look === 'bar' && picked && <Icon name="check" size={20} color={inkOn(ground, Colors.GREY_24)} />}
          </Tap>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  circle: { width: 22, height: 22, borderRadius: 11, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
  text: { flexShrink: 1, flexGrow: 1 },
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
    borderRadius: radius.round,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    justifyContent: 'center',
  },
  radio: { ...shared, gap: space.m, paddingVertical: space.xs },
});
