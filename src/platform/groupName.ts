import { Platform } from 'react-native';

/**
 * What a browser calls a dialog or a list whose heading stands beside it. TalkBack would stop at the box, and say twice
 * what the heading says.
 */
export const groupName = (name: string | undefined) => (Platform.OS === 'web' ? name : undefined);
