import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { Colors, inkOn, space, text } from '@/theme';
import { AppText, AppTextInput } from '../../Text';
import { bound, type Bound, type Values } from '../page';
import { countIn, fitting } from './room';
import { Band } from './texts';
import { useRoom } from './useRoom';

export interface FieldLook {
  /** The most letters that it keeps. */
  limit?: number;
  placeholder?: string;
  /** What a screen reader calls it, where heading or placeholder don't say enough. */
  label?: string;
  /** A question above the field, on a strip of colour. */
  heading?: string;
  /**
   * How much of the limit is used, as "12/200", or how many words are enough. So many words are kept whatever the
   * limit. Whoever comes near the end is always shown the count.
   */
  tells?: 'count' | number;
  /** How high it is at least. A field of one row takes no line breaks. */
  rows?: number;
  /** One row, with the keyboard for numbers. What is pasted into it may still be anything. */
  numeric?: boolean;
  autoCorrect?: boolean;
}

interface Props<V extends Values> extends Bound<V, string>, FieldLook {
  /** For a text that is stored as it is typed. */
  onChange?: (typed: string) => void;
  /** What the submit key of a field of one row does with its text, in place of closing the keyboard. */
  onSubmit?: (typed: string) => void;
  /** What stands in the field, where that is not simply the answer. */
  shown?: string;
  /** A button at its side. */
  beside?: ReactNode;
}

/** From this share of its room on, a field shows how much is left. */
const NEAR = 0.8;

/** A text that the person writes; the page keeps it under `name`. */
export const Field = <V extends Values>({
  page,
  name,
  limit = Infinity,
  placeholder,
  heading,
  label = heading ?? placeholder ?? Translation('component_key_WRITE_HERE'),
  tells,
  numeric,
  rows = numeric ? 1 : 4,
  autoCorrect,
  onChange,
  onSubmit,
  shown,
  beside,
}: Props<V>) => {
  const [answer = '', write] = bound<V, string>({ page, name });
  const keep = (next: string) => {
    write(next);
    onChange?.(next);
  };
  const room = { letters: limit, words: typeof tells === 'number' ? tells : undefined };
  const typed = useRoom(shown ?? answer, keep, room);
  const count = countIn(typed.written, room, tells === 'count' ? 0 : NEAR);
  const beneath = typed.warning ?? (room.words && maxWord(Translation('component_key_MAX_WORD'), room.words));
  return (
    <View style={styles.box}>
      {heading && <Band color={page.color}>{heading}</Band>}
      <View style={styles.row}>
        <AppTextInput
          label={label}
          value={typed.written}
          onChange={typed.write}
          placeholder={placeholder}
          inputMode={numeric ? 'numeric' : undefined}
          autoCorrect={autoCorrect}
          accent={page.color}
          style={[styles.input, rows > 1 && { minHeight: 28 + rows * 24 }, count && styles.aboveCount]}
          {...(rows > 1
            ? { multiline: true }
            : {
                enterKeyHint: 'done',
                onSubmit: onSubmit && ((text) => onSubmit(fitting(text, room))),
                blurOnSubmit: !onSubmit,
              })}
        />
        {beside}
        {count && <AppText style={[text.small, styles.count, typed.warning && styles.warning]}>{count}</AppText>}
      </View>
      {beneath && <AppText style={[text.small, typed.warning ? styles.warning : styles.hint]}>{beneath}</AppText>}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: '100%', gap: space.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.s },
  input: { flex: 1, minWidth: 0 },
  hint: { textAlign: 'right' },
  warning: { color: inkOn(Colors.WHITE, Colors.LIGHT_RED) },
  // In the field's own corner, where it is in sight while the last line is.
  count: { position: 'absolute', left: space.m, bottom: space.xs, pointerEvents: 'none' },
  aboveCount: { paddingBottom: space.xl },
});
