/*
 * Puts one video on a padded, scrolling page, handing CustomVideo both the video's name and its
 * title.
 */
import { StyleSheet } from 'react-native';
import { CustomVideo, type VideoName } from '@/components/Common/CustomVideo';
import { ScrollPage } from '@/components/Common/Screen';
import { space } from '@/theme';

export const ResourceVideo = ({ video, title }: { video: VideoName; title: string }) => (
  <ScrollPage contentContainerStyle={styles.page}>
    <CustomVideo video={video} title={title} />
  </ScrollPage>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center', padding: space.m } });
