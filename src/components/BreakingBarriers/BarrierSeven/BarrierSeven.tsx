/*
 * Supplies the screens of the seventh barrier around a story. The path goes from the intro to a
 * moving picture, a text about it and the story, which opens the motivating page in its first
 * form. The ending takes over after the second form of that page and ends the barrier through
 * useCountedEnd. Each screen only fills a shared page component and names what follows.
 */
import { View } from 'react-native';
import {
  BB7first,
  BB7second,
  PushVehicle,
  PushStartRoad,
  PushedAuto,
} from '@/assets/images/BreakingBarriers/BarrierSeven';
import { Title } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { BreakingBarrierTypes } from '@/state';
import { text } from '@/theme';
import { BarrierPages } from '../Pages/BarrierPages';
import { MovingArt } from '../Pages/motion';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { Vignette } from '../Pages/Vignette';
import { useCountedEnd } from '../useBarrierEnd';

const intro = numberedTexts('components_BreakingBarriers_BarrierSeven_BarrierSevenIntro_data_');
const story = numberedTexts('components_BreakingBarriers_BarrierSeven_BarrierSevenVignette_data_');

export const BarrierSevenIntro = () => (
  <TextIntroComponent
    pages={[
      { picture: BB7first, html: intro(1) },
      { picture: BB7second, html: intro(2) },
    ]}
    next={{ push: Scenes.BARRIER_SEVEN_PUSHSTART }}
  />
);

/**
 * One page on which PushedAuto moves over the picture of the road.
 */
export const PushStart = () => {
  const page = (
    <>
      <MovingArt of={PushStartRoad} moving={PushedAuto} way={120} />
      <Title>{Translation('components_BreakingBarriers_BarrierSeven_PushStart_PushStart_1')}</Title>
    </>
  );
  return <BarrierPages pages={[page]} next={{ push: Scenes.BARRIER_SEVEN_PUSHSTART_INTRO }} />;
};

export const BarrierSevenPushStart = () => (
  <TextIntroComponent
    pages={[
      {
        picture: BB7second,
        html: Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenPushStart_data_1'),
      },
    ]}
    next={{ push: Scenes.BARRIER_SEVEN_VIGNETTE }}
  />
);

/**
 * Builds one page of the story from pairs of title and text. A title with a text below it is bold;
 * one that stands alone is italic and has nothing under it. Titles are the React keys, so they
 * must differ within a page.
 */
const storyPage = (title: string, paragraphs: readonly (readonly [paraTitle: string, paraText?: string])[]) => ({
  title,
  picture: PushVehicle,
  content: paragraphs.map(([paraTitle, paraText]) => (
    <View key={paraTitle}>
      <AppText style={paraText ? text.bold : text.italic}>{paraTitle}</AppText>
      {paraText && <AppText>{paraText}</AppText>}
    </View>
  )),
});

/**
 * The first page has one pair, 2 and 3. The second opens with 5 alone, in italics, followed by the
 * pairs 6 and 7, 8 and 9, 10 and 11.
 */
const storyPages = [
  storyPage(story(1), [[story(2), story(3)]]),
  storyPage(story(4), [[story(5)], [story(6), story(7)], [story(8), story(9)], [story(10), story(11)]]),
];

/**
 * The identifier quid1 picks the motivating page that comes before the song, and must be one of
 * that page's steps.
 */
export const BarrierSevenVignette = () => (
  <Vignette
    of={BreakingBarrierTypes.BARRIER_SEVEN}
    pages={storyPages}
    next={{ push: Scenes.BARRIER_SEVEN_MOTIVATING, inputs: { questionIdentifier: 'quid1' } }}
  />
);

export const BarrierSevenEnding = () => (
  <TextIntroComponent
    pages={[
      { picture: BB7second, html: Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenEnding_data_1') },
    ]}
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_SEVEN)}
  />
);
