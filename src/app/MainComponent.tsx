import { AppState, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics, type Metrics } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { openTappedNotification } from '@/components/AppNavigator/notifications';
import { AlertHost } from '@/components/Common/Dialog/AlertHost';
import { configurePushNotification } from '@/platform/push';
import { persistor, store } from '@/state';
import { TelemetryController } from '@/telemetry';
import { Colors, WINDOW_DIMENSIONS } from '@/theme';
import { App } from './App';

configurePushNotification(openTappedNotification);

// A phone may close an app that nobody looks at, so the last answer can't wait for its turn to be written.
AppState.addEventListener('change', (state) => {
  if (state !== 'active') persistor.flush().catch(() => {});
});

const { WIDTH: width, HEIGHT: height } = WINDOW_DIMENSIONS;

/** A browser tells of no edges. Without any, nothing would show before they are measured. */
const metrics: Metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const MainComponent = () => (
  <View style={styles.window}>
    <StatusBar barStyle="dark-content" />
    <SafeAreaProvider initialMetrics={metrics} style={styles.column}>
      <Provider store={store}>
        <TelemetryController>
          <App />
          <AlertHost />
        </TelemetryController>
      </Provider>
    </SafeAreaProvider>
  </View>
);

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Colors.WHISPER },
  column: { flex: 1, width: '100%', maxWidth: Math.max(width, 320), backgroundColor: Colors.WHITE },
});
