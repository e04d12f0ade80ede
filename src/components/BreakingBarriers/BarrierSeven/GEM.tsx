/*
 * Shows a single page for listening to a song: artwork on a coloured panel, the title and artist
 * beneath it, and the playing controls. The track and the panel colour are worked out once, as the
 * module loads, and the component only lays them out. Both ways out name the same scene and differ
 * in the question they hand over: previous jumps there with quid1, next pushes it with quid2.
 */
import { View } from 'react-native';
import { Equalizer } from '@/assets/images/BreakingBarriers/Equalizer';
import { TrackControls } from '@/components/Common/Audio';
import { Pages, Panel, Title } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Colors, Themes, inkOn, text } from '@/theme';
import { SwayingArt } from '../Pages/motion';

const words = numberedTexts('components_BreakingBarriers_BarrierSeven_GEM_GEM_');

/** Made by `tools/song.ts`. */
const GEMFile = require('@/assets/audio/BreakingBarriers/gem.m4a');

/**
 * The page's heading and the controls read this one object, so the title shown and the title
 * played can't drift apart.
 */
const track = { id: 'barrierSong', url: GEMFile, title: words(1), artist: words(2) };

/** The feature's colour, as deep as white words on it need. */
const GROUND = inkOn(Colors.WHITE, Themes.BREAKING_BARRIERS.MAIN_COLOR);

export const GEM = () => {
  const content = (
    <>
      <Panel color={GROUND}>
        <SwayingArt of={Equalizer} />
      </Panel>
      <View>
        <Title>{track.title}</Title>
        <AppText style={[text.small, text.centred]}>{track.artist}</AppText>
      </View>
      <TrackControls track={track} ground={GROUND} />
    </>
  );
  return (
    <Pages
      start="song"
      color={Themes.BREAKING_BARRIERS.MAIN_COLOR}
      steps={{
        song: {
          content,
          previous: { jump: Scenes.BARRIER_SEVEN_MOTIVATING, inputs: { questionIdentifier: 'quid1' } },
          next: { push: Scenes.BARRIER_SEVEN_MOTIVATING, inputs: { questionIdentifier: 'quid2' } },
        },
      }}
    />
  );
};
