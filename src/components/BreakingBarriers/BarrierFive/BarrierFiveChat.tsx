/*
 * Plays a written talk between two speakers, with foldable tips among the bubbles and a field for
 * the person's own reply below. Each part is wrapped in a fade with a time of its own, and no part
 * waits for a signal from the one before. The talk and the steps are built once at load, while the
 * open state of the tips and the typed reply belong to the mounted screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Bubble, Field, Pages, type Steps } from '@/components/Common/Pages';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Colors, Themes, inkOn, radius, space, surface, text } from '@/theme';
import { FadeIn } from '../Pages/motion';

const line = numberedTexts('components_BreakingBarriers_BarrierFive_BarrierFiveChat_BarrierFiveChat_');
const tip = numberedTexts('components_BreakingBarriers_BarrierFive_BarrierFiveChat_data_');

/**
 * Spread into each of this speaker's bubbles, so name, side and colour stay the same throughout.
 * `as const` keeps `side` as a literal instead of a plain string.
 */
const ram = { speaker: Translation('components_key_RAM'), side: 'left', color: Colors.COLUMBIA_BLUE } as const;
const shyam = { speaker: Translation('components_key_SHYAM'), side: 'right', color: Colors.PALE_TURQUOISE } as const;

/**
 * `icon` is also the React key of its list, and each `row` is the key of its line, so neither may
 * repeat among its neighbours.
 */
const tips = [
  {
    heading: Translation('component_key_DOS'),
    icon: 'check',
    color: Colors.LIGHT_SEA_GREEN,
    rows: [tip(1), tip(2), tip(3)],
  },
  { heading: Translation('component_key_DONTS'), icon: 'close', color: Colors.MAGENTA_RED, rows: [tip(4), tip(5)] },
] as const;

/** A small button that opens into the tips; a tap anywhere on them closes them again. */
const Tips = () => {
  // Kept inside this component, so opening the tips does not render the talk again, and they are
  // closed whenever the screen is mounted anew.
  const [isOpen, setOpen] = useState(false);
  return (
    <Tap aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={isOpen ? styles.panel : styles.button}>
      <View style={styles.row}>
        <AppText style={[text.button, isOpen && surface.fill]}>{line(isOpen ? 11 : 8)}</AppText>
        <Icon name={isOpen ? 'minus' : 'help'} size={20} color={Colors.GREY_24} />
      </View>
      {isOpen &&
        tips.map(({ heading, icon, color, rows }) => (
          <View key={icon} style={styles.list}>
            <AppText style={text.bold}>{heading}</AppText>
            {rows.map((row) => (
              <View key={row} style={styles.row}>
                <Icon name={icon} size={20} color={inkOn(Colors.WHITE_SMOKE, color)} />
                <AppText style={surface.fill}>{row}</AppText>
              </View>
            ))}
          </View>
        ))}
    </Tap>
  );
};

/**
 * The order here is the order on the page, while `over` sets each part's own time, not the gap
 * after the one before. The tips stand third but have 2000, like the first bubble, and so less
 * than the 6000 of the bubble above them. The text numbers do not follow the talk either: it runs
 * 2, 4, 5, 6, 12, 7. Keys by place are enough because the list never changes.
 */
const script = [
  { over: 2000, part: <Bubble {...ram}>{line(2)}</Bubble> },
  { over: 6000, part: <Bubble {...shyam}>{line(4)}</Bubble> },
  { over: 2000, part: <Tips /> },
  { over: 12_000, part: <Bubble {...ram}>{line(5)}</Bubble> },
  { over: 18_000, part: <Bubble {...shyam}>{line(6)}</Bubble> },
  { over: 24_000, part: <Bubble {...ram}>{line(12)}</Bubble> },
  { over: 28_000, part: <Bubble {...shyam}>{line(7)}</Bubble> },
].map(({ over, part }, at) => (
  <FadeIn key={at} over={over}>
    {part}
  </FadeIn>
));

/**
 * Needs nothing from the component, so it can stand outside it; the reply reaches the field
 * through `page`.
 */
const steps: Steps<'chat', { reply: string }> = {
  chat: {
    fromTop: true,
    // The field's 30_000 lies above the longest time in the script, 28_000. A bubble added with a
    // longer time would need this one raised too, or the field would no longer come last.
    content: (page) => (
      <>
        {script}
        <FadeIn over={30_000}>
          <Field page={page} name="reply" heading={line(9)} placeholder={line(10)} rows={1} />
        </FadeIn>
      </>
    ),
    next: { push: Scenes.BARRIER_FIVE_POST_CHAT },
  },
};

/** Ram tells a friend. What the person would answer him is for their own eyes, and is kept nowhere. */
export const BarrierFiveChat = () => (
  <Pages steps={steps} start="chat" values={{ reply: '' }} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
);

/**
 * `button` and `panel` style the same element, closed and open. `row` spreads the shared style
 * first, so the gap given here wins.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    paddingHorizontal: space.m,
    borderRadius: radius.l,
    backgroundColor: Colors.GREY_WHITE,
  },
  panel: { gap: space.m, padding: space.m, borderRadius: radius.m, backgroundColor: Colors.WHITE_SMOKE },
  list: { gap: space.xs },
  row: { ...surface.row, gap: space.s },
});
