/*
 * Shows one letter as a single page with a card, an optional recording and a button back to the
 * list. Its type picks the look, from which the stamp, the page colour and the handwriting colour
 * follow. Every field may be missing, since the page can be opened without a letter, so each part
 * has a substitute or is left out.
 */
import { StyleSheet, View } from 'react-native';
import { Pages, Paragraph, Title } from '@/components/Common/Pages';
import { Picture } from '@/components/Common/Picture';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { LetterContent } from '@/state';
import { Colors, inkOn, space, surface, text } from '@/theme';
import { AudioMessage } from './AudioMessage';
import { looks } from './looks';

/** One letter, in the look of its kind. */
export const MyLetters = ({ type, heading, text: words, audioLink, audioText }: Partial<LetterContent>) => {
  // Any type but "reflective", a missing one included, takes the challenging look.
  const look = type === 'reflective' ? looks.reflective : looks.challenging;
  // Shared by the greeting and the signature. The ink is worked out against the card's own
  // background, so the two colours have to change together.
  const handwritten = [text.bold, text.italic, { color: inkOn(Colors.WHITE_SMOKE, look.color) }];

  // An empty heading or audio link removes its part, and an empty text gives way to a standard
  // one.
  const content = (
    <>
      <View style={styles.card}>
        <View style={styles.top}>
          <AppText style={[handwritten, surface.fill]}>{Translation('component_key_DEAR_FRIEND')}</AppText>
          <Picture of={look.stamp} screen="Myletters" line={99} style={styles.stamp} />
        </View>
        {!!heading && <Title>{heading}</Title>}
        <Paragraph align="left">{words || Translation('components_MyLetters_MyLetters_2')}</Paragraph>
        <View>
          <AppText>{Translation('component_key_WITH_GRATITUDE')}</AppText>
          <AppText style={handwritten}>{Translation('component_key_PELORIN')}</AppText>
        </View>
      </View>
      {!!audioLink && <AudioMessage address={audioLink} caption={audioText} look={look} />}
    </>
  );
  // Goes back to the list as a named scene and doesn't depend on which scene came just before.
  const done = { text: Translation('component_key_Done'), way: { popTo: Scenes.MY_LETTERS_LIST } };

  return <Pages start="letter" color={look.color} steps={{ letter: { content, fromTop: true, buttons: [done] } }} />;
};

const styles = StyleSheet.create({
  card: { ...surface.card, backgroundColor: Colors.WHITE_SMOKE, marginHorizontal: -space.s, gap: space.m },
  top: { flexDirection: 'row', alignItems: 'flex-end' },
  stamp: { width: 88, height: 64 },
});
