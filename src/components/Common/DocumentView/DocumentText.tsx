import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DocumentFrameProps } from '@/platform/documentFrame.types';
import { space } from '@/theme';
import { AppText, Callable, Heading } from '../Text';
import { read, type Piece } from './pieces';

/** The text of a document, in letters as large as the phone is set to: nothing stands beside it that they could push away. */
export const DocumentText = ({ address: name, title, onReport }: DocumentFrameProps) => {
  const [pieces, setPieces] = useState<readonly Piece[]>([]);
  useEffect(() => {
    // The list of the files has no place in the start, to which the home page's documents belong.
    import('@/locales/documentText')
      .then(({ documentText }) => documentText(name))
      .then(
        (markdown) => {
          setPieces(read(markdown).pieces);
          onReport('shown');
        },
        () => onReport('unreachable'),
      );
  }, [name, onReport]);

  return (
    <ScrollView persistentScrollbar contentContainerStyle={styles.page}>
      {pieces
        .filter(({ text }) => text !== title)
        .map((piece, at) => (
          <Block key={at} {...piece} />
        ))}
    </ScrollView>
  );
};

const Block = ({ role, text }: Piece) => {
  if (role === 'title' || role === 'heading') return <Heading allowFontScaling>{text}</Heading>;
  const words = (
    <AppText allowFontScaling style={role === 'item' && styles.words}>
      <Callable>{text}</Callable>
    </AppText>
  );
  if (role === 'paragraph') return words;
  return (
    <View role="listitem" style={styles.item}>
      <AppText aria-hidden allowFontScaling>
        •
      </AppText>
      {words}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m },
  item: { flexDirection: 'row', gap: space.s },
  words: { flex: 1 },
});
