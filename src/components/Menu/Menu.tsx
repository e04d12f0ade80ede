/*
 * Offers the features a person can begin with, one card each, and carries out the choice. A press
 * on a card sets the first route, records the event, begins the feature with its home card and
 * clears the login flag in the store. The cards come from the options list, so a new choice needs
 * no change here. Going back is left to the caller through onBack.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { LogoScreen } from '@/assets/images/Logo/LogoScreen';
import { beginFeature } from '@/catalogue/startCards';
import type { PlainScene } from '@/navigation/sceneInputs';
import { useBackKey } from '@/navigation/useScene';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Shield, Tap } from '@/components/Common/Tap';
import { AppText, Heading, Inline } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { setLoginFre } from '@/state';
import { telemetryContext } from '@/telemetry';
import { radius, space, text } from '@/theme';
import { optionsData } from './choices';

/**
 * The caller owns the navigation: this page tells it which scene was chosen or that the person
 * wants to go back.
 */
interface Props {
  setInitialRoute: (scene: PlainScene) => void;
  onBack: () => void;
}

/** Where to begin. The choice opens the feature and prepares the home page for it. */
export const Menu = ({ setInitialRoute, onBack }: Props) => {
  useScreenFrame({ source: 'src/components/Menu/Menu' });
  // In React Native's own back handling, true means that the press has been dealt with, so the
  // default action doesn't follow.
  useBackKey(() => {
    onBack();
    return true;
  });
  const telemetry = use(telemetryContext);
  const dispatch = useDispatch();

  // The parameter type is taken from the options list itself, so the fields used here can't drift
  // from those the list offers. All four steps run in the same press, without waiting for one
  // another.
  const choose = ({ goto, telemetryData, homeSectionItem }: (typeof optionsData)[number]) => {
    setInitialRoute(goto);
    telemetry.trackEvent({ name: telemetryData });
    beginFeature(homeSectionItem, dispatch);
    setLoginFre(false)(dispatch);
  };

  // Each card is keyed by its scene, so two options may not lead to the same one. Its spoken label
  // joins the two texts with a space, just as they are shown.
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Picture of={LogoScreen} screen="Menu" line={67} style={styles.logo} />
      <Heading>{Translation('components_Menu_Menu_1')}</Heading>
      {optionsData.map((option) => (
        <Tap
          key={option.goto}
          role="menuitem"
          aria-label={`${option.textHighlight} ${option.text}`}
          onPress={() => choose(option)}
          style={[styles.card, { backgroundColor: option.backgroundColor }]}
        >
          <AppText>
            <Inline style={text.bold}>{option.textHighlight}</Inline>
            {` ${option.text}`}
          </AppText>
        </Tap>
      ))}
      {/* A choice here can't be taken back, so the second tap on the button before it makes none. */}
      <Shield />
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.m },
  logo: { height: 56 },
  card: { borderRadius: radius.l, padding: space.l },
});
