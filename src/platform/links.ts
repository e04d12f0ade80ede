import { Linking } from 'react-native';

import { config } from '@/config';

const OUTSIDE = /^(https:\/\/|tel:|mailto:)/i;

/** The local backend has no certificate. */
const isOwnPage = (address: string) =>
  [config.webSite, config.contentHost, config.worksheetHost].some((own) => address.startsWith(own));

/**
 * Opens a web page, the phone's dialler or its mail app. Anything else is refused, as addresses may come
 * from what people write to each other. Tells whether it opened.
 */
export async function openLink(address: string): Promise<boolean> {
  if (!OUTSIDE.test(address) && !isOwnPage(address)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}
