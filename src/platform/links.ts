import { Linking } from 'react-native';

/** Whether an address is a web page, a call or an e-mail. No other is opened: some come from what people write. */
export const leadsOutside = (address: string): boolean => /^(?:https?:\/\/|tel:|mailto:)/i.test(address);

/** Opens the phone's browser, dialler or mail app, and tells whether it did. */
export async function openLink(address: string): Promise<boolean> {
  if (!leadsOutside(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
