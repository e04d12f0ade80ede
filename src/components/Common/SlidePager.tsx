import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackKey } from '@/navigation/useScene';
import { Colors, space } from '@/theme';
// The first tour belongs to the start, which has no use for all the other blocks.
import { Art } from './Pages/blocks/Art';
import { Paragraph, Title } from './Pages/blocks/texts';
import { inOrder } from './Pages/page';
import { Pages } from './Pages/Pages';
import type { Drawing } from './Picture';
import { TextButton } from './Tap';

export interface Slide {
  key: string;
  imageComponent: Drawing;
  title: string;
  text: string;
  /** For a drawing that has the slide to itself: its ground, and what it tells those who can't see it. */
  full?: { ground: string; says: string };
}

interface Props {
  slides: readonly Slide[];
  next: string;
  done: string;
  onDone: () => void;
}

/** A tour: a picture, a title and a text a page, dots that say how far it goes, and one way on. */
export const SlidePager = ({ slides, next, done, onDone }: Props) => {
  const insets = useSafeAreaInsets();
  const steps = inOrder(
    slides.map(({ key, imageComponent, title, text, full }) => ({
      id: key,
      ground: full?.ground,
      content: (
        <>
          <Art of={imageComponent} size={full ? 'full' : 'large'} says={full?.says} />
          {title !== '' && <Title>{title}</Title>}
          {text !== '' && <Paragraph>{text}</Paragraph>}
        </>
      ),
    })),
    { last: onDone },
  );
  return (
    <Pages
      steps={steps}
      start={slides[0]?.key ?? ''}
      color={Colors.CHETWODE_BLUE}
      footer={({ step }, press) => (
        <View style={[styles.footer, { paddingBottom: insets.bottom + space.l }]}>
          <View aria-hidden style={styles.dots}>
            {slides.map(({ key }) => (
              <View key={key} style={[styles.dot, key === step && styles.current]} />
            ))}
          </View>
          <TextButton text={step === slides.at(-1)?.key ? done : next} onPress={() => press.next?.()} />
          <BackKey press={press.previous} />
        </View>
      )}
    />
  );
};

/** The tour has no button back, but the phone has one. */
const BackKey = ({ press }: { press?: () => void }) => {
  useBackKey(() => {
    press?.();
    return Boolean(press);
  });
  return null;
};

const styles = StyleSheet.create({
  footer: { paddingHorizontal: space.l, gap: space.m },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: space.s },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: Colors.LIGHT_GREY },
  current: { backgroundColor: Colors.DARK_GREY },
});
