import { use, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { openTappedNotification } from '@/components/AppNavigator/notifications';
import { AlertHost } from '@/components/Common/Dialog/AlertHost';
import { configurePushNotification } from '@/platform/push';
import { persistor, store } from '@/state';
import { TelemetryController } from '@/telemetry';
import { Colors, WINDOW_DIMENSIONS } from '@/theme';
import { App } from './App';

configurePushNotification(openTappedNotification);

/** Shows nothing until the person's own state is back from the phone's storage. */
const Restored = () => {
  use(persistor.restored);
  return <App />;
};

export const MainComponent = () => (
  <View style={styles.window}>
    <SafeAreaProvider style={styles.column}>
      <Provider store={store}>
        <Suspense fallback={null}>
          <TelemetryController>
            <Restored />
            <AlertHost />
          </TelemetryController>
        </Suspense>
      </Provider>
    </SafeAreaProvider>
  </View>
);

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: Colors.WHISPER },
  column: { flex: 1, width: '100%', maxWidth: Math.max(WINDOW_DIMENSIONS.WIDTH, 320), backgroundColor: Colors.WHITE },
});
