import * as ExpoDevice from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

import type { Device } from './device.types';

export const device: Device = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  model: ExpoDevice.modelName ?? 'unknown',
  systemVersion: ExpoDevice.osVersion ?? 'unknown',
  apiLevel: ExpoDevice.platformApiLevel,
};

/** The phone's language and region, such as "kn_IN". */
export function getDeviceLocale(): string {
  const { languageCode, regionCode } = getLocales()[0];
  return `${languageCode}_${regionCode}`;
}
