import { StyleSheet, View } from 'react-native';
import { Colors, inkOn, radius, relativeHeight, space, text } from '@/theme';
import { Tap } from '../Tap';
import { AppText } from '../Text';

interface Props {
  isVisible: boolean;
  message: string;
  button?: { text: string; color: string };
  dismissFunction: (shown: false) => void;
}

/** A short confirmation near the bottom of the screen. The screen under it decides how long it stays. */
export const Toast = ({ isVisible, message, button, dismissFunction }: Props) => {
  if (!isVisible) return null;
  return (
    <View role="status" aria-live="polite" style={styles.bar}>
      <AppText style={[styles.message, !button && text.centred]}>{message}</AppText>
      {button && (
        <Tap aria-label={button.text} onPress={() => dismissFunction(false)} style={styles.button}>
          <AppText style={{ color: inkOn(Colors.GREY_24, button.color), letterSpacing: 1.2 }}>{button.text}</AppText>
        </Tap>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: relativeHeight(20),
    alignSelf: 'center',
    width: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.GREY_24,
    borderRadius: radius.l,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  message: { flex: 2, color: Colors.WHITE },
  button: { flex: 1, alignItems: 'flex-end' },
});
