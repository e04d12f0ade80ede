import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { Translation } from '@/locales';
import { ShownContext } from '@/navigation/useScreenFrame';
import { announce } from '@/platform/announce';
import { noteFailure } from '@/platform/debugLog';
import { useScreenAwake } from '@/platform/keepAwake';
import { discardRecording } from '@/platform/recordedFile';
import { voiceRecorder } from '@/platform/recorder';
import type { Outgoing } from '../Client/useOutgoing';
import { tellNoMicrophone } from './microphone';

/** Less is a slip of the finger, and some phones cannot even close such a file. */
const SHORTEST_MS = 1000;

function tellBroken(error: unknown): undefined {
  noteFailure('Nothing was recorded')(error);
  tellNoMicrophone('connect_microphone_busy');
}

export type Recorder = ReturnType<typeof useRecorder>;

/** Records into a screen's outgoing message. Whatever takes the screen out of sight stops it, and keeps what was said. */
export function useRecorder({ write }: Outgoing, longestSeconds: number) {
  const shown = use(ShownContext);
  const [phase, setPhase] = useState<'idle' | 'starting' | 'recording' | 'stopping' | 'tooShort'>('idle');
  const [milliseconds, setMilliseconds] = useState(0);
  const [hasEnded, setEnded] = useState(false);
  const isRecording = phase === 'starting' || phase === 'recording';

  async function start() {
    setMilliseconds(0);
    setEnded(false);
    setPhase('starting');
    const outcome = await voiceRecorder
      // The screen is drawn anew only when its clock moves on.
      .start(
        (length) => setMilliseconds(length - (length % 1000)),
        () => setEnded(true),
      )
      .catch(tellBroken);
    setPhase((now) => (now !== 'starting' ? now : outcome === 'recording' ? outcome : 'idle'));
    if (outcome === 'refused') tellNoMicrophone('connect_allow_microphone');
  }

  async function stop() {
    setPhase('stopping');
    const recording = await voiceRecorder.stop().catch(tellBroken);
    const isKept = recording && recording.milliseconds >= SHORTEST_MS;
    if (isKept) {
      write({ recording });
      // It may have ended by itself, while somebody speaks on.
      announce(Translation('connect_recorded'), false);
    } else if (recording) discardRecording(recording.address);
    setMilliseconds(0);
    setPhase(isKept ? 'idle' : 'tooShort');
  }

  const stopIfRunning = useEffectEvent(() => void (isRecording && stop()));
  const isOver = hasEnded || milliseconds >= longestSeconds * 1000;
  useEffect(() => {
    if (isOver || !shown) stopIfRunning();
  }, [isOver, shown]);
  // A screen that goes dark puts the app in the background, in the middle of a sentence.
  useScreenAwake(isRecording);

  // Not while it starts: on Android the question about the microphone itself puts the app in the background.
  useEffect(() => {
    if (phase !== 'recording') return undefined;
    const watching = AppState.addEventListener('change', (state) => state === 'background' && stopIfRunning());
    return () => watching.remove();
  }, [phase]);

  return { phase, isRecording, milliseconds, toggle: () => void (isRecording ? stop() : start()) };
}
