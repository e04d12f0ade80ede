/*
 * Switches between two states of one voice message: a microphone while nothing is recorded, and
 * the controls for a recording once the outgoing message holds one. The recorder drives the first
 * state and outgoing the second, and the panel itself keeps neither. Sending takes two steps,
 * since the button only opens a sheet with the question and the button in there sends. Discarding
 * empties the outgoing message, which brings the microphone back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { clockText } from '@/components/Common/clockText';
import { Sheet } from '@/components/Common/Sheet';
import { IconButton, Tap, TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import { useScreenAwake } from '@/platform/keepAwake';
import type { Recording } from '@/platform/recorder';
import { Colors, space, surface, text } from '@/theme';
import type { Outgoing } from '../Client/useOutgoing';
import { Player } from '../Conversation/PlayerSheet';
import { ReportOffer } from '../Conversation/reports';
import { ACCENT, look } from '../look';
import { audioChatText, recordText, SEND, sharingText } from '../texts';
import type { Recorder } from './useRecorder';

/**
 * Takes milliseconds, while clockText works in seconds. Padding to five characters keeps the width
 * steady: 65000 becomes 65 seconds, and a result of "1:05" is shown as "01:05". Longer times are
 * left alone.
 */
const clock = (milliseconds: number) => clockText(milliseconds / 1000).padStart(5, '0');

interface Props {
  outgoing: Outgoing;
  recorder: Recorder;
  /** Asks before the recording is sent. */
  question: string;
  /**
   * A line shown beside the running time. It is only text; nothing in this panel stops a recording
   * that reaches it.
   */
  limit?: string;
}

/** The microphone; and once something is recorded, the ways to hear it, throw it away or send it. */
export const RecorderPanel = ({ outgoing, recorder, question, limit }: Props) => {
  // Decides which half is drawn. It is read from outgoing and not from the recorder, so a
  // recording still unsent from before shows its controls at once.
  const recording = outgoing.unsent?.recording;
  // The panel can go before its screen does, when the conversation turns out to be closed.
  const leave = useEffectEvent(() => void (recorder.isRecording && recorder.toggle()));
  // With no dependencies the cleanup runs only when the panel goes, not on each render. The effect
  // event lets it see the recorder as it is by then; a plain closure would still hold the one from
  // the first render and could miss a running recording. The check matters because toggle would
  // otherwise start one.
  useEffect(() => () => leave(), []);
  return (
    <View style={look.panel}>
      {recording ? (
        <Held outgoing={outgoing} recording={recording} question={question} />
      ) : (
        <Microphone recorder={recorder} limit={limit} />
      )}
    </View>
  );
};

const Microphone = ({ recorder, limit }: Pick<Props, 'recorder' | 'limit'>) => {
  // The same button starts and stops. During 'stopping' it is disabled, so a second press can't
  // toggle again before the recording is finished. The phase 'tooShort' changes only the line of
  // advice, and the member can simply record again.
  const { phase, isRecording, milliseconds, toggle } = recorder;
  return (
    <View style={[look.stack, surface.centred]}>
      <View style={[styles.ring, phase === 'recording' && styles.live]}>
        <Tap
          aria-label={Translation(isRecording ? 'connect_stop' : 'connect_record')}
          disabled={phase === 'stopping'}
          onPress={toggle}
          style={[styles.round, { backgroundColor: isRecording ? Colors.LIGHT_RED : ACCENT }]}
        >
          <Icon name={isRecording ? 'stop' : 'mic'} size={34} color={Colors.WHITE} />
        </Tap>
      </View>
      <View style={styles.time}>
        <AppText role="timer" style={text.heading}>
          {clock(milliseconds)}
        </AppText>
        {limit && <AppText style={text.small}>{limit}</AppText>}
      </View>
      <AppText aria-live="polite" style={[text.small, text.centred]}>
        {phase === 'tooShort' ? Translation('connect_too_short') : audioChatText(13)}
      </AppText>
    </View>
  );
};

/**
 * Has three looks: the player with its buttons, the sheet that asks, and the progress alone.
 * Closing the sheet returns to the player, or to the progress if sending has begun.
 */
const Held = ({ outgoing, recording, question }: Pick<Props, 'outgoing' | 'question'> & { recording: Recording }) => {
  const [isAsking, setAsking] = useState(false);
  // Undefined when there is no progress to show. The check below is against undefined because 0 is
  // a real value and must show as the start of the sending.
  const percent = outgoing.unsent?.percent;
  // Sending can take longer than the screen stays lit, so it is kept awake for that time and no
  // longer.
  useScreenAwake(outgoing.isSending);
  const progress = percent !== undefined && (
    <AppText role="progressbar" style={text.centred}>
      {maxWord(recordText(8), percent)}
    </AppText>
  );

  // While progress shows outside the sheet it replaces player and buttons, so the recording can be
  // neither deleted nor sent a second time from here. With the sheet open this is skipped, and the
  // progress stands under the send button instead.
  if (!isAsking && progress) return progress;
  return (
    <>
      {!isAsking && <Player url={recording.address} />}
      <View style={look.row}>
        <IconButton
          icon="delete"
          label={Translation('connect_delete')}
          color={Colors.GREY_24}
          onPress={outgoing.discard}
        />
        <TextButton text={Translation(SEND)} color={ACCENT} onPress={() => setAsking(true)} style={surface.fill} />
      </View>
      {isAsking && (
        <Sheet title={question} onClose={() => setAsking(false)}>
          <View style={look.row}>
            <Icon name="mic" size={28} color={ACCENT} />
            <AppText style={surface.fill}>{Translation('component_key_AUDIO_RECORDING')}</AppText>
            <AppText style={text.bold}>{clock(recording.milliseconds)}</AppText>
          </View>
          <ReportOffer {...outgoing} />
          <TextButton text={sharingText(6)} color={ACCENT} isBusy={outgoing.isSending} onPress={outgoing.send} />
          {progress}
        </Sheet>
      )}
    </>
  );
};

/**
 * The radius of 36 is half of 72, which makes the button a circle. The ring around it is there all
 * the time and only gains its colour while recording, so nothing moves when that starts.
 */
const styles = StyleSheet.create({
  ring: { padding: space.s, borderRadius: 48 },
  live: { backgroundColor: Colors.SUNDOWN },
  round: { width: 72, height: 72, borderRadius: 36, alignItems: 'center' },
  time: { flexDirection: 'row', alignItems: 'baseline', gap: space.s },
});
