import { useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type DimensionValue } from 'react-native';
import { Translation } from '@/locales';
import { ConnectivityCheck } from '@/platform/networkState';
import { OrientationLock } from '@/platform/orientation';
import { VideoFrame } from '@/platform/videoFrame';
import type { VideoReport } from '@/platform/videoFrame.types';
import { Colors, space, surface, text } from '@/theme';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { TextButton } from '../Tap';
import { AppText } from '../Text';

interface Props {
  /** The video's id on the video site, not an address. */
  url: string;
  title?: string;
  width?: DimensionValue;
  onVideoStart?: () => void;
}

/** So long without a word from the player means that it cannot be reached. */
const PATIENCE = 15_000;

/** One online video. It starts by itself, and the phone turns while it fills the screen. */
export const CustomVideo = ({
  url,
  title = Translation('components_Common_CustomVideo_1'),
  width = '100%',
  onVideoStart,
}: Props) => {
  useScreenFrame({ source: 'src/components/Common/CustomVideo/CustomVideo' });
  const [state, setState] = useState<'waiting' | 'reached' | 'started' | 'unreachable'>('waiting');
  const [tries, setTries] = useState(1);
  const started = useRef(false);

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
      if (heard !== 'playing' && heard !== 'buffering') return;
      setState('started');
      if (!started.current) onVideoStart?.();
      started.current = true;
    },
    [onVideoStart],
  );

  if (state === 'unreachable') {
    const again = () => {
      setTries(tries + 1);
      setState('waiting');
    };
    return (
      <View style={[styles.box, surface.centred, styles.failed, { width }]}>
        <AppText style={text.centred}>{Translation('components_Common_CustomVideo_2')}</AppText>
        <TextButton text={Translation('components_Common_CustomVideo_3')} onPress={again} />
      </View>
    );
  }
  return (
    <View style={[styles.box, { width }]}>
      <VideoFrame key={tries} id={url} title={title} onReport={report} />
      {state !== 'started' && <ActivityIndicator size="large" color={Colors.MALIBU} style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 220, overflow: 'hidden', borderRadius: 14, backgroundColor: Colors.BLUE_BLACK },
  failed: { gap: space.m, padding: space.m, backgroundColor: Colors.WHITE_SMOKE },
  spinner: { position: 'absolute', top: 90, alignSelf: 'center', pointerEvents: 'none' },
});
