import type { Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { surface } from '@/theme';

/** A page that scrolls as a whole. Its ends keep clear of the phone's own bars, and its fields of the keyboard. */
export const ScrollPage = ({
  contentContainerStyle,
  children,
  ...rest
}: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" style={[surface.page, { paddingTop: top }]}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        {...rest}
        contentContainerStyle={[styles.grows, { paddingBottom: bottom }]}
      >
        <View style={[styles.grows, contentContainerStyle]}>{children}</View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ grows: { flexGrow: 1 } });
