/*
 * Draws a column of tappable rows from a list of tiles, keeping no state: a tap goes straight to
 * the tile's own `onPress`. A tile's colour is its background and also the ground that `inkOn`
 * gets for the title, the description and the icon.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/assets/images/icons/Icon';
import { Colors, inkOn, radius, space, text } from '@/theme';
import { Picture, type Drawing } from './Picture';
import { Tap } from './Tap';
import { AppText } from './Text';

export interface Tile {
  /**
   * May occur twice in a list, since the key has the position in front: "0 Help" and "1 Help".
   */
  title: string;
  /**
   * An empty one counts as none: the label is then the title alone, and no second text is drawn.
   */
  description?: string;
  color?: string;
  /** What stands at the tile's end: a drawing, or a sign that tells where it leads. */
  picture?: Drawing;
  /**
   * Doesn't replace `picture`: with both set, the icon comes after the drawing.
   */
  icon?: IconName;
  /** Links lead out of the app. */
  role?: 'button' | 'link';
  onPress: () => void;
}

/** Ways on, one below the other. */
export const TileList = ({ tiles }: { tiles: readonly Tile[] }) => (
  <View style={styles.list}>
    {tiles.map(({ title, description, color = Colors.WHITE_SMOKE, picture, icon, role = 'button', onPress }, at) => (
      <Tap
        key={`${at} ${title}`}
        role={role}
        aria-label={description ? `${title}. ${description}` : title}
        onPress={onPress}
        style={[styles.tile, { backgroundColor: color }]}
      >
        <View style={styles.words}>
          <AppText style={[text.subheading, { color: inkOn(color, Colors.GREY_24) }]}>{title}</AppText>
          {description ? (
            <AppText style={[text.small, { color: inkOn(color, Colors.DARK_GREY) }]}>{description}</AppText>
          ) : null}
        </View>
        {picture && <Picture of={picture} line={at} style={styles.picture} />}
        {icon && <Icon name={icon} size={20} color={inkOn(color, Colors.GREY)} />}
      </Tap>
    ))}
  </View>
);

/**
 * `words` takes the width left over, which pushes picture and icon to the end.
 */
const styles = StyleSheet.create({
  list: { gap: space.m },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 64,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s + 4,
  },
  words: { flex: 1, gap: space.xs },
  picture: { width: 56, height: 56 },
});
