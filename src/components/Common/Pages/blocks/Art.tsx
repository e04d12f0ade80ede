import { StyleSheet } from 'react-native';
import { relativeHeight } from '@/theme';
import { useScene } from '@/components/AppNavigator/SceneHost';
import { Picture, type Drawing } from '../../Picture';

const heights = { small: relativeHeight(7), medium: relativeHeight(4), large: relativeHeight(2.6) };

/** A drawing on a page, as wide as the page allows. */
export const Art = ({ of, size = 'medium', line }: { of: Drawing; size?: keyof typeof heights; line?: number }) => {
  const scene = useScene();
  return <Picture of={of} screen={scene?.key ?? 'start'} line={line} style={[styles.art, { height: heights[size] }]} />;
};

const styles = StyleSheet.create({ art: { width: '100%', alignSelf: 'center' } });
