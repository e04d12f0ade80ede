/*
 * Draws a scrolling page of three titled text sections, followed by one link tile that leaves the
 * app for the account deletion part of the web site.
 */
import { StyleSheet } from 'react-native';
import { openOutside } from '@/components/Common/openOutside';
import { ScrollPage } from '@/components/Common/Screen';
import { TextBlocks } from '@/components/Common/TextBlocks';
import { TileList } from '@/components/Common/TileList';
import { config } from '@/config';
import { LocaleLookup } from '@/locales';
import { space } from '@/theme';

/**
 * The lookups run once, when the module loads, not at each render. A body's key is its title's
 * plus three: data_2 goes with data_5.
 */
const sections = [
  { title: LocaleLookup('components_EULA_data_2'), body: LocaleLookup('components_EULA_data_5') },
  { title: LocaleLookup('components_EULA_data_3'), body: LocaleLookup('components_EULA_data_6') },
  { title: LocaleLookup('components_EULA_data_4'), body: LocaleLookup('components_EULA_data_7') },
];

/** How the app handles what people entrust to it, and the way to have it deleted. */
export const EULA = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    <TextBlocks blocks={sections} />
    <TileList
      tiles={[
        {
          title: LocaleLookup('components_EULA_data_1'),
          icon: 'external-link',
          role: 'link',
          // The fragment is glued on as it stands, so config.webSite must not carry one of its
          // own.
          onPress: () => void openOutside(`${config.webSite}#deleteAccount`),
        },
      ]}
    />
  </ScrollPage>
);

const styles = StyleSheet.create({ page: { padding: space.l, gap: space.xl } });
