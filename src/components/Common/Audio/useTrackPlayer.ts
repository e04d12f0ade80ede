import { useCallback, useEffect, useState } from 'react';
import { trackPlayer, type PlayerStatus, type Track } from '@/platform/audio';

const SILENT: PlayerStatus = { isPlaying: false, position: 0, duration: 0 };

/** One recording on a page: loaded when the page shows it, silent when the page is left. */
export const useTrackPlayer = ({ id, url, title, artist }: Track) => {
  const [ready, setReady] = useState(false);
  const [status, setStatus] = useState(SILENT);

  useEffect(() => {
    let left = false;
    setReady(false);
    setStatus(SILENT);
    const stopListening = trackPlayer.listen((now) => {
      if (trackPlayer.current()?.id === id) setStatus(now);
    });
    trackPlayer.load({ id, url, title, artist }).then(
      () => !left && setReady(true),
      () => {},
    );
    return () => {
      left = true;
      stopListening();
      if (trackPlayer.current()?.id === id) trackPlayer.stop();
    };
  }, [id, url, title, artist]);

  const toggle = useCallback(() => {
    if (trackPlayer.status().isPlaying) trackPlayer.pause();
    else trackPlayer.play();
  }, []);

  const seekTo = useCallback((share: number) => trackPlayer.seekTo(share * trackPlayer.status().duration), []);

  return { ready, ...status, toggle, seekTo };
};
