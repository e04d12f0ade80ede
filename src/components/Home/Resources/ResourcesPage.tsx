/*
 * Builds the resources page and four folder pages, all on ResourceShelf. ResourcesPage shows two
 * headed grids, resourcesData and VolunteersData. The folder pages come from one factory, which
 * binds a lead text and two lists at load; on each render the volunteers input picks between the
 * lists.
 */
import { StyleSheet, View } from 'react-native';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation, type LocaleKey } from '@/locales';
import { space, text } from '@/theme';
import {
  generalResourcesPoem,
  mythvsFactData,
  poemsData,
  postersData,
  videosData,
  volunteerVideosData,
  volunteersPostersData,
} from './folders';
import { VolunteersData, resourcesData, type ResourceItem, type ShelfInputs } from './resources';
import { ResourceShelf } from './ResourceShelf';

const sections = [
  { heading: 'components_Home_ResourcesPage_ResourcesPage_2', resources: resourcesData },
  { heading: 'components_Home_ResourcesPage_ResourcesPage_1', resources: VolunteersData },
] as const;

export const ResourcesPage = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    {sections.map(({ heading, resources }) => (
      <View key={heading} style={styles.section}>
        <Heading style={styles.heading}>{Translation(heading)}</Heading>
        <ResourceShelf as="grid" resources={resources} />
      </View>
    ))}
  </ScrollPage>
);

/** A folder holds the app's own pieces, or those that volunteers made to be passed on. */
const folder = (lead: LocaleKey, general: readonly ResourceItem[], byVolunteers = general) => {
  // Made once per call of folder, at load. Calling folder during a render would yield a new
  // component type each time, and React would remount the page and lose its state.
  const Folder = ({ volunteers }: ShelfInputs) => (
    <ScrollPage contentContainerStyle={styles.folder}>
      <AppText style={text.centred}>{Translation(lead)}</AppText>
      <ResourceShelf as="list" resources={volunteers ? byVolunteers : general} />
    </ScrollPage>
  );
  return Folder;
};

/**
 * The plainly named poemsData is the volunteers' list here; without the volunteers input the page
 * shows generalResourcesPoem.
 */
export const PoemsResourcesPage = folder('components_Home_ResourcesPage_poems', generalResourcesPoem, poemsData);
export const PostersResourcesPage = folder('components_Home_ResourcesPage_posters', postersData, volunteersPostersData);
export const VideosResourcesPage = folder('components_Home_ResourcesPage_videos', videosData, volunteerVideosData);
/**
 * Without a third argument byVolunteers falls back to general, so the volunteers input changes
 * nothing on this page.
 */
export const MythvsFactResourcesPage = folder('components_Home_ResourcesPage_myths', mythvsFactData);

const styles = StyleSheet.create({
  page: { padding: space.m, paddingTop: space.l, gap: space.xl },
  section: { gap: space.m },
  heading: { paddingHorizontal: space.s },
  folder: { padding: space.l, gap: space.l },
});
