/*
 * Shows the banner at the full width of its parent and takes the height from the ratio, so that a
 * width of 330 gives 121.
 */
import { StyleSheet } from 'react-native';
import { MySpaceBanner } from '@/assets/images/MySpace/MySpaceBanner';
import { Picture } from '@/components/Common/Picture';
import { useScreenFrame } from '@/navigation/useScreenFrame';

export const Header = () => {
  useScreenFrame({ source: 'src/components/MySpace/Header' });
  return <Picture of={MySpaceBanner} screen="Header" line={18} style={styles.banner} />;
};

const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 30 / 11 } });
