import { Platform, Text, type TextProps } from 'react-native';
import { text } from '@/theme';
import { LiveText } from './LiveText';

/** A phone cuts off what stands out of a text's box, such as the signs below Kannada letters. */
const uncut = Platform.OS !== 'web' && ({ overflow: 'visible' } as const);

/**
 * The only text view of the app. Layouts are drawn for the sizes of the theme, which already follow the
 * window and the script, so the system's own font scale is left out.
 */
export const AppText = ({ style, ...rest }: TextProps) => {
  const Words = rest['aria-live'] ? LiveText : Text;
  // VoiceOver would stop at a text without words, which only holds a place.
  const accessible = rest.children || rest.children === 0 ? undefined : false;
  return <Words allowFontScaling={false} accessible={accessible} {...rest} style={[uncut, text.body, style]} />;
};

export const Heading = ({ style, ...rest }: TextProps) => (
  <AppText role="heading" {...rest} style={[text.heading, style]} />
);

/** A part of a text that looks like the text around it, but for what `style` says. */
export const Inline = (props: TextProps) => <Text allowFontScaling={false} {...props} />;
