import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { space, surface } from '@/theme';
import { useReaderFollows } from '../useReaderFollows';
import { KeyboardRoom } from './KeyboardRoom';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The way on, which stays in reach however long the page is. */
  footer?: ReactNode;
}

/** A page that scrolls as a whole. Its ends keep clear of the phone's own bars, and its fields of the keyboard. */
export const ScrollPage = ({ contentContainerStyle, children, footer, ...rest }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  const above = useReaderFollows('page');
  return (
    <KeyboardRoom style={[surface.page, { paddingTop: top }]}>
      <View ref={above} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...rest}
        contentContainerStyle={[styles.grows, { paddingBottom: footer ? 0 : bottom }]}
      >
        <View style={[styles.grows, contentContainerStyle]}>{children}</View>
      </ScrollView>
      {footer && <View style={[styles.footer, { paddingBottom: bottom + space.m }]}>{footer}</View>}
    </KeyboardRoom>
  );
};

const styles = StyleSheet.create({
  grows: { flexGrow: 1 },
  footer: { paddingHorizontal: space.m, paddingTop: space.s },
});
