/*
 * Offers the hopes as chips, along with a field for the person's own. The values live in the hopes
 * draft behind useHopes, not in Pages, so the fear page sees each change without a save here.
 */
import { BB4_7 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Art, Chips, Pages, Paragraph, Title } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Themes } from '@/theme';
import { useHopes } from './answers';
import { asked } from './hopes';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_PositiveRoute_PositiveRoute_');
const color = Themes.BREAKING_BARRIERS.MAIN_COLOR;

export const PositiveRoute = () => {
  const hopes = useHopes();
  // The chips get the values and the setter of useHopes, with the colour added, in place of a page
  // from Pages.
  const content = (
    <>
      <Title>{words(1)}</Title>
      <Paragraph>{words(3)}</Paragraph>
      <Art of={BB4_7} size="small" line={83} />
      <Chips
        page={{ ...hopes, color }}
        name="chosen"
        options={asked}
        label={words(1)}
        own={{ name: 'own', typing: 'typed', placeholder: words(2), unchosen: true }}
      />
    </>
  );
  // At least one hope must be chosen; text that is only typed does not count.
  const ready = () => hopes.values.chosen.length > 0;
  return (
    <Pages
      start="hopes"
      color={color}
      steps={{ hopes: { content, ready, next: { jump: Scenes.BARRIER_FOUR_FEAR } } }}
    />
  );
};
