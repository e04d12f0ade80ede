import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Colors, inkOn, radius, relativeHeight, space, surface, text } from '@/theme';
import type { Drawing } from '../Picture';
import { Tap } from '../Tap';
import { AppText } from '../Text';
import { Ring } from './Ring';

interface Props {
  picture: Drawing;
  title: string;
  /** How things stand, in a few words: "Completed", "Locked". */
  status?: string;
  /** Per cent. */
  progress: number;
  color: string;
  trackColor?: string;
  /** Pale and with a lock; a tap still goes to `onPress`, which can say why. */
  locked?: boolean;
  /** A row as wide as the page, with its words beside the ring, in place of an upright card. */
  wide?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A level, barrier or record: its picture in a ring that shows how far it has come, and its name. */
export const RingCard = ({
  picture,
  title,
  status,
  progress,
  color,
  trackColor,
  locked,
  wide,
  onPress,
  style,
}: Props) => (
  <Tap
    aria-label={status ? `${title}, ${status}` : title}
    onPress={onPress}
    style={[surface.card, wide ? styles.wide : styles.upright, locked && styles.locked, style]}
  >
    <View>
      <Ring
        picture={picture}
        progress={locked ? 0 : progress}
        color={color}
        trackColor={locked ? undefined : trackColor}
        size={wide ? WIDE_RING : UPRIGHT_RING}
        faded={locked}
      />
      {locked && (
        <View style={styles.lock}>
          <Icon name="lock" size={16} color={Colors.DARK_GREY} />
        </View>
      )}
    </View>
    <View style={wide ? styles.words : styles.wordsBelow}>
      <AppText style={[wide ? text.subheading : [text.small, styles.name], !wide && text.centred]}>{title}</AppText>
      {status ? (
        <AppText style={[text.small, !wide && text.centred, !locked && { color: inkOn(Colors.WHITE, color) }]}>
          {status}
        </AppText>
      ) : null}
    </View>
    {wide && !locked && <Icon name="chevron-right" size={22} color={Colors.GREY} />}
  </Tap>
);

const UPRIGHT_RING = Math.min(Math.max(relativeHeight(10), 64), 84);
const WIDE_RING = UPRIGHT_RING + 16;

const styles = StyleSheet.create({
  upright: { width: 140, alignItems: 'center', justifyContent: 'flex-start', gap: space.s, padding: space.s + 4 },
  wide: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', gap: space.s + 4 },
  locked: { backgroundColor: Colors.WHITE_SMOKE, shadowOpacity: 0, elevation: 0 },
  lock: {
    position: 'absolute',
    right: -2,
    bottom: -2,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: Colors.WHITE,
  },
  words: { flex: 1, gap: space.xs },
  wordsBelow: { alignSelf: 'stretch', gap: space.xs },
  name: { color: Colors.GREY_24 },
});
