/*
 * Lays resources out as a row, a grid or a list and opens the one that is tapped. All three
 * layouts call openResource from useOpenResource, which either moves to another scene or sets
 * shown. While shown is set, ResourceModal lies over the shelf, and close clears it.
 */
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TileList } from '@/components/Common/TileList';
import { space } from '@/theme';
import { ResourceCard } from './ResourceCard';
import { ResourceModal } from './ResourceModal';
import type { ResourceItem } from './resources';
import { useOpenResource } from './useOpenResource';

interface Props {
  resources: readonly ResourceItem[];
  /** A row scrolls sideways; a list is for titles that want to be read. */
  as: 'row' | 'grid' | 'list';
}

/** Poems, posters, videos and all else there is to open: a tap opens each the way it wants to be opened. */
export const ResourceShelf = ({ resources, as }: Props) => {
  // Closing unmounts the modal and with it the quiz's answer, so the same statement can be judged
  // again.
  const { openResource, shown, close } = useOpenResource();
  // The position goes into the key because trackTime can repeat: the four volunteer posters all
  // carry poster_3_time.
  const tiles = (style: StyleProp<ViewStyle>) =>
    resources.map((resource, at) => (
      <ResourceCard
        key={`${at} ${resource.trackTime}`}
        resource={resource}
        onPress={() => openResource(resource)}
        style={style}
      />
    ));
  const shelf = () => {
    if (as === 'list') {
      return (
        <TileList
          tiles={resources.map((resource) => ({
            title: resource.bottomText,
            ...(resource.type === 'Myth or Fact' ? { icon: 'chevron-right' } : { picture: resource.icon }),
            onPress: () => openResource(resource),
          }))}
        />
      );
    }
    // Three tiles of 33.3% take 99.9% of the width, so the fourth wraps. The space between columns
    // is padding within the tile, as a column gap would push the third one down.
    if (as === 'grid') return <View style={styles.grid}>{tiles(styles.tile)}</View>;
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {tiles(styles.rowTile)}
      </ScrollView>
    );
  };
  return (
    <>
      {shelf()}
      {shown && <ResourceModal resource={shown} onClose={close} />}
    </>
  );
};

const styles = StyleSheet.create({
  row: { gap: space.m, paddingHorizontal: space.l },
  rowTile: { width: 84 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.l },
  tile: { width: '33.3%', paddingHorizontal: space.s },
});
