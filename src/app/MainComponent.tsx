import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { backUpNow, settlePushAddress, tellPushAddress } from '@/backend';
import { openTappedNotification } from '@/components/AppNavigator/notifications';
import { ToastHost } from '@/components/Common/Toast';
import { LocaleLookup } from '@/locales';
import { noteAway } from '@/platform/pause';
import { configurePushNotification } from '@/platform/push';
import { custody, persistor, store } from '@/state';
import { showAlert } from '@/state/alerts';
import { TelemetryController } from '@/telemetry';
import { App } from './App';
import { Window } from './Window';

void persistor.restored.then(() => {
  // The tap that started the app counts for whoever is signed in, which only the stored tree tells.
  configurePushNotification(openTappedNotification, tellPushAddress);
  void settlePushAddress();
});

AppState.addEventListener('change', (state) => {
  noteAway(state !== 'active');
  void settlePushAddress();
  if (state === 'active') {
    // In a browser, somebody else may have signed in from another tab meanwhile.
    custody.confirm().catch(() => {});
  } else {
    // A phone may close an app that nobody looks at, so the last answer can't wait for its turn.
    persistor.flush().catch(() => {});
    backUpNow();
  }
});

persistor.watchFailures(() =>
  showAlert({ title: LocaleLookup('backend_cannot_save'), message: LocaleLookup('backend_cannot_save_how') }),
);

export const MainComponent = () => (
  <Window>
    <Provider store={store}>
      <TelemetryController>
        <App />
      </TelemetryController>
    </Provider>
    <ToastHost />
  </Window>
);
