/*
 * Shows a greeting, a question with its choices and a Next button that asks the parent to show the
 * menu. The choices stay in the component's own state and are not handed on with that call.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LogoScreen } from '@/assets/images/Logo/LogoScreen';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, space } from '@/theme';
import { choicesData } from './choices';

/** What brings the person here. Nobody keeps the answer: it is asked so that they can ask it themselves. */
export const AppMotivation = ({ setShowMenu }: { setShowMenu: (show: boolean) => void }) => {
  useScreenFrame({ source: 'src/components/AppMotivation/AppMotivation' });
  // An empty list is a valid answer: it changes the colour of the Next button, but the button
  // still works.
  const [chosen, setChosen] = useState<readonly string[]>([]);
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Picture of={LogoScreen} screen="AppMotivation" line={80} style={styles.logo} />
      <Heading>{Translation('component_key_HI_FRIEND')}</Heading>
      <AppText>{Translation('components_AppMotivation_AppMotivation_1')}</AppText>
      <ChoiceList
        label={Translation('components_AppMotivation_AppMotivation_1')}
        color={Colors.VERY_SOFT_BLUE}
        options={choicesData}
        chosen={chosen}
        onChange={setChosen}
      />
      <TextButton
        text={Translation('component_key_NEXT')}
        label="Next Button"
        color={chosen.length ? Colors.VERY_SOFT_VIOLET : Colors.VERY_PALE_BLUE}
        onPress={() => setShowMenu(true)}
        style={styles.next}
      />
    </ScrollPage>
  );
};

/**
 * With flexGrow the content fills at least the height of the page, so that short content can be
 * centred, while longer content can still grow and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.m },
  logo: { height: 56 },
  next: { alignSelf: 'stretch', marginTop: space.s },
});
