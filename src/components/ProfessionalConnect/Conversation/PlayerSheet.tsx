/*
 * Plays a recording in two ways: Player takes an address that is at hand, while PlayerSheet loads
 * the conversation and looks the message up by its id. Until an address is found the sheet has no
 * track, and LoadState shows the spinner or the failure.
 */
import { TrackControls, TrackSheet, privateTrack } from '@/components/Common/Audio';
import { Translation } from '@/locales';
import { Colors } from '@/theme';
import { getConversationById } from '../Client/calls';
import { fresh, useLoaded } from '../Client/useLoaded';
import { clientText } from '../texts';
import { LoadState } from './LoadedPage';

const ground = Colors.CHETWODE_BLUE;

export const Player = ({ url }: { url: string }) => <TrackControls track={privateTrack(url)} ground={ground} />;

interface Props {
  conversationId: string;
  messageId: string;
  onClose: () => void;
}

/** A recording's address runs out, so a new one is fetched for every hearing. */
export const PlayerSheet = ({ conversationId, messageId, onClose }: Props) => {
  const loaded = useLoaded(getConversationById, conversationId, 'once');
  // Undefined while fresh gives nothing, when no message has this id and when the message has no
  // address.
  const url = fresh(loaded)?.messages.find(({ id }) => id === messageId)?.url;
  return (
    <TrackSheet
      title={Translation('component_key_AUDIO_RECORDING')}
      track={url ? privateTrack(url) : undefined}
      ground={ground}
      onTryAgain={loaded.reload}
      onClose={onClose}
    >
      <LoadState of={loaded} missing={clientText(10)} />
    </TrackSheet>
  );
};
