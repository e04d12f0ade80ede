import type { ReactNode, Ref } from 'react';
import { ActivityIndicator, RefreshControl, StyleSheet, View, type ScrollView } from 'react-native';
import { ScrollPage } from '@/components/Common/Screen';
import { TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, space, text } from '@/theme';
import type { Loaded } from '../Client/useLoaded';
import { ACCENT, look } from '../look';
import { remedy } from '../texts';

interface PageProps {
  onPull: () => void;
  ground?: string;
  children: ReactNode;
  ref?: Ref<ScrollView>;
}

/** A page of things from the backend. A browser cannot pull, so each has a button for it too. */
export const LoadedPage = ({ onPull, ground, children, ref }: PageProps) => (
  <ScrollPage
    ref={ref}
    refreshControl={<RefreshControl refreshing={false} onRefresh={onPull} />}
    contentContainerStyle={[look.page, { backgroundColor: ground }]}
  >
    {children}
  </ScrollPage>
);

interface StateProps {
  of: Pick<Loaded<unknown>, 'isLoading' | 'failed' | 'reload'>;
  /** Says what is missing. */
  missing: string;
  /** Beside the spinner. */
  waiting?: string;
}

/** A spinner while something loads, and a way to try again when it could not. */
export const LoadState = ({ of: { isLoading, failed, reload }, missing, waiting }: StateProps) => {
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        {waiting && <AppText>{waiting}</AppText>}
        <ActivityIndicator color={ACCENT} />
      </View>
    );
  }
  if (!failed) return null;
  return (
    <View role="alert" style={[look.panel, styles.failed]}>
      <AppText style={text.centred}>{`${missing} ${remedy(failed)}`}</AppText>
      <TextButton text={Translation('components_Home_ResourceModal_retry')} color={ACCENT} onPress={reload} />
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: { flexDirection: 'row', justifyContent: 'center', gap: space.s },
  failed: { backgroundColor: Colors.LIGHT_YELLOW },
});
