/*
 * Draws one coloured card with a feature's name, the name of the level on offer and a picture. It
 * keeps no state and looks nothing up but the word for locked, so the caller supplies names,
 * colour and lock.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, text } from '@/theme';

interface Props {
  /** The feature, and what of it the card offers. */
  componentName: string;
  componentLevelName: string;
  picture: Drawing;
  themeColor: string;
  /**
   * Changes only the look and the spoken label. The card can still be pressed, so onPress has to
   * deal with the lock.
   */
  locked?: boolean;
  onPress: () => void;
}

export const ExplorationCard = ({ componentName, componentLevelName, picture, themeColor, locked, onPress }: Props) => {
  const ink = inkOn(themeColor, Colors.GREY_24);
  // The level is spoken first, then the feature, then the lock. An open card has a falsy third
  // part, which filter(Boolean) drops, so no stray comma is left at the end.
  const parts = [componentLevelName, componentName, locked && Translation('component_key_LOCKED')];
  return (
    <Tap
      aria-label={parts.filter(Boolean).join(', ')}
      onPress={onPress}
      style={[styles.card, { backgroundColor: themeColor }]}
    >
      <View style={styles.top}>
        <AppText style={[text.small, styles.feature, { color: ink }]}>{componentName}</AppText>
        {locked && <Icon name="lock" size={16} color={ink} />}
      </View>
      <AppText style={[text.subheading, styles.name, { color: ink }]}>{componentLevelName}</AppText>
      <Picture of={picture} screen="ExploreCard" line={299} style={[styles.picture, locked && styles.faded]} />
    </Tap>
  );
};

/**
 * The name takes the spare height, which keeps the picture at the foot of the card. Only the
 * picture fades when locked; the texts stay at full strength.
 */
const styles = StyleSheet.create({
  card: { width: 156, justifyContent: 'flex-start', gap: space.xs, borderRadius: radius.l, padding: space.m },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: space.xs },
  feature: { flex: 1 },
  name: { flexGrow: 1 },
  picture: { height: 88, marginTop: space.s },
  faded: { opacity: 0.5 },
});
