import type { ReactElement, ReactNode, Ref } from 'react';
import { ActivityIndicator, FlatList, RefreshControl, StyleSheet, View, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Announced } from '@/components/Common/Announced';
import { ScrollPage } from '@/components/Common/Screen';
import { TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, space, surface, text } from '@/theme';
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

interface ListProps<Item> extends StateProps {
  items: readonly Item[];
  row: (item: Item, at: number) => ReactElement;
  above?: ReactNode;
  below?: ReactNode;
}

/**
 * Conversations of which only those in sight are drawn: a therapist may have thousands. So what went wrong is told above
 * the list, wherever it was scrolled to.
 */
export const LoadedList = <Item extends { id: string }>({ items, row, above, below, ...state }: ListProps<Item>) => {
  const { top, bottom } = useSafeAreaInsets();
  const { reload, failed } = state.of;
  const loadState = <LoadState {...state} />;
  return (
    <View style={[surface.page, { paddingTop: top }]}>
      {failed && <View style={look.page}>{loadState}</View>}
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => row(item, index)}
        initialNumToRender={10}
        windowSize={3}
        refreshControl={<RefreshControl refreshing={false} onRefresh={reload} />}
        ListHeaderComponent={<View style={styles.above}>{above}</View>}
        ListFooterComponent={
          <View style={styles.below}>
            {below}
            {!failed && loadState}
          </View>
        }
        contentContainerStyle={{ padding: space.m, paddingBottom: bottom + space.m }}
      />
    </View>
  );
};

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
  const says = `${missing} ${remedy(failed)}`;
  return (
    <Announced role="alert" says={says} style={[look.panel, styles.failed]}>
      <AppText style={text.centred}>{says}</AppText>
      <TextButton text={Translation('components_Home_ResourceModal_retry')} color={ACCENT} onPress={reload} />
    </Announced>
  );
};

const styles = StyleSheet.create({
  above: { gap: space.m, paddingBottom: space.m },
  below: { gap: space.m, paddingTop: space.m },
  waiting: { flexDirection: 'row', justifyContent: 'center', gap: space.s },
  failed: { backgroundColor: Colors.LIGHT_YELLOW },
});
