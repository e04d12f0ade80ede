import { useSyncExternalStore } from 'react';
import { AlertModal } from './AlertModal';
import { closeAlert, currentAlert, watchAlerts } from '../alerts';

/** Shows whatever `showAlert` was given. It stands once, at the root of the app. */
export const AlertHost = () => {
  const alert = useSyncExternalStore(watchAlerts, currentAlert);
  if (!alert) return null;
  return (
    <AlertModal
      isVisible
      isLarge={alert.isLarge}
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
