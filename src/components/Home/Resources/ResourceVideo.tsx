import { StyleSheet, View } from 'react-native';
import { CustomVideo } from '@/components/Common/CustomVideo';
import { space, surface } from '@/theme';

export const ResourceVideo = ({ videoID, title }: { videoID: string; title: string }) => (
  <View style={[surface.page, styles.page]}>
    <CustomVideo url={videoID} title={title} />
  </View>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center', padding: space.m } });
