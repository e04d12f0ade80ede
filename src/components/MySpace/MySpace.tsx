/*
 * Puts the page together: banner, recent activity, practice units and four cards that open and
 * close. `useCards` reads the store and describes the cards, and the rows of a card are built only
 * when the page calls `content` for the open one. The index of that card is the page's state. A
 * ref remembers which card has just been opened, until its next layout has scrolled it into sight.
 */
import { Fragment, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { CrisisIcon, ReportIcon } from '@/assets/images/MySpace/icons';
import { PosterIcon } from '@/assets/images/MySpace/PosterIcon';
import { Accordion } from '@/components/Common/Accordion';
import type { Drawing } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { Shield } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { maxWord } from '@/locales/placeholders';
import type { RootState } from '@/state';
import { space, text } from '@/theme';
import { Cards, type SavedItem } from './Cards';
import { Header } from './Header';
import { useLines } from './lines';
import { posters } from './posters';
import { PracticeUnits } from './PracticeUnits';
import { RecentActivity } from './RecentActivity';
import { countLine, crisisPlanIn, progressIn, reportsIn } from './saved';

interface Card {
  icon?: Drawing;
  title: string;
  summary?: string;
  /** Worked out only while the card is open. */
  content: () => ReactNode[];
  /** Stands in an open card that holds nothing yet. */
  empty?: string;
}

/**
 * The index is the key because items carry no id and titles can repeat, as with two records of one
 * level.
 */
const rows = (items: readonly SavedItem[]) => items.map((item, at) => <Cards key={at} {...item} />);

/**
 * The array's order is the order on the page, and the page knows a card by its index, so the
 * number of cards and their places must not change between renders.
 */
function useCards(): Card[] {
  // The selector makes a new object on each run, and a plain comparison would therefore render
  // again after each action. `shallowEqual` compares the slices instead, and only a replaced slice
  // counts as a change.
  const tree = useSelector((state: RootState) => ({ ...state }), shallowEqual);
  const kept = useLines(posters);
  const { isThere, ...plan } = crisisPlanIn(tree);
  return [
    {
      icon: PosterIcon,
      title: Translation('components_MySpace_data_42'),
      summary: maxWord(Translation('components_MySpace_data_41'), kept.length),
      content: () =>
        rows(
          kept.map(({ text: title, subtext, to }) => ({ icon: PosterIcon, title, subtext, destination: { push: to } })),
        ),
    },
    {
      icon: ReportIcon,
      title: Translation('components_MySpace_data_43'),
      content: () => rows(reportsIn(tree)),
      empty: Translation('components_MySpace_data_44'),
    },
    {
      icon: CrisisIcon,
      title: Translation('components_MySpace_data_45'),
      summary: isThere ? plan.subtext : undefined,
      // With or without a plan this gives one row, so the card needs no `empty` text.
      content: () => rows([plan]),
    },
    {
      title: Translation('components_MySpace_MySpace_33'),
      summary: countLine(tree),
      content: () =>
        progressIn(tree).map(({ name, items }) => (
          <Fragment key={name}>
            <Heading style={[text.subheading, text.bold, styles.feature]}>{name}</Heading>
            {rows(items)}
          </Fragment>
        )),
      empty: Translation('components_MySpace_data_46'),
    },
  ];
}

/** All that a person has made and kept, on one page that only reads. One card is open at a time. */
export const MySpace = () => {
  const cards = useCards();
  const [opened, setOpened] = useState<number>();
  const page = useRef<ScrollView>(null);
  // A ref and not state, because the layout handler has to read and clear it without causing
  // another render.
  const justOpened = useRef<number>(undefined);

  // A press on the open card closes it: with 1 open, pressing 1 gives undefined and pressing 2
  // gives 2, which closes 1 as well.
  const toggle = (at: number) => {
    justOpened.current = at === opened ? undefined : at;
    setOpened(justOpened.current);
  };
  // A card at the foot of the screen would open out of sight.
  const bringIntoSight = (at: number, y: number) => {
    // Opening one card also moves the cards below it, and they report a new layout too. Only the
    // card just opened may scroll the page, and clearing the ref lets it do so once, so that later
    // changes of layout leave the reader's place alone.
    if (justOpened.current !== at) return;
    justOpened.current = undefined;
    page.current?.scrollTo({ y: y - space.s, animated: false });
  };

  return (
    <ScrollPage ref={page} contentContainerStyle={styles.page}>
      <Header />
      <RecentActivity />
      <PracticeUnits />
      {cards.map(({ content, empty, ...head }, at) => {
        // A closed card gets an empty list without its rows being worked out.
        const held = at === opened ? content() : [];
        return (
          <View
            key={head.title}
            onLayout={({ nativeEvent }) => bringIntoSight(at, nativeEvent.layout.y)}
            style={styles.card}
          >
            <Accordion {...head} isOpen={at === opened} onToggle={() => toggle(at)}>
              {held.length > 0 ? held : <AppText style={text.small}>{empty}</AppText>}
            </Accordion>
          </View>
        );
      })}
      {/* Other cards and their rows move under the finger that has just opened one. */}
      <Shield after={opened} />
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { gap: space.s + space.xs, paddingBottom: space.l },
  card: { marginHorizontal: space.s + space.xs },
  feature: { marginTop: space.s },
});
