import { TrackControls } from '@/components/Common/Audio';
import { Colors, inkOn } from '@/theme';
import { selfCriticalityModule } from './SelfCriticality';

/** The guided recordings, one for all languages. */
const recordings = {
  mindfulness: require('@/assets/audio/SelfCriticality/mindfulness.m4a'),
  humanity: require('@/assets/audio/SelfCriticality/humanity.m4a'),
  kindness: require('@/assets/audio/SelfCriticality/kindness.m4a'),
  goodWise: require('@/assets/audio/SelfCriticality/goodWise.m4a'),
} as const;

/** The module's colour, as deep as white words on it need. */
const GROUND = inkOn(Colors.WHITE, selfCriticalityModule.color);

export const Recording = ({ of: name, title }: { of: keyof typeof recordings; title: string }) => (
  <TrackControls track={{ id: name, url: recordings[name], title, artist: 'Kestrane' }} ground={GROUND} />
);
