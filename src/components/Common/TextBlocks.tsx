import { StyleSheet, View } from 'react-native';
import { Colors, space, text } from '@/theme';
import { Bullets } from './Pages';
import { Picture, type Drawing } from './Picture';
import { AppText, Callable, Heading } from './Text';

export interface TextBlock {
  title: string;
  /** One text is a paragraph or several with empty lines between them; a list becomes its points. */
  body: string | readonly string[];
  picture?: Drawing;
}

/** Something to read in parts, each under a heading of its own. */
export const TextBlocks = ({ blocks }: { blocks: readonly TextBlock[] }) => (
  <View style={styles.blocks}>
    {blocks.map(({ title, body, picture }, at) => (
      <View key={title} style={styles.block}>
        <View style={styles.top}>
          <Heading style={styles.title}>{title}</Heading>
          {picture && <Picture of={picture} line={at} style={styles.picture} />}
        </View>
        {typeof body === 'string' ? (
          body.split('\n\n').map((paragraph) => (
            <AppText key={paragraph}>
              <Callable>{paragraph.trim()}</Callable>
            </AppText>
          ))
        ) : (
          <Bullets
            items={body.map((point) => (
              <Callable key={point}>{point}</Callable>
            ))}
          />
        )}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  blocks: { gap: space.xl },
  block: { gap: space.s + 4 },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { ...text.heading, flex: 1, color: Colors.GREY_24 },
  picture: { width: 88, height: 88 },
});
