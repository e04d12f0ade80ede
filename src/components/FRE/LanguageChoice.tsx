import { useEffect, useState, type ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '@/state/alerts';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { GetCurrentLocale, Translation } from '@/locales';
import { noteFailure } from '@/platform/debugLog';
import { getDeviceLocale } from '@/platform/device';
import { Colors, relativeHeight, space, text } from '@/theme';

const english = {
  key: 'en-in',
  text: 'English',
  language: 'Language',
  notice: 'Your language preferences can be changed at any time.',
  done: 'Done',
};
const kannada = {
  key: 'kn',
  text: 'ಕನ್ನಡ',
  language: 'ಭಾಷೆ',
  notice: 'ಭಾಷೆಯನ್ನು ಯಾವಾಗ ಬೇಕಾದರೂ ಬದಲಿಸಬಹುದು.',
  done: 'ಮಾಡಲಾಗಿದೆ',
};
const hindi = {
  key: 'hi',
  text: 'हिंदी',
  language: 'भाषा',
  notice: 'भाषा कभी भी बदली जा सकती है।',
  done: 'पूर्ण',
};

/** Whoever came to the app in Hindi, because the phone speaks it, must find the way back. */
const offered = () =>
  GetCurrentLocale() === 'hi' || getDeviceLocale().startsWith('hi_') ? [english, kannada, hindi] : [english, kannada];

/** Comes a moment later, so that the question does not wait for the kit that all drawings are made of. */
const late = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  function Late(props: Props) {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();
    useEffect(() => {
      load().then((found) => setLoaded(() => found), noteFailure('The language choice is not whole'));
    }, []);
    return Loaded && <Loaded {...props} />;
  };

const Speakers = late(
  async () => (await import('@/assets/images/SelectLanguage/SelectYourLanguage')).SelectYourLanguage,
);
const HelpNow = late(async () => (await import('@/components/Common/HelpNow')).HelpNow);

const notSaved = () => showAlert({ title: Translation('components_FRE_LanguageChoice_1') });

interface Props {
  screen: string;
  onDone: (locale: string) => Promise<void>;
}

/** Literal texts only: the person may not read the language that the app is in. */
export const LanguageChoice = ({ screen, onDone }: Props) => {
  const [options] = useState(offered);
  const [locale, setLocale] = useState(GetCurrentLocale);
  const { notice, done } = options.find(({ key }) => key === locale) ?? kannada;
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Picture of={Speakers} screen={screen} line={32} style={styles.picture} />
      <View style={styles.choice}>
        <ChoiceList
          look="bar"
          required
          label={options.map(({ language }) => language).join(', ')}
          color={Colors.COLUMBIA_BLUE}
          options={options}
          chosen={[locale]}
          onChange={([key]) => key && setLocale(key)}
        />
        <AppText style={[text.small, text.centred]}>{notice}</AppText>
      </View>
      <View style={styles.help}>
        <HelpNow anyLanguage />
      </View>
      <TextButton text={done} onPress={() => onDone(locale).catch(notSaved)} />
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-evenly', padding: space.l, gap: space.l },
  picture: { height: relativeHeight(7) },
  choice: { gap: space.m },
  // The room of two boxes with two lines each: nothing moves under the finger when they come.
  help: { minHeight: 4 * text.small.lineHeight + 5 * space.s },
});
