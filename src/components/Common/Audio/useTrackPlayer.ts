import { use, useEffect, useEffectEvent, useMemo, useRef, useState, type RefObject } from 'react';
import { AppState } from 'react-native';
import { ShownContext } from '@/navigation/useScreenFrame';
import { SILENT, trackPlayer, type Track } from '@/platform/audio';

/** Where a recording stands. Whoever shows its player on a sheet keeps it, as a sheet goes while its page is covered. */
export type Place = RefObject<{
  /** Seconds. */
  position: number;
  /** It plays as soon as it is loaded. */
  plays: boolean;
}>;

/** One recording on a page: loaded while the page is in sight, silent when it is left or covered. */
export const useTrackPlayer = ({ id, url, title, artist }: Track, kept?: Place, renew?: () => void) => {
  const shown = use(ShownContext);
  const track = useMemo(() => ({ id, url, title, artist }), [id, url, title, artist]);
  const own = useRef({ position: 0, plays: false });
  const place = kept ?? own;
  const [ready, setReady] = useState(false);
  const [status, setStatus] = useState(SILENT);
  const [loadings, countLoading] = useState(0);
  const isInPlayer = () => trackPlayer.current() === track;

  const begin = useEffectEvent(async () => {
    if (isInPlayer() && place.current.position > 0) await trackPlayer.seekTo(place.current.position);
    // Another recording may have taken its place while it was loading: a press on Play takes it back.
    setReady(true);
    if (place.current.plays && isInPlayer()) trackPlayer.play();
    place.current.plays = false;
  });

  const hear = useEffectEvent((now: typeof status) => {
    // Out of the player it is silent, and as long as it was.
    if (!isInPlayer()) return setStatus((before) => ({ ...before, isPlaying: false }));
    setStatus(now);
    if (ready && !now.hasFailed) place.current.position = now.position;
  });

  useEffect(() => {
    setReady(false);
    setStatus(SILENT);
    if (!shown) return undefined;
    const leaving = new AbortController();
    const stopListening = trackPlayer.listen((now) => hear(now));
    trackPlayer
      .load(track, leaving.signal)
      .then(() => (leaving.signal.aborted ? undefined : begin()))
      .catch(() => leaving.signal.aborted || setStatus({ ...SILENT, hasFailed: true }));
    return () => {
      leaving.abort();
      stopListening();
      if (trackPlayer.current() === track) trackPlayer.stop();
    };
  }, [track, shown, loadings]);

  // What sounds plays on behind a dark screen. What still waits for its sound would begin aloud in a pocket.
  const putAway = useEffectEvent((state: string) => {
    if (state !== 'background' || trackPlayer.isSounding()) return;
    place.current.plays = false;
    if (isInPlayer()) trackPlayer.pause();
  });
  useEffect(() => {
    const watching = AppState.addEventListener('change', (state) => putAway(state));
    return () => watching.remove();
  }, []);

  const loadAndPlay = () => {
    place.current.plays = true;
    countLoading(loadings + 1);
  };

  const tryAgain = () => {
    if (status.isRefused && isInPlayer()) return trackPlayer.play();
    if (!renew) return loadAndPlay();
    place.current.plays = true;
    renew();
  };

  const toggle = () => {
    // Another recording on the page, or the microphone, may have taken its place.
    if (!isInPlayer()) loadAndPlay();
    else if (status.isPlaying) trackPlayer.pause();
    else trackPlayer.play();
  };

  const seekTo = async (share: number) => {
    if (isInPlayer() && status.duration) await trackPlayer.seekTo(share * status.duration);
  };

  return { ready, ...status, toggle, seekTo, tryAgain };
};
