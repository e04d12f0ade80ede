/*
 * Lays out a therapist's page: a bar with one control on the left, the title or the logo, and
 * further controls on the right, with the content beneath. The bar uses up the top safe-area inset
 * and hands the rest down with top set to 0, so children that read the insets do not leave that
 * room a second time.
 */
import { use, type ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from '@/assets/images/icons/Icon';
import { NewLogoScreen } from '@/assets/images/Logo/LogoScreen';
import { Picture } from '@/components/Common/Picture';
import { IconButton } from '@/components/Common/Tap';
import { Heading } from '@/components/Common/Text';
import { handleGenericBack } from '@/navigation/back';
import { ShownContext } from '@/navigation/useScreenFrame';
import { Colors, space, surface } from '@/theme';

interface Control {
  icon: IconName;
  /**
   * Also the React key among the controls on the right, so no two of them may share a label.
   */
  label: string;
  onPress: () => void;
}

interface Props {
  /** Without one, the app's name stands there. */
  title?: string;
  left?: Control;
  right?: readonly Control[];
  children: ReactNode;
}

const back: Control = { icon: 'chevron-left', label: 'Back', onPress: handleGenericBack };

export const refresh = (onPress: () => void): Control => ({ icon: 'replay', label: 'Refresh', onPress });

/** A therapist's page under a bar of its own, from which no way leads to the members' pages. */
export const ExpertPage = ({ title, left = back, right = [], children }: Props) => {
  // With a top inset of 40 the bar is padded by 40 plus space.s, and the children read 0.
  const edges = useSafeAreaInsets();
  // A mounted StatusBar acts on the whole app, so a page that is not shown leaves it out.
  const shown = use(ShownContext);
  return (
    <View style={surface.page}>
      {shown && <StatusBar barStyle="dark-content" />}
      <View style={[styles.bar, { paddingTop: edges.top + space.s }]}>
        <IconButton {...left} color={Colors.CHETWODE_BLUE} />
        <View style={surface.fill}>
          {title ? (
            <Heading numberOfLines={2}>{title}</Heading>
          ) : (
            <Picture of={NewLogoScreen} screen="ExpertSideDashboard" style={styles.logo} />
          )}
        </View>
        {right.map((control) => (
          <IconButton key={control.label} {...control} color={Colors.CHETWODE_BLUE} />
        ))}
      </View>
      <SafeAreaInsetsContext value={{ ...edges, top: 0 }}>{children}</SafeAreaInsetsContext>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { ...surface.row, gap: space.xs, padding: space.s, borderBottomWidth: 1, borderBottomColor: Colors.WHISPER },
  logo: { width: 110, height: 40 },
});
