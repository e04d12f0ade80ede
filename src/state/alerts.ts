import { Translation } from '@/locales';
import { createWatchers } from '@/platform/watchers';

interface Alert {
  title: string;
  message?: string;
  /** Without any, one button closes the alert. */
  buttons?: readonly { text: string; onPress?: () => void; color?: string }[];
}

type Waiting = Required<Pick<Alert, 'title' | 'message' | 'buttons'>>;

let waiting: readonly Waiting[] = [];
const { watch, tell } = createWatchers();
export const watchAlerts = watch;

const change = (next: readonly Waiting[]) => {
  waiting = next;
  tell();
};

/** Says or asks something from anywhere in the app. Alerts wait for one another; the same one shows once. */
export const showAlert = ({ title, message = '', buttons }: Alert): void => {
  if (waiting.some((alert) => alert.title === title && alert.message === message)) return;
  change([...waiting, { title, message, buttons: buttons ?? [{ text: Translation('component_key_OKAY') }] }]);
};

export const currentAlert = (): Waiting | undefined => waiting[0];

export const closeAlert = (): void => change(waiting.slice(1));
