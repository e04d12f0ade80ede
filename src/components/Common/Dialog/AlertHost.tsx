import { useSyncExternalStore } from 'react';
import { Shield } from '../Tap';
import { AlertModal } from './AlertModal';
import { closeAlert, currentAlert, watchAlerts } from '@/state/alerts';

/** Shows whatever `showAlert` was given. It stands once, at the root of the app. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(watchAlerts, currentAlert);
  // What lies under an answered question is not what the second tap was for.
  if (!alert) return <Shield />;
  return (
    <AlertModal
      isVisible
      title={alert.title}
      message={alert.message}
      buttonsArray={alert.buttons.map(({ onPress, ...button }) => ({
        ...button,
        onPress: () => {
          closeAlert();
          onPress?.();
        },
      }))}
    />
  );
};
