/*
 * Lists two coloured lines, each of which hands a tel: link to openOutside when tapped. Everything
 * about a line sits in one constant table, and the component only translates and draws it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import { openOutside } from './openOutside';

/**
 * The digits serve as list key and as dial link, 112 becoming tel:112, and are not drawn
 * themselves; a translated text that quotes them must be changed together with them. The texts are
 * kept as keys and translated at each render.
 */
const lines = [
  {
    number: '14416',
    what: 'components_Home_Home_talk_1',
    whom: 'components_Home_Home_talk_2',
    color: Colors.AERO_BLUE,
  },
  {
    number: '112',
    what: 'components_Home_Home_danger_1',
    whom: 'components_Home_Home_danger_2',
    color: Colors.MISTY_ROSE,
  },
] as const;

/** Two numbers that answer at any hour, one tap away; a call needs no internet. */
export const HelpNow = () => (
  <View style={styles.lines}>
    {lines.map(({ number, what, whom, color }) => (
      <Tap
        key={number}
        role="link"
        aria-label={`${Translation(what)}. ${Translation(whom)}`}
        onPress={() => void openOutside(`tel:${number}`)}
        style={[styles.line, { backgroundColor: color }]}
      >
        <Icon name="phone" size={20} color={inkOn(color, Colors.GREY_24)} />
        <View style={surface.fill}>
          <AppText style={[text.small, styles.what]}>{Translation(what)}</AppText>
          <AppText style={text.small}>{Translation(whom)}</AppText>
        </View>
      </Tap>
    ))}
  </View>
);

/**
 * The side padding is part of the component, so a parent that pads as well would indent the lines
 * twice.
 */
const styles = StyleSheet.create({
  lines: { gap: space.s, paddingHorizontal: space.l },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  what: { color: Colors.GREY_24, fontWeight: 'bold' },
});
