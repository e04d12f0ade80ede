import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ConnectivityCheck } from '@/platform/networkState';
import { OrientationLock } from '@/platform/orientation';
import { VideoFrame } from '@/platform/videoFrame';
import type { VideoReport } from '@/platform/videoFrame.types';
import { Colors } from '@/theme';
import { Unreachable } from './Unreachable';

interface Props {
  /** The video's id on the video site, not an address. */
  id: string;
  title: string;
  onStart: () => void;
  /** The site has the video no more, or won't show it here. */
  onRemoved: () => void;
}

/** So long without a word from the player means that it cannot be reached. */
const PATIENCE = 15_000;

/** One online video. It starts by itself, and the phone turns while it fills the screen. */
export const EmbeddedVideo = ({ id, title, onStart, onRemoved }: Props) => {
  const [state, setState] = useState<'waiting' | 'reached' | 'started' | 'unreachable'>('waiting');
  const [tries, setTries] = useState(1);

  useEffect(() => {
    if (state !== 'waiting') return undefined;
    const giveUp = () => setState('unreachable');
    const timer = setTimeout(giveUp, PATIENCE);
    void ConnectivityCheck.isNetworkAvailable().then((online) => online === false && giveUp());
    return () => clearTimeout(timer);
  }, [state, tries]);

  useEffect(() => OrientationLock.lockToPortrait, []);

  const report = useCallback(
    (heard: VideoReport) => {
      if (heard === 'ready') setState((now) => (now === 'started' ? now : 'reached'));
      if (heard === 'fullScreen') OrientationLock.lockToLandscape();
      if (heard === 'smallScreen') OrientationLock.lockToPortrait();
      if (heard === 'removed') onRemoved();
      if (heard !== 'playing' && heard !== 'buffering') return;
      setState('started');
      onStart();
    },
    [onStart, onRemoved],
  );

  if (state === 'unreachable') {
    const again = () => {
      setTries(tries + 1);
      setState('waiting');
    };
    return <Unreachable onRetry={again} />;
  }
  return (
    <View style={styles.box}>
      <VideoFrame key={tries} id={id} title={title} onReport={report} />
      {state !== 'started' && <ActivityIndicator size="large" color={Colors.MALIBU} style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 220, overflow: 'hidden', borderRadius: 14, backgroundColor: Colors.BLUE_BLACK },
  spinner: { position: 'absolute', top: 90, alignSelf: 'center', pointerEvents: 'none' },
});
