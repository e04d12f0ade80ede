import { Translation } from '@/locales';
import { askForMicrophone } from '@/platform/recorder';
import { showAlert } from '@/state/alerts';

export const tellNoMicrophone = (why: 'connect_allow_microphone' | 'connect_microphone_busy'): void =>
  showAlert({ title: Translation('connect_no_microphone'), message: Translation(why) });

/** Goes on once the microphone is allowed, and else says how to allow it. */
export async function withMicrophone(goOn: () => void): Promise<void> {
  if (await askForMicrophone().catch(() => false)) goOn();
  else tellNoMicrophone('connect_allow_microphone');
}
