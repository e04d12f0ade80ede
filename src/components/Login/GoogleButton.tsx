/*
 * Draws the sign-in button: the four-coloured Google mark on a white tile, with a translated label
 * beside it. It keeps no state of its own. The parent passes `onPress` and `busy`, and while
 * `busy` is true the button is disabled, marked as busy for screen readers and drawn at half
 * strength.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, text } from '@/theme';

const GROUND = '#1A66D6';

/** Looks as Google asks of a button that opens its sign-in. */
export const GoogleButton = ({ onPress, busy }: { onPress: () => void; busy: boolean }) => (
  <Tap
    aria-label={Translation('components_Login_Login_10')}
    aria-busy={busy || undefined}
    disabled={busy}
    onPress={onPress}
    style={[styles.button, busy && styles.busy]}
  >
    <View style={styles.mark}>
      <Svg width={22} height={22} viewBox="0 0 48 48">
        <Path
          fill="#EA4335"
          d="M24 9.5c3.5 0 6.6 1.2 9.1 3.6l6.8-6.8C35.8 2.4 30.3 0 24 0 14.6 0 6.5 5.4 2.6 13.2l7.9 6.2C12.4 13.7 17.7 9.5 24 9.5z"
        />
        <Path
          fill="#4285F4"
          d="M47 24.6c0-1.6-.2-3.1-.4-4.6H24v9h12.9c-.6 3-2.3 5.5-4.8 7.2l7.7 6C44.4 38 47 32 47 24.6z"
        />
        <Path
          fill="#FBBC05"
          d="M10.5 28.6c-.5-1.4-.8-3-.8-4.6s.3-3.2.8-4.6l-7.9-6.2C.9 16.5 0 20.1 0 24s.9 7.5 2.6 10.8l7.9-6.2z"
        />
        <Path
          fill="#34A853"
          d="M24 48c6.5 0 11.9-2.1 15.9-5.8l-7.7-6c-2.2 1.4-4.9 2.3-8.2 2.3-6.3 0-11.6-4.2-13.5-9.9l-7.9 6.2C6.5 42.6 14.6 48 24 48z"
        />
      </Svg>
    </View>
    <AppText style={[text.button, styles.words]}>{Translation('components_Login_Login_10')}</AppText>
  </Tap>
);

/**
 * The sizes depend on each other: the mark's 44 with a padding of 3 above and below gives 50, the
 * least height of the button, so an even rim of 3 surrounds the mark. As 50 is a minimum, larger
 * text can make the button grow. `flexShrink` lets a long translation wrap instead of running past
 * the edge.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: GROUND,
    borderRadius: 6,
    padding: 3,
    minHeight: 50,
  },
  busy: { opacity: 0.5 },
  mark: {
    backgroundColor: Colors.WHITE,
    borderRadius: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { color: Colors.WHITE, paddingHorizontal: 16, flexShrink: 1 },
});
