import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { Colors, space, text } from '@/theme';
import { AppText, AppTextInput } from '../../Text';
import { bound, type Bound, type Values } from '../page';
import { Band } from './texts';

export interface FieldLook {
  /** The most characters that it takes. */
  limit?: number;
  placeholder?: string;
  /** What a screen reader calls it, where heading or placeholder don't say enough. */
  label?: string;
  /** A question above the field, on a strip of colour. */
  heading?: string;
  /** Beneath it: how much of the limit is used, as "12/200", or a number to be told in words, whatever the limit. */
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
  /** What the submit key of a field of one row does, in place of closing the keyboard. */
  onSubmit?: () => void;
  /** What stands in the field, where that is not simply the answer. */
  shown?: string;
  /** A button at its side. */
  beside?: ReactNode;
}

/** A text that the person writes; the page keeps it under `name`. */
export const Field = <V extends Values>({
  page,
  name,
  limit,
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
  const typed = shown ?? answer;
  const change = (next: string) => {
    write(next);
    onChange?.(next);
  };
  const count = limit === undefined ? String(typed.length) : `${typed.length}/${limit}`;
  return (
    <View style={styles.box}>
      {heading && <Band color={page.color}>{heading}</Band>}
      <View style={styles.row}>
        <AppTextInput
          label={label}
          value={typed}
          onChange={change}
          placeholder={placeholder}
          maxLength={limit}
          inputMode={numeric ? 'numeric' : undefined}
          autoCorrect={autoCorrect}
          accent={page.color}
          style={[styles.input, rows > 1 && { minHeight: 28 + rows * 24 }]}
          {...(rows > 1
            ? { multiline: true }
            : { enterKeyHint: 'done', onSubmitEditing: onSubmit, blurOnSubmit: !onSubmit })}
        />
        {beside}
      </View>
      {tells !== undefined && (
        <AppText style={[text.small, styles.limit]}>
          {tells === 'count' ? count : maxWord(Translation('component_key_MAX_WORD'), tells)}
        </AppText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { width: '100%', gap: space.s },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: space.s },
  input: { flex: 1, minWidth: 0 },
  limit: { textAlign: 'right', color: Colors.DARK_GREY },
});
