/*
 * Draws the two routes of the fourth barrier, each as a coloured box with its button text and the
 * answer below. The routes table ties an answer's name to its scene, text and colour, and the fear
 * page uses the same table to tell whether both were visited. The answers come in as props; a tap
 * reports the name through onOpen and then opens the scene.
 */
import { StyleSheet, View } from 'react-native';
import { BB4_6 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Icon } from '@/assets/images/icons/Icon';
import { Art, Pages, Paragraph, Title } from '@/components/Common/Pages';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Colors, Themes, inkOn, radius, space, surface, text } from '@/theme';
import type { FearAnswers } from './answers';

const label = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_data_');
const words = numberedTexts('components_BreakingBarriers_BarrierFour_BarrierFourFear_data_');

/**
 * Made once at load and shared by the fear page, its poster and the screen below.
 */
export const heading = (
  <>
    <Title>{words(1)}</Title>
    <Paragraph>{words(2)}</Paragraph>
  </>
);

/**
 * The names are keys of FearAnswers and must stay so, since they index the answers. The order here
 * is the order on the page.
 */
export const routes = [
  { name: 'firstTextInput', scene: Scenes.BARRIER_FOUR_NEGATIVE_ROUTE, buttonText: label(1), color: Colors.ROYAL_BLUE },
  {
    name: 'secondTextInput',
    scene: Scenes.BARRIER_FOUR_POSITIVE_ROUTE,
    buttonText: label(3),
    color: Colors.LIGHT_SEA_GREEN,
  },
] as const;

interface Props {
  /**
   * A name that is missing here is shown as not yet answered.
   */
  answers: FearAnswers;
  /** The routes are only to be read. */
  posterMode?: boolean;
  onOpen?: (name: keyof FearAnswers) => void;
}

/** The fear and the hope, each with what the person answered. */
export const MultiRoute = ({ answers, posterMode, onOpen }: Props) => (
  <>
    <Art of={BB4_6} size="small" line={33} />
    {routes.map(({ name, scene, buttonText, color }) => {
      // An answer made of hopes alone begins with a line break, so "\nA" has to be trimmed to show
      // as "A". Blank text trims to nothing and counts as no answer.
      const answer = answers[name]?.trim();
      const ink = inkOn(Colors.WHITE, color);
      // Reports before it navigates, so the visit is noted while the page is still in front.
      const open = () => {
        onOpen?.(name);
        router.push(scene);
      };
      // Without an answer there is a plus, on the poster too. With one there is a pencil, but on
      // the poster no icon at all.
      const head = (
        <>
          <AppText style={[text.button, surface.fill, { color: ink }]}>{buttonText}</AppText>
          {!answer && <Icon name="plus" color={ink} />}
          {answer && !posterMode ? <Icon name="edit" color={ink} /> : null}
        </>
      );
      return (
        <View key={name} style={[styles.route, { borderColor: color }]}>
          {posterMode ? (
            <View style={styles.head}>{head}</View>
          ) : (
            <Tap aria-label={buttonText} onPress={open} style={styles.head}>
              {head}
            </Tap>
          )}
          {answer ? <AppText style={styles.answer}>{answer}</AppText> : null}
        </View>
      );
    })}
  </>
);

/** The two routes by themselves. Either ends on the page about the fear. */
export const MultiRouteScreen = () => {
  // No answers are passed, so both routes show a plus, and without onOpen no visit is noted.
  const content = (
    <>
      {heading}
      <MultiRoute answers={{}} />
    </>
  );
  return <Pages start="routes" color={Themes.BREAKING_BARRIERS.MAIN_COLOR} steps={{ routes: { content } }} />;
};

const styles = StyleSheet.create({
  route: { borderWidth: 2, borderRadius: radius.m },
  head: { ...surface.row, gap: space.s, paddingHorizontal: space.m, paddingVertical: space.s + 2 },
  answer: { paddingHorizontal: space.m, paddingBottom: space.m },
});
