import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/state/alerts';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { GetCurrentLocale, Translation } from '@/locales';
import { noteFailure } from '@/platform/debugLog';
import { Colors, relativeHeight, space, text } from '@/theme';

interface LanguageOption {
  key: string;
  text: string;
  doneText: string;
}

const options: readonly LanguageOption[] = [
  { key: 'en-in', text: 'English', doneText: 'Done' },
  { key: 'kn', text: 'ಕನ್ನಡ', doneText: 'ಮಾಡಲಾಗಿದೆ' },
];

/** A phone set to Hindi shows the app in Hindi, though the list does not offer it yet. */
const doneIn = (locale: string): string =>
  locale === 'hi' ? 'पूर्ण' : (options.find(({ key }) => key === locale)?.doneText ?? 'ಮಾಡಲಾಗಿದೆ');

/** Loaded late, so that the words of the first screen do not wait for the kit that all drawings are made of. */
const Speakers: Drawing = (size) => {
  const [Drawn, setDrawn] = useState<Drawing>();
  useEffect(() => {
    import('@/assets/images/SelectLanguage/SelectYourLanguage').then(
      ({ SelectYourLanguage }) => setDrawn(() => SelectYourLanguage),
      noteFailure('No picture of the speakers'),
    );
  }, []);
  return Drawn && <Drawn {...size} />;
};

const notSaved = () => showAlert({ title: Translation('components_FRE_LanguageChoice_1') });

interface Props {
  screen: string;
  onDone: (locale: string) => Promise<void>;
}

/** Literal texts only: the person may not read the language that the app is in. */
export const LanguageChoice = ({ screen, onDone }: Props) => {
  const [locale, setLocale] = useState(GetCurrentLocale);
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Picture of={Speakers} screen={screen} line={32} style={styles.picture} />
      <View style={styles.choice}>
        <ChoiceList
          look="bar"
          required
          label="Language, ಭಾಷೆ"
          color={Colors.COLUMBIA_BLUE}
          options={options}
          chosen={[locale]}
          onChange={([key]) => key && setLocale(key)}
        />
        <AppText style={[text.small, text.centred]}>Your language preferences can be changed at any time.</AppText>
      </View>
      <TextButton text={doneIn(locale)} onPress={() => onDone(locale).catch(notSaved)} />
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', padding: space.l, gap: space.l },
  picture: { height: relativeHeight(2.6) },
  choice: { gap: space.m },
});
