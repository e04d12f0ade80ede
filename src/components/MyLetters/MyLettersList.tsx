/*
 * Fetches the letters, keeps them in the store and lists them under the two kinds. The reply isn't
 * drawn directly: it is put in the store, and the list is drawn from there, so letters kept
 * earlier can still show when a refresh fails. Pressing a row records the letter as read and opens
 * it in the scene of its kind.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppLoader } from '@/components/Common/AppLoader';
import { NotHereYet } from '@/components/Common/NotHereYet';
import { ScrollPage } from '@/components/Common/Screen';
import { Heading } from '@/components/Common/Text';
import { useRefresh } from '@/components/Common/useRefresh';
import { Translation } from '@/locales';
import { inReadersLanguage } from '@/locales/inReadersLanguage';
import { router } from '@/navigation/router';
import { setLetterReadState, setLetterState, type LetterContent, type LetterRecord, type RootState } from '@/state';
import { Colors, space, surface } from '@/theme';
import { getMyLetters } from './getMyLetters';
import { looks, type Look } from './looks';
import { LetterRow } from './LetterRow';

/**
 * Versions without a heading are left out before the language is chosen. If that yields nothing,
 * the first version stands in, even without a heading, and a record with no content gives an empty
 * list and so no row.
 */
const toRead = ({ content }: LetterRecord) =>
  inReadersLanguage(content.filter(({ heading }) => heading)) ?? content.slice(0, 1);

export const MyLettersList = () => {
  const dispatch = useDispatch();
  const { response, lettersRead } = useSelector((tree: RootState) => tree.letterContentState);
  const { freshness, tryAgain } = useRefresh(getMyLetters, undefined, (reply) => setLetterState(reply)(dispatch));

  // Matched by id, so a letter counts as read for every version that shares that id.
  const isRead = (letter: LetterContent) => lettersRead.some(({ id }) => id === letter.id);
  const open = (letter: LetterContent, { scene }: Look) => {
    // Recorded once: opening the letter again adds no second entry to the list of read ids.
    if (!isRead(letter)) setLetterReadState({ id: letter.id })(dispatch);
    // The letter itself travels as the input of the scene, which doesn't have to look it up again.
    router.jump(scene, letter);
  };

  // The loader takes the whole page while loading, even if the store already holds letters.
  if (freshness === 'loading') {
    return (
      <View style={[surface.fill, surface.centred]}>
        <AppLoader />
      </View>
    );
  }
  // The message with a retry needs both an empty list and a state other than fresh; a fresh reply
  // with no letters leaves the two headings alone. Records whose type is no key of looks aren't
  // drawn.
  return (
    <ScrollPage showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {response.length === 0 && freshness !== 'fresh' && (
        <NotHereYet text={Translation('components_MyLetters_MyLetterList_MyLettersList_1')} onTryAgain={tryAgain} />
      )}
      {Object.entries(looks).map(([kind, look]) => (
        <View key={kind} style={styles.kind}>
          <Heading style={styles.heading}>{Translation(look.heading)}</Heading>
          {response
            .filter(({ type }) => type === kind)
            .flatMap(toRead)
            .map((letter, at) => (
              <LetterRow
                key={at}
                letter={letter}
                look={look}
                isRead={isRead(letter)}
                onPress={() => open(letter, look)}
              />
            ))}
        </View>
      ))}
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { padding: space.m, gap: space.l },
  kind: { gap: space.s + space.xs },
  heading: { borderBottomWidth: 1, borderBottomColor: Colors.LIGHT_GREY, paddingBottom: space.s },
});
