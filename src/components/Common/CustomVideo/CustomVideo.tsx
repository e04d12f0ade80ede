import { use, useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { ShownContext, useScreenFrame } from '@/navigation/useScreenFrame';
import { Colors, space, text } from '@/theme';
import { AppText } from '../Text';
import { EmbeddedVideo } from './EmbeddedVideo';
import { OwnFilm } from './OwnFilm';
import { VideoUrls, type VideoName } from './videoUrls';

interface Props {
  video: VideoName;
  /** What a screen reader calls it. */
  title?: string;
  /** Of a film's controls. */
  color?: string;
  /** Told once, however often it is paused or played again. */
  onVideoStart?: () => void;
}

/** A video that starts by itself: the one on the video site that the settings name, or else the app's own film. */
export const CustomVideo = ({
  video,
  title = Translation('components_Common_CustomVideo_1'),
  color = Colors.CHETWODE_BLUE,
  onVideoStart,
}: Props) => {
  useScreenFrame({ source: 'src/components/Common/CustomVideo/CustomVideo' });
  const shown = use(ShownContext);
  const [removed, setRemoved] = useState<VideoName>();
  const started = useRef<VideoName>(undefined);
  const start = useCallback(() => {
    if (started.current === video) return;
    started.current = video;
    onVideoStart?.();
  }, [video, onVideoStart]);

  const id = VideoUrls[video].youtubeId;
  return (
    <View key={video} style={styles.box}>
      {removed === video && (
        <AppText role="alert" aria-live="assertive" style={[text.small, text.centred]}>
          {Translation('components_Common_CustomVideo_4')}
        </AppText>
      )}
      {id && removed !== video ? (
        // Left in place under another scene, it would go on talking.
        shown && <EmbeddedVideo id={id} title={title} onStart={start} onRemoved={() => setRemoved(video)} />
      ) : (
        <OwnFilm name={video} title={title} color={color} onStart={start} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ box: { alignSelf: 'stretch', gap: space.s } });
