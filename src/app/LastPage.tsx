/*
 * Shows an apology, two buttons that open call addresses and one that restarts the app. Its words
 * come from three JSON files imported with the code, and each render picks one of them by the
 * current locale. Both call buttons are drawn from one list, so they differ only in number, words
 * and colour.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { EMERGENCY, TELE_MANAS, callAddress } from '@/components/Common/Text/callNumbers';
import { GetCurrentLocale } from '@/locales';
import english from '@/locales/texts/en-in/lastPage.json';
import hindi from '@/locales/texts/hi/lastPage.json';
import kannada from '@/locales/texts/kn/lastPage.json';
import { openLink } from '@/platform/links';
import { restartApp } from '@/platform/restart';
import { Colors } from '@/theme/Colors';

const ownTexts = () => {
  try {
    // A locale without an entry here, such as 'en-in', gives undefined and so falls to English.
    return { hi: hindi, kn: kannada }[GetCurrentLocale()] ?? english;
  } catch {
    // This runs during rendering, so a lookup that throws would otherwise take down the page that
    // has to stand after a failure.
    return english;
  }
};

/** What is left when the app cannot go on. It needs no state, text table or font, since any of them may be why. */
export const LastPage = () => {
  const texts = ownTexts();
  // The number also serves as the React key, so no two entries may share one.
  const lines = [
    { number: EMERGENCY, words: texts.lastPage_danger, backgroundColor: Colors.MISTY_ROSE },
    { number: TELE_MANAS, words: texts.lastPage_talk, backgroundColor: Colors.AERO_BLUE },
  ];
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.column}>
      <Text role="alert" style={[styles.words, styles.sorry]}>
        {texts.lastPage_sorry}
      </Text>
      {lines.map(({ number, words, backgroundColor }) => (
        <Pressable
          key={number}
          role="link"
          onPress={() => void openLink(callAddress(number))}
          style={[styles.button, { backgroundColor }]}
        >
          <Text style={[styles.words, styles.strong]}>{words}</Text>
        </Pressable>
      ))}
      <Pressable role="button" onPress={() => void restartApp()} style={[styles.button, styles.again]}>
        <Text style={styles.words}>{texts.lastPage_again}</Text>
      </Pressable>
    </ScrollView>
  );
};

/**
 * With flexGrow the column fills the page, so a few lines sit in the middle, while larger text
 * makes it grow and scroll.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.WHITE },
  column: {
    flexGrow: 1,
    justifyContent: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    gap: 12,
    paddingHorizontal: 24,
    paddingVertical: 64,
  },
  words: { fontSize: 17, textAlign: 'center', color: Colors.GREY_24 },
  sorry: { fontSize: 19, marginBottom: 16 },
  strong: { fontWeight: 'bold' },
  button: { minHeight: 56, justifyContent: 'center', borderRadius: 12, padding: 12 },
  again: { marginTop: 16, borderWidth: 1, borderColor: Colors.GREY_24 },
});
