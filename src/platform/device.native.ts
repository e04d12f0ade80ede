/*
 * Tells the app which phone it runs on. Model and version are read once on loading, the locale
 * anew at each call.
 */
import * as ExpoDevice from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

import type { Device, PlatformName } from './device.types';

/**
 * Whatever is not iOS counts as Android here.
 */
export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';

export const device: Device = {
  model: ExpoDevice.modelName ?? 'unknown',
  systemVersion: ExpoDevice.osVersion ?? 'unknown',
  apiLevel: ExpoDevice.platformApiLevel,
};

/** The phone's language and region, such as "kn_IN". */
export function getDeviceLocale(): string {
  // The list is in the person's order of preference.
  const { languageCode, regionCode } = getLocales()[0];
  return `${languageCode}_${regionCode}`;
}
