import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { router } from '@/navigation/router';
import { urlMapping } from '@/navigation/urlMapping';
import { openLink } from '@/platform/links';
import { Colors, inkOn, space, text } from '@/theme';
import { AppText, Callable, Inline, Link } from '../Text';
import { parseHtml, type Run } from './parseHtml';

interface Props {
  html: string;
  align?: 'left' | 'center';
  ground?: string;
  /** Links show as plain words: for a text by somebody else, whose links are not meant for this reader. */
  withoutLinks?: boolean;
}

/** A link inside a text: to a scene of the app, or out of it. Anything else leaves the person where they are. */
const follow = (address: string): void => {
  const scene = urlMapping[address];
  if (scene) router.push(scene);
  else void openLink(address);
};

/** A text with markup. */
export const HtmlText = ({ html, align = 'left', ground = Colors.WHITE, withoutLinks }: Props) => {
  const blocks = useMemo(() => parseHtml(html), [html]);
  return (
    <View style={styles.blocks}>
      {blocks.map(({ kind, runs }, at) => (
        <View key={at} role={kind === 'item' ? 'listitem' : undefined} style={kind === 'item' && styles.item}>
          {kind === 'item' && <AppText style={styles.bullet}>•</AppText>}
          <AppText style={kind === 'item' ? styles.words : { textAlign: align }}>
            {runs.map((run, index) => (
              <Words key={index} run={withoutLinks ? { ...run, link: undefined } : run} ground={ground} />
            ))}
          </AppText>
        </View>
      ))}
    </View>
  );
};

const Words = ({ run, ground }: { run: Run; ground: string }) => {
  const { text: words, bold, italic, color, link } = run;
  const style = [bold && text.bold, italic && text.italic];
  if (!link) {
    return (
      <Inline style={[style, color ? { color: inkOn(ground, color) } : null]}>
        <Callable>{words}</Callable>
      </Inline>
    );
  }
  return (
    <Link style={style} color={color} ground={ground} onPress={() => follow(link)}>
      {words}
    </Link>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: space.s + 2 },
  item: { flexDirection: 'row', gap: space.s },
  bullet: { minWidth: 12 },
  words: { flex: 1 },
});
