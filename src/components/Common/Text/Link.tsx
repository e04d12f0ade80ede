import type { TextProps } from 'react-native';
import { Colors, inkOn } from '@/theme';
import { Inline } from './AppText';

export interface LinkLook {
  color?: string;
  ground?: string;
}

export const linkStyle = ({ color = Colors.BB_VIOLET, ground = Colors.WHITE }: LinkLook) =>
  ({ color: inkOn(ground, color), textDecorationLine: 'underline' }) as const;

/** Words inside a text that do something when they are tapped. On a line of their own they are a `LinkButton`. */
export const Link = ({ color, ground, style, ...words }: TextProps & LinkLook & { onPress: () => void }) => (
  <Inline role="link" {...words} style={[style, linkStyle({ color, ground })]} />
);
