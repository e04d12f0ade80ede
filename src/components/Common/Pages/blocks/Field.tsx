import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { Colors, text } from '@/theme';
import { maxWord } from '@/telemetry/texts';
import { AppText, AppTextInput } from '../../Text';
import { usePage } from '../page';

interface Props {
  name: string;
  limit: number;
  placeholder: string;
  label?: string;
  /** How the limit is told: as "12/200", in words, or not at all. */
  tells?: 'count' | 'words';
  /** Other answers that typing here takes back, such as a ready-made line picked before. */
  clears?: readonly string[];
  rows?: number;
}

/** A text that the person writes; the page keeps it under `name`. */
export const Field = ({ name, limit, placeholder, label = placeholder, tells, clears = [], rows = 4 }: Props) => {
  const { values, set, color } = usePage();
  const typed = String(values[name] ?? '');
  const change = (next: string) =>
    set({ ...Object.fromEntries(clears.map((other) => [other, undefined])), [name]: next });
  return (
    <View style={styles.box}>
      <AppTextInput
        label={label}
        value={typed}
        onChange={change}
        placeholder={placeholder}
        maxLength={limit}
        multiline
        accent={color}
        style={{ minHeight: 28 + rows * 24 }}
      />
      {tells && (
        <AppText style={[text.small, styles.limit]}>
          {tells === 'count'
            ? `${typed.length}/${limit}`
            : maxWord(Translation('component_key_MAX_WORD'), String(limit))}
        </AppText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ box: { width: '100%' }, limit: { textAlign: 'right', color: Colors.DARK_GREY } });
