/*
 * Keeps the phrases a member can say in a voice message and shows them, grouped by section, beside
 * the recorder. The sections fix the names under which the lines are stored, and `script` holds
 * the current lines, beginning with the default ones. The landing page writes the member's own
 * version into that draft, and the component here reads it when it draws, so the preparing has to
 * come before the recording page.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, Heading } from '@/components/Common/Text';
import { createDraft } from '@/state';
import { Colors, radius, space, text } from '@/theme';
import { look } from '../look';
import { recordText, scriptText } from '../texts';

/**
 * `as const` keeps each name a literal, from which the keys of `Script` are derived.
 */
export const scriptSections = [
  { name: 'initiate', title: scriptText(1), heading: scriptText(2) },
  { name: 'express', title: scriptText(8), heading: scriptText(9) },
  { name: 'ask', title: scriptText(12), heading: scriptText(13) },
] as const;

/**
 * A section added above without default lines in `script` no longer compiles.
 */
export type Script = Record<(typeof scriptSections)[number]['name'], readonly string[]>;

/** Lines to lean on while speaking; the person may make them their own. */
export const script = createDraft<Script>(() => ({
  initiate: ([3, 4, 5, 6, 7] as const).map(scriptText),
  express: ([10, 11] as const).map(scriptText),
  ask: ([14, 15] as const).map(scriptText),
}));

/**
 * The position serves as key because a member's own lines may repeat, and the text would then not
 * be unique.
 */
export const SupportScript = () => (
  <>
    <Heading style={text.subheading}>{recordText(11)}</Heading>
    {scriptSections.map(({ name, title }) => (
      <View key={name} style={look.notice}>
        <AppText style={text.bold}>{title}</AppText>
        <View style={styles.lines}>
          {script.get()[name].map((line, at) => (
            <AppText key={at} style={[text.small, styles.line]}>
              {line}
            </AppText>
          ))}
        </View>
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  lines: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  line: {
    maxWidth: '100%',
    color: Colors.GREY_24,
    backgroundColor: Colors.PATTERNS_BLUE,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
  },
});
