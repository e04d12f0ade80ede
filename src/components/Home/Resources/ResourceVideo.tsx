import { StyleSheet, View } from 'react-native';
import { CustomVideo } from '@/components/Common/CustomVideo';
import { Heading } from '@/components/Common/Text';
import { space, surface, text } from '@/theme';

export const ResourceVideo = ({ videoID, title }: { videoID: string; title: string }) => (
  <View style={[surface.page, styles.page]}>
    <CustomVideo url={videoID} title={title} />
    <Heading style={text.centred}>{title}</Heading>
  </View>
);

const styles = StyleSheet.create({ page: { justifyContent: 'center', padding: space.m, gap: space.m } });
