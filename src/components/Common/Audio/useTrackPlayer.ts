import { use, useCallback, useEffect, useMemo, useState } from 'react';
import { trackPlayer, type PlayerStatus, type Track } from '@/platform/audio';
import { ShownContext } from '@/navigation/useScreenFrame';

const SILENT: PlayerStatus = { isPlaying: false, position: 0, duration: 0 };

/** One recording on a page: loaded while the page is in sight, silent when it is left or covered. */
export const useTrackPlayer = ({ id, url, title, artist }: Track) => {
  const shown = use(ShownContext);
  const track = useMemo(() => ({ id, url, title, artist }), [id, url, title, artist]);
  const [ready, setReady] = useState(false);
  const [status, setStatus] = useState(SILENT);

  useEffect(() => {
    let left = false;
    setReady(false);
    setStatus(SILENT);
    if (!shown) return undefined;
    const stopListening = trackPlayer.listen((now) => {
      const current = trackPlayer.current();
      if (!current || current.id === track.id) setStatus(now);
    });
    trackPlayer.load(track).then(
      () => !left && setReady(true),
      () => {},
    );
    return () => {
      left = true;
      stopListening();
      if (trackPlayer.current()?.id === track.id) trackPlayer.stop();
    };
  }, [track, shown]);

  const toggle = useCallback(async () => {
    if (trackPlayer.status().isPlaying) return trackPlayer.pause();
    // The bar stops the sound before it asks whether to leave, and the person may have stayed.
    if (trackPlayer.current()?.id !== track.id) await trackPlayer.load(track);
    trackPlayer.play();
  }, [track]);

  const seekTo = useCallback((share: number) => trackPlayer.seekTo(share * trackPlayer.status().duration), []);

  return { ready, ...status, toggle, seekTo };
};
