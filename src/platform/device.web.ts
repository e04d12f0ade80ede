import { config } from '@/config';

import type { Device, PlatformName } from './device.types';

const asked = new URLSearchParams(window.location.search).get('platform');

/** `?platform=ios` in the address shows the app as on an iPhone. */
export const platformName: PlatformName = asked === 'ios' || asked === 'android' ? asked : config.browserPlatform;

export const device: Device = {
  model: 'browser',
  systemVersion: navigator.userAgent.match(/(Firefox|Chrome|Version)\/[\d.]+/)?.[0] ?? 'unknown',
  apiLevel: null,
};

/** The browser's language and region, such as "kn_IN". */
export function getDeviceLocale(): string {
  const [language, ...others] = navigator.language.split('-');
  return `${language}_${others.at(-1)}`;
}
