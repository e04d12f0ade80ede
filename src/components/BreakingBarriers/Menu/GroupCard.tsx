/*
 * Draws one barrier group as a tappable card: picture, name, a coloured band with the start word,
 * and a tick once the group is done. It holds no state; the menu decides what is done and what a
 * press does.
 */
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/components/Common/Gradient';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, Themes, radius, space, surface, text } from '@/theme';
import { BAND, DoneMark, groupPictures, labelOf, type Group } from './looks';

/**
 * The tick is only drawn, so isDone also goes into the spoken label through labelOf.
 */
export const GroupCard = ({ group, isDone, onPress }: { group: Group; isDone: boolean; onPress: () => void }) => {
  const name = Translation(group.name);
  return (
    <Tap aria-label={labelOf(name, isDone)} onPress={onPress} style={styles.card}>
      <Picture of={groupPictures[group.title]} screen="Menu" line={147} style={styles.picture} />
      <View style={styles.name}>
        <AppText style={[text.small, text.centred, { color: Colors.GREY_24 }]}>{name}</AppText>
      </View>
      <Gradient colors={BAND} style={styles.band}>
        {/* To a screen reader the card is a button anyway. */}
        <AppText aria-hidden style={[text.button, { color: Colors.WHITE }]}>
          {Translation('component_key_START').toUpperCase()}
        </AppText>
      </Gradient>
      {isDone && (
        <View style={styles.mark}>
          <DoneMark />
        </View>
      )}
    </Tap>
  );
};

/**
 * A basis of 40% puts two cards in a row, since a third would make 120%, and flexGrow widens them
 * to fill it. The name grows as well, which keeps the bands at the bottom when names differ in
 * length.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: '40%',
    borderRadius: radius.m,
    backgroundColor: Themes.BREAKING_BARRIERS.PALE_COLOR,
    overflow: 'hidden',
  },
  picture: { height: 72, marginTop: space.s },
  name: { flexGrow: 1, justifyContent: 'center', padding: space.s },
  band: { ...surface.centred, paddingVertical: space.s },
  mark: { position: 'absolute', top: space.s, right: space.s },
});
