/*
 * Shows the player's page in an iframe and listens on the window, to which that page posts its
 * reports. Messages from elsewhere can arrive there too, so `readReport` drops what does not carry
 * this id.
 */
import { useEffect } from 'react';
import type { VideoFrameProps } from './videoFrame.types';
import { readReport, videoPage } from './videoPage';

export const VideoFrame = ({ id, title, onReport }: VideoFrameProps) => {
  useEffect(() => {
    const read = ({ data }: MessageEvent) => {
      const report = readReport(data, id);
      if (report) onReport(report);
    };
    window.addEventListener('message', read);
    return () => window.removeEventListener('message', read);
  }, [id, onReport]);
  return (
    <iframe
      title={title}
      srcDoc={videoPage(id)}
      allow="autoplay; encrypted-media; fullscreen"
      allowFullScreen
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
};
