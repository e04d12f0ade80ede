import { StyleSheet } from 'react-native';
import { text } from '@/theme';
import { AppText, linkStyle, type LinkLook } from '../Text';
import { Tap } from './Tap';

interface Props extends LinkLook {
  text: string;
  onPress: () => void;
  /** Small and at the right edge, for what is offered beside the page's own way on. */
  aside?: boolean;
}

/** Underlined words on a line of their own, large enough for a finger. */
export const LinkButton = ({ text: words, onPress, aside, ...look }: Props) => (
  <Tap role="link" aria-label={words} onPress={onPress} style={aside && styles.aside}>
    <AppText style={[aside && text.small, linkStyle(look)]}>{words}</AppText>
  </Tap>
);

const styles = StyleSheet.create({ aside: { alignSelf: 'flex-end' } });
