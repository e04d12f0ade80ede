import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TileList } from '@/components/Common/TileList';
import { WINDOW_DIMENSIONS, space } from '@/theme';
import { ResourceCard } from './ResourceCard';
import { ResourceModal } from './ResourceModal';
import type { ResourceItem } from './resources';
import { useOpenResource } from './useOpenResource';

interface Props {
  resources: readonly ResourceItem[];
  /** Without columns the tiles stand in one row that scrolls sideways; one column is a list to read. */
  columns?: number;
}

/** Narrower tiles break the words under them. */
const NARROWEST = 76;
const inside = Math.min(WINDOW_DIMENSIONS.WIDTH, 520) - 2 * space.m;

/** Poems, posters, videos and all else there is to open: a tap opens each the way it wants to be opened. */
export const ResourceShelf = ({ resources, columns }: Props) => {
  const { openResource, shown, close } = useOpenResource();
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
    if (columns === 1) {
      return (
        <TileList
          tiles={resources.map((resource) => ({
            title: resource.bottomText,
            icon: 'chevron-right',
            onPress: () => openResource(resource),
          }))}
        />
      );
    }
    if (columns) {
      const width = `${100 / Math.min(columns, Math.floor(inside / NARROWEST))}%` as const;
      return <View style={styles.grid}>{tiles([styles.tile, { width }])}</View>;
    }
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
  tile: { paddingHorizontal: space.s },
});
