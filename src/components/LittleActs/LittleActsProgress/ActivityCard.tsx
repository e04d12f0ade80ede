/*
 * Draws one activity as a card with two controls: the face picks the activity and the round button
 * adds to its count. The card itself keeps just whether its text is expanded. Picks and counts
 * live in the store, where `pick` and `count` change them, and the result comes back as a new
 * `group` from the parent. Being memoised, a card is drawn again when its `group` object,
 * `hasRoom` or its own state changes.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton, Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { arrangeString, maxWord } from '@/locales/placeholders';
import { RemoteImage } from '@/platform/remoteImage';
import type { LittleActsGroup } from '@/state';
import { Colors, TOUCH, radius, space, surface, text } from '@/theme';
import { count, pick } from './acts';
import { beginningOf, says, wordsOf } from './texts';

/**
 * Sets the corners of the frame too: 60 / 5 gives a radius of 12.
 */
const PICTURE = 60;

/** The card picks its activity and the round button counts it. Neither lies in the other, so a screen reader finds both. */
export const ActivityCard = memo(({ group, hasRoom }: { group: LittleActsGroup; hasRoom: boolean }) => {
  const { isSelected, countValue, littleActsDROList } = group;
  const [isExpanded, setExpanded] = useState(false);
  const words = wordsOf(group);
  // Undefined for up to 15 words: the card then shows them whole and has no link to expand. From
  // 16 words on it shows the first 15 followed by dots until the reader expands it.
  const beginning = beginningOf(words);
  // Comes from the first version in the list, whatever its language, while `wordsOf` chooses among
  // the versions that have a description. Without a version or an address the frame stays empty.
  const picture = littleActsDROList[0]?.url;
  // True for an unpicked card once five are picked: it is disabled and drawn faint. A picked card
  // stays enabled, but a press on its face changes nothing, as `pick` returns early for it.
  const isLeftOut = !isSelected && !hasRoom;

  return (
    <View style={[styles.card, isSelected && styles.picked]}>
      <Tap
        role="checkbox"
        aria-label={words}
        aria-checked={isSelected}
        disabled={isLeftOut}
        onPress={() => pick(group)}
        style={styles.face}
      >
        <View aria-hidden style={[styles.picture, isLeftOut && styles.faint]}>
          {!!picture && <RemoteImage address={picture} size={PICTURE} />}
        </View>
        <AppText style={[text.small, !isLeftOut && styles.words]}>{isExpanded ? words : (beginning ?? words)}</AppText>
      </Tap>
      {beginning && (
        <View style={styles.more}>
          <LinkButton aside text={says(isExpanded ? 26 : 25)} onPress={() => setExpanded(!isExpanded)} />
        </View>
      )}
      <Tap
        aria-label={arrangeString(maxWord(says(27), countValue), words)}
        disabled={!isSelected}
        onPress={() => count(group)}
        style={[styles.counter, isSelected ? styles.counting : styles.faint]}
      >
        <AppText aria-live="polite" style={countValue ? text.bold : text.title}>
          +{countValue || ''}
        </AppText>
      </Tap>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...surface.card, width: '48%', padding: 0, borderWidth: 2, borderColor: Colors.WHITE },
  picked: { borderColor: Colors.ORANGE },
  face: { flexGrow: 1, justifyContent: 'flex-start', padding: space.s, gap: space.s },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 5, backgroundColor: Colors.CREAM_MW },
  words: { color: Colors.GREY_24 },
  more: { paddingHorizontal: space.s },
  counter: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    alignItems: 'center',
    height: TOUCH,
    paddingHorizontal: space.xs,
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: Colors.ORANGE,
  },
  counting: { backgroundColor: Colors.ORANGE_ICE },
  faint: { opacity: 0.4 },
});
