import { use, useState } from 'react';
import { ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { useLeaveGuard } from '@/navigation/useScene';
import type { SceneMove } from '@/navigation/sceneInputs';
import { FAB } from '@/components/Common/FAB';
import { Picture } from '@/components/Common/Picture';
import { SliderOptions } from '@/components/Common/SliderOptions';
import { Shield } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { LocaleLookup } from '@/locales';
import type { VignetteId, VignetteRouteName } from '@/locales/vignetteRoutes';
import { telemetryContext } from '@/telemetry';
import { Colors, Themes, radius, relativeHeight, space, surface, text } from '@/theme';
import { characters } from './characters';
import { similarity, storyOn, trackSimilarity, type Story } from './stories';
import { useRound } from './useRound';

export interface VignetteInputs {
  story: VignetteId;
  /** The way on which the story is met. Without one it was opened again from the overview. */
  route?: VignetteRouteName;
}

const after = ({ next, maySkip }: Story, route: VignetteRouteName | undefined): SceneMove => {
  if (!route) return { popTo: Scenes.SELF_DISCOVERY_VIGNETTE_HOME };
  if (!next) return { push: Scenes.SELF_DISCOVERY_VIGNETTE_HOME };
  return { push: maySkip ? Scenes.SD_VIGNETTE_SKIP : Scenes.SD_VIGNETTE_SCREENS, inputs: { route, story: next } };
};

/** One of the five stories, and how much of themselves the person finds in it. */
export const Vignette = ({ story: id, route }: VignetteInputs) => {
  const { answers, isOpen, answer } = useRound();
  // Opened again from the overview, a story is no step of a way that would have to be begun anew.
  useLeaveGuard(Scenes.SELF_DISCOVERY, route && isOpen ? 'way' : undefined);
  const telemetry = use(telemetryContext);
  const insets = useSafeAreaInsets();
  const { height, fontScale } = useWindowDimensions();
  const isShort = height / fontScale < SHORT;
  const given = similarity.findIndex((label) => label === answers[id]?.answer);
  /** Where the slider stands until Next. From then on it shows the answer, which may be changed in the overview. */
  const [moved, move] = useState<number>();
  const stop = moved ?? Math.max(given, 0) + 1;
  const story = storyOn(route, id);

  const next = () => {
    const label = similarity[stop - 1] ?? similarity[0];
    const { event, content } = answer(id, { answer: label, prev: story.prev, next: story.next });
    move(undefined);
    router.push(Scenes.REPORT_CARD, { ...content, next: after(story, route) });
    trackSimilarity(telemetry, id, stop);
    if (event) telemetry.trackEvent({ name: event });
  };

  const question = (
    <View style={[styles.answer, { paddingBottom: insets.bottom + space.m }]}>
      <AppText style={[text.subheading, text.centred]}>{story.question}</AppText>
      <SliderOptions
        label={story.question}
        color={Themes.SELF_DISCOVERY.MAIN_COLOR}
        data={similarity}
        selectedOption={stop}
        setSelectedOption={move}
      />
      <View style={styles.next}>
        <FAB color={Themes.SELF_DISCOVERY.MAIN_COLOR} onPress={next} />
      </View>
    </View>
  );

  return (
    <View style={surface.page}>
      <ScrollView persistentScrollbar contentContainerStyle={styles.page}>
        <View style={styles.story}>
          <View style={styles.head}>
            <Picture of={characters[id]} screen="VignetteComponent" line={469} style={styles.picture} />
            <AppText role="heading" style={text.subheading}>
              {`${LocaleLookup('components_SelfDiscovery_Levels_SecondLevel_Vignette_route_1')} ${story.place}`}
            </AppText>
          </View>
          <AppText>{story.text}</AppText>
        </View>
        {isShort && question}
      </ScrollView>
      {!isShort && question}
      <Shield after={id} />
    </View>
  );
};

/** With very large letters there is no room for a story above its question, so the question follows the story. */
const SHORT = 560;
const PICTURE = Math.min(relativeHeight(6), 120);

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between' },
  story: { padding: space.l, gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: PICTURE, height: PICTURE },
  answer: {
    gap: space.s,
    paddingHorizontal: space.l,
    paddingTop: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: Colors.OLD_LACE,
  },
  next: { alignItems: 'flex-end' },
});
