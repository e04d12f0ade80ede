/*
 * Shows what the app is, a list of videos, the disclaimer and a closing line with platform,
 * version and release date. The texts come from the about module, and the version and date from
 * config. Each video tile leads either out of the app or to the player scene inside it.
 */
import { StyleSheet, View } from 'react-native';
import { VideoIcon } from '@/assets/images/Home/VideoIcon';
import { openOutside } from '@/components/Common/openOutside';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText, Heading } from '@/components/Common/Text';
import { TextBlocks } from '@/components/Common/TextBlocks';
import { TileList } from '@/components/Common/TileList';
import { config } from '@/config';
import { languageShown } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { platformName } from '@/platform/device';
import { space, surface, text } from '@/theme';
import { aboutTheAppData, disclaimerText, disclaimerTitle, videoLinksData, videoLinksTitle } from './about';

const day = { day: 'numeric', month: 'long', year: 'numeric' } as const;
/**
 * Worked out once, at module load, in the language shown at that moment; a later change of
 * language shows here only after the module is loaded anew.
 */
const released = new Date(config.releaseDate).toLocaleDateString(languageShown(), day);
/**
 * Only these two platform names have a label; another one would print as undefined in the last
 * line.
 */
const platformLabel = { android: 'Android', ios: 'iOS' }[platformName];

/**
 * A video with a url opens outside, and one without is pushed to the player with its title and
 * video. Renaming its text to title keeps the theme's text from being shadowed there.
 */
export const AboutTheApp = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    <TextBlocks blocks={aboutTheAppData} />
    <View style={styles.videos}>
      <View style={styles.row}>
        <Picture of={VideoIcon} screen="AboutTheApp" line={44} style={styles.icon} />
        <Heading style={surface.fill}>{videoLinksTitle}</Heading>
      </View>
      <TileList
        tiles={videoLinksData.map(({ video, url, text: title }) =>
          url
            ? { title, icon: 'external-link', role: 'link', onPress: () => void openOutside(url) }
            : { title, icon: 'play', onPress: () => router.push(Scenes.RESOURCES_VIDEOS_YOUTUBE, { title, video }) },
        )}
      />
    </View>
    <TextBlocks blocks={[{ title: disclaimerTitle, body: disclaimerText }]} />
    <AppText style={[text.small, text.centred]}>{`${platformLabel} v${config.appVersion} - ${released}`}</AppText>
  </ScrollPage>
);

const styles = StyleSheet.create({
  page: { padding: space.l, gap: space.xl },
  videos: { gap: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  icon: { width: 44, height: 44 },
});
