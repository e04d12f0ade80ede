import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/** Loaded with the entry, so that the picture stays until there is a screen to see. */
void preventAutoHideAsync();

export const hideSplash = (): void => hide();
