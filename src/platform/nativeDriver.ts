import { Platform } from 'react-native';

/** A phone runs an animation on its own drawing thread. A browser has none, and warns if it is asked for it. */
export const useNativeDriver = Platform.OS !== 'web';
