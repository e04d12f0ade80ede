import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { space, surface, text } from '@/theme';
import { Announced } from './Announced';
import { TextButton } from './Tap';
import { AppText } from './Text';

interface Props {
  says: string;
  button: string;
  onPress: () => void;
  /** Without one it takes all the room there is. */
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what could not be shown, with the one thing that can be done about it. */
export const Mishap = ({ says, button, onPress, style = surface.fill }: Props) => (
  <Announced role="alert" says={says} style={[styles.box, style]}>
    <AppText style={text.centred}>{says}</AppText>
    <TextButton text={button} onPress={onPress} />
  </Announced>
);

const styles = StyleSheet.create({ box: { ...surface.centred, padding: space.l, gap: space.m } });
