import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { router } from '@/navigation/router';
import { urlMapping } from '@/navigation/urlMapping';
import { leadsOutside } from '@/platform/links';
import { Colors, inkOn, space, text } from '@/theme';
import { openOutside } from '../openOutside';
import { AppText, Callable, Inline, Link } from '../Text';
import { parseHtml, type Run } from './parseHtml';

interface Props {
  html: string;
  align?: 'left' | 'center';
  ground?: string;
  /** Links show as plain words: for a text by somebody else, whose links are not meant for this reader. */
  withoutLinks?: boolean;
}

/** What a link does: it opens a scene of the app, or leads out of it. One that leads nowhere shows as plain words. */
const follow = (address: string): (() => void) | undefined => {
  const scene = urlMapping.get(address);
  if (scene) return () => router.push(scene);
  return leadsOutside(address) ? () => void openOutside(address) : undefined;
};

/** A text with markup. */
export const HtmlText = ({ html, align = 'left', ground = Colors.WHITE, withoutLinks }: Props) => {
  const blocks = useMemo(() => parseHtml(html), [html]);
  return (
    <View style={styles.blocks}>
      {blocks.map(({ kind, runs }, at) => (
        <View key={at} role={kind === 'item' ? 'listitem' : undefined} style={kind === 'item' && styles.item}>
          {kind === 'item' && (
            <AppText aria-hidden style={styles.bullet}>
              •
            </AppText>
          )}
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
  const open = link === undefined ? undefined : follow(link);
  if (!open) {
    return (
      <Inline style={[style, color ? { color: inkOn(ground, color) } : null]}>
        <Callable>{words}</Callable>
      </Inline>
    );
  }
  return (
    <Link style={style} color={color} ground={ground} onPress={open}>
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
