import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { Colors, space, text } from '@/theme';
import { AppText, AppTextInput } from '../../Text';
import { bound, type Bound, type Values } from '../page';
import { Band } from './texts';

interface Props<V extends Values> extends Bound<V, string> {
  limit: number;
  placeholder: string;
  label?: string;
  /** A question above the field, on a strip of colour. */
  heading?: string;
  /** How the limit is told: as "12/200", in words, or not at all. */
  tells?: 'count' | 'words';
  rows?: number;
  /** What stands in the field, where that is not simply the answer. */
  shown?: string;
}

/** A text that the person writes; the page keeps it under `name`. */
export const Field = <V extends Values>({
  page,
  name,
  limit,
  placeholder,
  heading,
  label = heading ?? placeholder,
  tells,
  rows = 4,
  shown,
}: Props<V>) => {
  const { color } = page;
  const [answer = '', write] = bound<V, string>({ page, name });
  const typed = shown ?? answer;
  return (
    <View style={styles.box}>
      {heading && <Band color={color}>{heading}</Band>}
      <AppTextInput
        label={label}
        value={typed}
        onChange={write}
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

const styles = StyleSheet.create({
  box: { width: '100%', gap: space.s },
  limit: { textAlign: 'right', color: Colors.DARK_GREY },
});
