import { createContext, use, useCallback, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { space } from '@/theme';

const FollowContext = createContext<() => void>(() => undefined);

/** To be called just before a row appears above the field in use, which it would push behind the keyboard. */
export const useFollowGrowth = (): (() => void) => use(FollowContext);

/** The blocks of one step. They scroll, and the buttons below them don't. */
export const StepScroll = ({ fromTop, children }: { fromTop?: boolean; children: ReactNode }) => {
  const view = useRef<ScrollView>(null);
  const now = useRef({ y: 0, height: 0, follows: false });
  const follow = useCallback(() => {
    now.current.follows = true;
  }, []);

  const resized = (_: number, height: number) => {
    const { y, height: before, follows } = now.current;
    if (follows && height > before) view.current?.scrollTo({ y: y + height - before, animated: false });
    now.current = { y, height, follows: false };
  };

  return (
    <ScrollView
      ref={view}
      persistentScrollbar
      style={styles.view}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        now.current.y = nativeEvent.contentOffset.y;
      }}
      onContentSizeChange={resized}
      contentContainerStyle={[styles.content, fromTop && styles.fromTop]}
    >
      <FollowContext value={follow}>{children}</FollowContext>
    </ScrollView>
  );
};

/** A browser would scroll to the line that is written on, and leave the count beneath it out of sight. */
const asOnPhones = { scrollPaddingBottom: 40 };

const styles = StyleSheet.create({
  view: { flexGrow: 1, ...asOnPhones },
  content: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.m },
  fromTop: { justifyContent: 'flex-start' },
});
