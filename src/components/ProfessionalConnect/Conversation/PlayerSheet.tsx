import { TrackControls, privateTrack } from '@/components/Common/Audio';
import { Sheet } from '@/components/Common/Sheet';
import { Translation } from '@/locales';
import { Colors } from '@/theme';
import { getConversationById } from '../Client/calls';
import { fresh, useLoaded } from '../Client/useLoaded';
import { clientText } from '../texts';
import { LoadState } from './LoadedPage';

export const Player = ({ url, startsItself }: { url: string; startsItself?: boolean }) => (
  <TrackControls track={privateTrack(url)} ground={Colors.CHETWODE_BLUE} startsItself={startsItself} />
);

interface Props {
  conversationId: string;
  messageId: string;
  onClose: () => void;
}

/** A recording's address runs out, so a new one is fetched for every hearing. */
export const PlayerSheet = ({ conversationId, messageId, onClose }: Props) => {
  const loaded = useLoaded(getConversationById, conversationId, 'once');
  const url = fresh(loaded)?.messages.find(({ id }) => id === messageId)?.url;
  return (
    <Sheet title={Translation('component_key_AUDIO_RECORDING')} onClose={onClose}>
      {url ? <Player url={url} startsItself /> : <LoadState of={loaded} missing={clientText(10)} />}
    </Sheet>
  );
};
