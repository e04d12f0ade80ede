/*
 * Builds the resources page and four folder pages from one layout, Shelves, which sets sections
 * under each other. The main page has two headed sections; a folder page has a single one without
 * a heading, and its volunteers input chooses the list on each render. The lists themselves are
 * bound once, when folder runs at load.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollPage } from '@/components/Common/Screen';
import { Heading } from '@/components/Common/Text';
import { Translation, type LocaleKey } from '@/locales';
import { space } from '@/theme';
import {
  generalResourcesPoem,
  mythvsFactData,
  poemsData,
  postersData,
  videosData,
  volunteerVideosData,
  volunteersPostersData,
} from '../Resources/folders';
import { VolunteersData, resourcesData, type ResourceItem, type ShelfInputs } from '../Resources/resources';
import { ResourceShelf } from '../Resources/ResourceShelf';

interface Section {
  /**
   * Left out on folder pages, where Shelves then draws no heading.
   */
  heading?: LocaleKey;
  resources: readonly ResourceItem[];
  columns: number;
}

/**
 * A section without a heading takes the key 'all', so a page can hold one such section at most, or
 * the keys would clash.
 */
const Shelves = ({ sections }: { sections: readonly Section[] }) => (
  <ScrollPage contentContainerStyle={styles.page}>
    {sections.map(({ heading, resources, columns }) => (
      <View key={heading ?? 'all'} style={styles.section}>
        {heading && <Heading style={styles.heading}>{Translation(heading)}</Heading>}
        <ResourceShelf resources={resources} columns={columns} />
      </View>
    ))}
  </ScrollPage>
);

const everything: readonly Section[] = [
  { heading: 'components_Home_ResourcesPage_ResourcesPage_2', resources: resourcesData, columns: 3 },
  { heading: 'components_Home_ResourcesPage_ResourcesPage_1', resources: VolunteersData, columns: 3 },
];

export const ResourcesPage = () => <Shelves sections={everything} />;

/** A folder holds the app's own pieces, or those that volunteers made to be passed on. */
const folder = (general: readonly ResourceItem[], byVolunteers = general, columns = 4) => {
  // Created outside any render, so the component keeps its identity and React doesn't remount the
  // page.
  const Folder = ({ volunteers }: ShelfInputs) => (
    <Shelves sections={[{ resources: volunteers ? byVolunteers : general, columns }]} />
  );
  return Folder;
};

export const PoemsResourcesPage = folder(generalResourcesPoem, poemsData);
export const PostersResourcesPage = folder(postersData, volunteersPostersData);
export const VideosResourcesPage = folder(videosData, volunteerVideosData);
/**
 * The same list stands twice because the arguments are positional and a third one follows; either
 * value of volunteers shows it.
 */
export const MythvsFactResourcesPage = folder(mythvsFactData, mythvsFactData, 1);

const styles = StyleSheet.create({
  page: { padding: space.m, paddingTop: space.l, gap: space.xl },
  section: { gap: space.m },
  heading: { paddingHorizontal: space.s },
});
