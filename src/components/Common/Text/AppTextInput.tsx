import { useState } from 'react';
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { handleKeystroke } from '@/platform/typing';
import { Colors, TOUCH, inkOn, radius, space, text } from '@/theme';
import { useInSight } from './useInSight';

interface Props extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'onSubmitEditing' | 'value'> {
  /** What the field is for, as a screen reader says it. */
  label: string;
  value: string;
  onChange: (typed: string) => void;
  /** Some keyboards put in a whole word and submit at once, so it is handed what stands in the field. */
  onSubmit?: (typed: string) => void;
  accent?: string;
}

/**
 * The only text field of the app. It hands on what is typed without the blanks around it, so blanks alone are nothing,
 * but leaves them where they stand: phones lose the caret or a letter when a text changes while somebody writes.
 */
export const AppTextInput = ({ label, value, onChange, onSubmit, accent = Colors.GREY, style, ...rest }: Props) => {
  const [standing, setStanding] = useState(value);
  const [focused, setFocused] = useState(false);
  const shown = standing.trim() === value ? standing : value;
  const { inSight, ruler } = useInSight(focused, shown, [text.body, styles.field]);
  return (
    <>
      <TextInput
        {...inSight}
        allowFontScaling={false}
        // TalkBack reads a name in place of what was written. Without one the old name would stay.
        aria-label={Platform.OS === 'android' && shown ? '' : label}
        placeholderTextColor={Colors.GREY}
        {...rest}
        value={shown}
        onChangeText={(typed) =>
          handleKeystroke(() => {
            setStanding(typed);
            onChange(typed.trim());
          })
        }
        onSubmitEditing={onSubmit && (({ nativeEvent }) => onSubmit(nativeEvent.text.trim()))}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={[
          text.body,
          styles.field,
          rest.multiline && styles.tall,
          focused && { borderColor: inkOn(Colors.WHITE, accent) },
          style,
        ]}
      />
      {rest.multiline && ruler}
    </>
  );
};

/** On a phone a field of several lines grows with its text; a browser has to be told. */
const growing = { fieldSizing: 'content' };

const styles = StyleSheet.create({
  field: {
    minHeight: TOUCH,
    borderWidth: 1.5,
    borderColor: Colors.LIGHT_GREY,
    borderRadius: radius.m,
    backgroundColor: Colors.WHITE,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  tall: { minHeight: 120, textAlignVertical: 'top', ...growing },
});
