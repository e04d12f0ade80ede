/*
 * Frames the app as a centred column on a coloured ground and hands safe area measures to what it
 * holds. The alert host sits inside the same provider as the children, so it can read those
 * measures too.
 */
import type { ReactNode } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';
import { AlertHost } from '@/components/Common/Dialog/AlertHost';
import { Colors, WINDOW_DIMENSIONS } from '@/theme';

/**
 * Read once as the module loads, so a later change of the window does not reach the figures below.
 */
const { WIDTH: width, HEIGHT: height } = WINDOW_DIMENSIONS;

/** A browser tells of no edges. Without any, nothing would show before they are measured. */
const metrics: Metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** What stands around every screen. */
export const Window = ({ children }: { children: ReactNode }) => (
  <View style={styles.window}>
    <StatusBar barStyle="dark-content" />
    <SafeAreaProvider initialMetrics={metrics} style={styles.column}>
      {children}
      <AlertHost />
    </SafeAreaProvider>
  </View>
);

/**
 * The cap is never below 320: a width of 280 gives 320, and one of 412 stays 412.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Colors.WHISPER },
  column: { flex: 1, width: '100%', maxWidth: Math.max(width, 320), backgroundColor: Colors.WHITE },
});
