import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { groupName } from '@/platform/groupName';
import { Colors, radius, space, surface, text } from '@/theme';
import { PALE, negativeThoughtsModule } from './NegativeThoughts';

/** A thought, or a trap with its picture and what it means. */
export interface Tile {
  key: string;
  text: string;
  means?: string;
  picture?: Drawing;
}

const marks = {
  right: { icon: 'check', look: { borderColor: negativeThoughtsModule.color, backgroundColor: PALE } },
  wrong: { icon: 'close', look: { borderColor: Colors.SALMON } },
} as const;

const Face = ({ tile: { text: name, means, picture } }: { tile: Tile }) => (
  <>
    {picture && <Picture of={picture} screen="Tiles" style={styles.picture} />}
    <View style={surface.fill}>
      <AppText style={means ? text.bold : undefined}>{name}</AppText>
      {means && <AppText style={text.small}>{means}</AppText>}
    </View>
  </>
);

/** A tile that was chosen earlier, only to be read. */
export const ChosenTile = ({ tile }: { tile: Tile }) => (
  <View style={[styles.tile, marks.right.look]}>
    <Face tile={tile} />
  </View>
);

interface Props {
  tiles: readonly Tile[];
  label: string;
  picked?: string;
  /** Shown as soon as something is picked. Without one, every pick is right. */
  right?: string;
  onPick: (key: string) => void;
}

/** One of some tiles. A pick can be changed, but not taken back. */
export const Tiles = ({ tiles, label, picked, right = picked, onPick }: Props) => (
  <View role="radiogroup" aria-label={groupName(label)} style={styles.list}>
    {tiles.map((tile) => {
      const isPicked = tile.key === picked;
      const mark = picked && tile.key === right ? marks.right : isPicked ? marks.wrong : undefined;
      return (
        <Tap
          key={tile.key}
          role="radio"
          aria-checked={isPicked}
          aria-label={tile.means ? `${tile.text}. ${tile.means}` : tile.text}
          onPress={() => onPick(tile.key)}
          style={[styles.tile, mark?.look]}
        >
          <Face tile={tile} />
          <View style={styles.mark}>{mark && <Icon name={mark.icon} size={20} color={Colors.GREY_24} />}</View>
        </Tap>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: space.s },
  tile: {
    ...surface.row,
    gap: space.s,
    borderWidth: 2,
    borderColor: Colors.WHISPER,
    borderRadius: radius.m,
    padding: space.s,
  },
  picture: { width: 44, height: 44 },
  // Its room is always kept, so that no tile moves under the finger.
  mark: { width: 20 },
});
