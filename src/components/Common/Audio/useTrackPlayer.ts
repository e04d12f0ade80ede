import { use, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ShownContext } from '@/navigation/useScreenFrame';
import { SILENT, trackPlayer, type Track } from '@/platform/audio';

/** One recording on a page: loaded while the page is in sight, silent when it is left or covered. */
export const useTrackPlayer = ({ id, url, title, artist }: Track, startsItself = false) => {
  const shown = use(ShownContext);
  const track = useMemo(() => ({ id, url, title, artist }), [id, url, title, artist]);
  const [ready, setReady] = useState(false);
  const [status, setStatus] = useState(SILENT);
  /** The track that is to play as soon as it is loaded. Having played, it does not start again by itself. */
  const [wanted, setWanted] = useState<Track>();
  const [loadings, countLoading] = useState(0);
  const isInPlayer = () => trackPlayer.current() === track;

  useEffect(() => setWanted(startsItself ? track : undefined), [track, startsItself]);

  const begin = useEffectEvent(() => {
    setReady(true);
    if (wanted === track && isInPlayer()) trackPlayer.play();
    setWanted(undefined);
  });

  useEffect(() => {
    setReady(false);
    setStatus(SILENT);
    if (!shown) return undefined;
    const leaving = new AbortController();
    const stopListening = trackPlayer.listen((now) => {
      if (trackPlayer.current() === track) setStatus(now);
      // Out of the player it is silent, and as long as it was.
      else setStatus((before) => ({ ...before, isPlaying: false, position: 0 }));
    });
    trackPlayer.load(track, leaving.signal).then(
      () => leaving.signal.aborted || begin(),
      () => leaving.signal.aborted || setStatus({ ...SILENT, hasFailed: true }),
    );
    return () => {
      leaving.abort();
      stopListening();
      if (trackPlayer.current() === track) trackPlayer.stop();
    };
  }, [track, shown, loadings]);

  const loadAndPlay = () => {
    setWanted(track);
    countLoading(loadings + 1);
  };

  const toggle = () => {
    // The bar stops the sound before it asks whether to leave, and the person may have stayed.
    if (!isInPlayer()) loadAndPlay();
    else if (trackPlayer.status().isPlaying) trackPlayer.pause();
    else trackPlayer.play();
  };

  const seekTo = async (share: number) => {
    if (isInPlayer() && status.duration) await trackPlayer.seekTo(share * status.duration);
  };

  return { ready, ...status, toggle, seekTo, tryAgain: loadAndPlay };
};
