import { BackHandler } from 'react-native';

/** Only Android lets an app close itself; elsewhere nothing happens. */
export const closeApp = (): void => BackHandler.exitApp();
