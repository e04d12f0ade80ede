import { reloadAppAsync } from 'expo';

/** Starts the app anew from its first line, as a change of language needs. */
export const restartApp = (): Promise<void> => reloadAppAsync('The app asked for it');
