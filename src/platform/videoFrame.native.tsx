/*
 * Shows the player's page in a web view and passes on the reports that carry this video's id. An
 * id that `videoPage` refuses gives an empty page.
 */
import { WebView } from 'react-native-webview';
import { config } from '@/config';
import type { VideoFrameProps } from './videoFrame.types';
import { readReport, videoPage } from './videoPage';

export const VideoFrame = ({ id, title, onReport }: VideoFrameProps) => (
  <WebView
    accessibilityLabel={title}
    source={{ html: videoPage(id) ?? '', baseUrl: config.webSite }}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    mediaPlaybackRequiresUserAction={false}
    onMessage={({ nativeEvent }) => {
      const report = readReport(nativeEvent.data, id);
      if (report) onReport(report);
    }}
  />
);
