/*
 * Builds a picture, an underlined title and a paragraph, and gives them to `Pages` as its single
 * step. The theme's main colour goes to both the line under the title and `Pages`, and
 * `onPressNext` becomes that step's `next`.
 */
import { StyleSheet, View } from 'react-native';
import { relativeFontSize, type FeatureTheme } from '@/theme';
import { Art, Pages, Paragraph, Title } from './Pages';
import type { Drawing } from './Picture';
import { useScreenFrame } from '@/navigation/useScreenFrame';

interface Props {
  Image: Drawing;
  journeyText: string;
  descriptionText: string;
  onPressNext: () => void;
  theme: FeatureTheme;
}

/** A feature's welcome page. */
export const Intro = ({ Image, journeyText, descriptionText, onPressNext, theme }: Props) => {
  useScreenFrame({ source: 'src/components/Common/Intro' });
  const content = (
    <>
      <Art of={Image} size="large" line={22} />
      <View style={[styles.title, { borderBottomColor: theme.MAIN_COLOR }]}>
        <Title align="left">{journeyText}</Title>
      </View>
      <Paragraph align="left">{descriptionText}</Paragraph>
    </>
  );
  // `start` and the key in `steps` must stay the same word.
  return <Pages start="welcome" color={theme.MAIN_COLOR} steps={{ welcome: { content, next: onPressNext } }} />;
};

/**
 * Only the line's width is fixed here; its colour depends on the theme, so it is added while
 * rendering.
 */
const styles = StyleSheet.create({ title: { borderBottomWidth: relativeFontSize(6), paddingBottom: 4 } });
