import { TrackControls } from '@/components/Common/Audio';
import { Colors, inkOn } from '@/theme';
import { selfCriticalityModule } from './SelfCriticality';

/** The guided recordings, one for all languages, with their lengths as the player shows them. */
const recordings = {
  mindfulness: { url: require('@/assets/audio/SelfCriticality/mindfulness.m4a'), total: '2:20' },
  humanity: { url: require('@/assets/audio/SelfCriticality/humanity.m4a'), total: '00:46' },
  kindness: { url: require('@/assets/audio/SelfCriticality/kindness.m4a'), total: '1:22' },
  goodWise: { url: require('@/assets/audio/SelfCriticality/goodWise.m4a'), total: '2:22' },
} as const;

/** The module's colour, as deep as white words on it need. */
const GROUND = inkOn(Colors.WHITE, selfCriticalityModule.color);

export const Recording = ({ of: name, title }: { of: keyof typeof recordings; title: string }) => {
  const { url, total } = recordings[name];
  return <TrackControls track={{ id: name, url, title, artist: 'Kestrane' }} total={total} ground={GROUND} />;
};
