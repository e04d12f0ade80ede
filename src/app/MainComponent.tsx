import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { openTappedNotification } from '@/components/AppNavigator/notifications';
import { configurePushNotification } from '@/platform/push';
import { persistor, store } from '@/state';
import { TelemetryController } from '@/telemetry';
import { App } from './App';
import { Window } from './Window';

configurePushNotification(openTappedNotification);

// A phone may close an app that nobody looks at, so the last answer can't wait for its turn to be written.
AppState.addEventListener('change', (state) => {
  if (state !== 'active') persistor.flush().catch(() => {});
});

export const MainComponent = () => (
  <Window>
    <Provider store={store}>
      <TelemetryController>
        <App />
      </TelemetryController>
    </Provider>
  </Window>
);
