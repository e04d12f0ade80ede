import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { takeKey } from '@/platform/typing';
import { Colors, TOUCH, inkOn, radius, space, text } from '@/theme';
import { useInSight } from './useInSight';

interface Props extends Omit<TextInputProps, 'onChange' | 'onChangeText' | 'value'> {
  /** What the field is for, as a screen reader says it. */
  label: string;
  value: string;
  onChange: (typed: string) => void;
  accent?: string;
}

/** The only text field of the app. A text never begins with white space, so blanks alone stay nothing. */
export const AppTextInput = ({ label, value, onChange, accent = Colors.GREY, style, ...rest }: Props) => {
  const [focused, setFocused] = useState(false);
  const inSight = useInSight(focused);
  return (
    <TextInput
      {...inSight}
      allowFontScaling={false}
      aria-label={label}
      placeholderTextColor={Colors.GREY}
      {...rest}
      value={value}
      onChangeText={(typed) => takeKey(() => onChange(typed.trimStart()))}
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
