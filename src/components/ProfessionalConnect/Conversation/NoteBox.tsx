/*
 * Holds the box for writing a message and the notice for one that was left behind. Both work on
 * what useOutgoing returns and keep no state of their own: typing goes to write, and the field
 * shows what comes back as unsent. During a send the field is read-only and the button busy, in
 * step with write, which drops changes then.
 */
import { StyleSheet, View } from 'react-native';
import { LinkButton, TextButton } from '@/components/Common/Tap';
import { AppText, AppTextInput } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { text } from '@/theme';
import type { Outgoing } from '../Client/useOutgoing';
import { ACCENT, look } from '../look';
import { Player } from './PlayerSheet';
import { ReportOffer } from './reports';

interface Props {
  outgoing: Outgoing;
  /**
   * Serves as the field's label too, so the field still has a name when typed words have taken the
   * placeholder's room.
   */
  placeholder: string;
  sendText: string;
  /** In place of sending at once. */
  onSend?: () => void;
}

/** Where a note or a reply is written and sent. */
export const NoteBox = ({ outgoing, placeholder, sendText, onSend = outgoing.send }: Props) => (
  <View style={look.stack}>
    <AppTextInput
      multiline
      label={placeholder}
      placeholder={placeholder}
      value={outgoing.unsent?.text ?? ''}
      onChange={(typed) => outgoing.write({ text: typed })}
      readOnly={outgoing.isSending}
      accent={ACCENT}
      style={styles.field}
    />
    <ReportOffer {...outgoing} />
    <TextButton
      text={sendText}
      color={ACCENT}
      disabled={!outgoing.unsent}
      isBusy={outgoing.isSending}
      onPress={onSend}
    />
  </View>
);

/** What was meant for a conversation that takes nothing now, as it closed meanwhile or was answered elsewhere. */
export const LeftOver = ({ outgoing: { unsent, isSending, discard } }: { outgoing: Outgoing }) =>
  unsent && !isSending ? (
    <View style={look.notice}>
      <AppText style={text.bold}>{Translation('connect_not_sent')}</AppText>
      {unsent.recording ? <Player url={unsent.recording.address} /> : <AppText selectable>{unsent.text}</AppText>}
      <LinkButton aside text={Translation('connect_discard')} onPress={discard} />
    </View>
  ) : null;

const styles = StyleSheet.create({ field: { minHeight: 104, maxHeight: 260 } });
