import { WebView } from 'react-native-webview';
import type { DocumentFrameProps } from './documentFrame.types';

/** A web page that may run its scripts. Without `onMessage` it has no way to speak to the app. */
export const PageFrame = ({ address, title, onReport }: DocumentFrameProps) => {
  const fail = () => onReport('unreachable');
  return (
    <WebView
      accessibilityLabel={title}
      source={{ uri: address }}
      scalesPageToFit
      bounces={false}
      overScrollMode="never"
      automaticallyAdjustContentInsets={false}
      setBuiltInZoomControls={false}
      // The cells of a grid cannot grow with the phone's letters.
      textZoom={100}
      onLoad={() => onReport('shown')}
      onError={fail}
      onHttpError={fail}
      onRenderProcessGone={fail}
      onContentProcessDidTerminate={fail}
    />
  );
};
