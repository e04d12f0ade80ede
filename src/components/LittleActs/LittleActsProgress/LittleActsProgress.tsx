/*
 * Shows the month of little acts in two steps, the list of cards and the summary. `useMonthOfActs`
 * supplies the stored month and tells how the request for a newer list went; while that is
 * loading, a spinner takes the place of both steps. Taps on the cards write to the store, and the
 * new state comes back through the same hook to the strip, the cards and the summary.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LittleActsPop } from '@/assets/images/LittleActs/pages';
import { Art, Pages, Paragraph, type Steps } from '@/components/Common/Pages';
import { Sheet } from '@/components/Common/Sheet';
import { Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { NotHereYet } from '@/components/Common/NotHereYet';
import { maxWord } from '@/locales/placeholders';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { LittleActsActivityTelemetryPageTime as Names } from '@/telemetry/names';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import { ActivityCard } from './ActivityCard';
import { MOST_PICKS, useMonthOfActs } from './acts';
import { StatusStrip } from './StatusStrip';
import { Summary } from './Summary';
import { says } from './texts';

const MILESTONE = 100;

export const LittleActsProgress = () => {
  useScreenFrame({
    source: 'src/components/LittleActs/LittleActsProgress/LittleActsProgress',
    page: Names.LITTLE_ACTS_ACTIVITY_LIST_PAGE_TIME,
    event: `${Names.LITTLE_ACTS_ACTIVITY_LIST} visited`,
  });
  // `acts` is read from the store and not from the reply, so a list that was stored earlier can
  // still be used when the request fails. The message with `tryAgain` therefore depends on an
  // empty list, and `freshness` just chooses its words.
  const { acts, freshness, tryAgain } = useMonthOfActs();
  const { response, totalCounts, selectedActivities } = acts;
  // The total that was last celebrated. At 100 the sheet opens, since 100 > 0 and 100 % 100 is 0;
  // closing it stores 100, and it stays shut until the total reaches 200. A total of 0 opens
  // nothing, because 0 > 0 is false. This has to stand above the early return below, as React
  // needs the same hooks in the same order on each draw.
  const [celebrated, setCelebrated] = useState(0);

  // Nothing can be counted meanwhile, since a new list would wipe it.
  if (freshness === 'loading') return <ActivityIndicator size="large" color={Colors.ORANGE} style={surface.fill} />;

  // Built anew on each draw, so both contents close over the current `acts`. The two names in the
  // type are the ones that `go`, `next`, `previous` and `start` refer to.
  const steps: Steps<'acts' | 'summary'> = {
    acts: {
      fromTop: true,
      content: ({ go }) => (
        <>
          <StatusStrip acts={acts} />
          <View style={styles.howTo}>
            <Heading>{says(1)}</Heading>
            <AppText style={text.small}>{says(2)}</AppText>
            <AppText style={[text.small, text.italic, styles.limit]}>({says(3)})</AppText>
            <Tap onPress={() => go({ step: 'summary' })} style={styles.pill}>
              <AppText style={[text.small, text.bold, styles.pillText]}>{says(4)}</AppText>
            </Tap>
          </View>
          {response.length === 0 && <NotHereYet text={says(freshness === 'offline' ? 28 : 30)} onTryAgain={tryAgain} />}
          <View style={styles.cards}>
            {response.map((group) => (
              <ActivityCard key={group.groupId} group={group} hasRoom={selectedActivities < MOST_PICKS} />
            ))}
          </View>
          {totalCounts > celebrated && totalCounts % MILESTONE === 0 && (
            <Sheet title={says(29)} onClose={() => setCelebrated(totalCounts)}>
              <Art of={LittleActsPop} size="large" />
              <Paragraph>{maxWord(says(17), totalCounts)}</Paragraph>
            </Sheet>
          )}
        </>
      ),
      previous: { jump: Scenes.HOME },
      next: { step: 'summary' },
    },
    summary: {
      scrollsItself: true,
      // `Summary` brings its own ScrollView, hence `scrollsItself`. Its `onChoose` leads back to
      // the cards from the page that is shown when nothing is picked.
      content: ({ go }) => <Summary acts={acts} onChoose={() => go({ step: 'acts' })} />,
      previous: { step: 'acts' },
    },
  };
  return <Pages steps={steps} start="acts" color={Colors.ORANGE} />;
};

const styles = StyleSheet.create({
  howTo: { gap: space.xs },
  limit: { color: inkOn(Colors.WHITE, '#EE54C1') },
  pill: {
    alignSelf: 'flex-end',
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: Colors.CREAM_MW,
  },
  pillText: { color: inkOn(Colors.CREAM_MW, '#FD9600') },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: space.m,
    marginHorizontal: -space.s,
  },
});
