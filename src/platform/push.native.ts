/*
 * Keeps the phone's push token in storage, passes on taps on notifications, and schedules
 * reminders. A token from the listener, from the first request or from a renewal goes through
 * `keepToken`, which stores it and calls `onNewAddress` only if it differs from the kept one.
 * `configurePushNotification` has to come first, because it sets the callback that `keepToken`
 * calls.
 */
import type * as Messaging from '@react-native-firebase/messaging';
import * as Notifications from 'expo-notifications';
import { Platform, TurboModuleRegistry } from 'react-native';

import { noteFailure } from './debugLog';
import type { Push } from './push.types';
import { storage } from './storage';

const TOKEN_KEY = 'FCM_Token';
const CHANNEL = { id: 'cyrgOmky566', name: 'vaveViro' };

const makeChannel = () =>
  Notifications.setNotificationChannelAsync(CHANNEL.id, {
    name: CHANNEL.name,
    importance: Notifications.AndroidImportance.DEFAULT,
  });

/** Builds without Google's service file leave the push service's library out, and merely loading it would fail. */
function loadMessaging() {
  if (!TurboModuleRegistry.get('NativeRNFBTurboMessaging')) return undefined;
  // The import at the top is for types only and loads nothing, so the library first runs here,
  // after the check for its native half.
  const module = require('@react-native-firebase/messaging') as typeof Messaging;
  return { module, messaging: module.getMessaging() };
}

/** An iPhone is handed Apple's token, with which the backend can do nothing: the push service gives its own for it. */
async function serviceToken({ data }: Notifications.DevicePushToken): Promise<string | undefined> {
  if (Platform.OS !== 'ios') return String(data);
  const service = loadMessaging();
  return service?.module.getToken(service.messaging);
}

let tellNewAddress: () => Promise<void>;

async function keepToken(token: Notifications.DevicePushToken): Promise<void> {
  try {
    // An iPhone without the library yields null here, and a token kept earlier is then removed.
    const own = (await serviceToken(token)) ?? null;
    if (own === (await storage.get(TOKEN_KEY))) return;
    await (own ? storage.set(TOKEN_KEY, own) : storage.remove(TOKEN_KEY));
    // The callback is handed no token; when it runs, storage already holds the new one.
    await tellNewAddress();
  } catch (error) {
    noteFailure('The push token was not kept')(error);
  }
}

/** The tap that started the app may be reported twice, and once more after a restart from within. */
function tapsAnsweredBy(onTapped: () => void) {
  let lastTapped: string | undefined;
  return (response: Notifications.NotificationResponse | null) => {
    const id = response?.notification.request.identifier;
    // Null means that no tap is at hand. A tap "a" that comes from the listener and again as the
    // last response calls `onTapped` once.
    if (!id || id === lastTapped) return;
    lastTapped = id;
    // `lastTapped` is lost in a restart from within, so the response has to be cleared too, or it
    // would be answered again.
    Notifications.clearLastNotificationResponse();
    onTapped();
  };
}

export const configurePushNotification: Push['configurePushNotification'] = (onTapped, onNewAddress) => {
  tellNewAddress = onNewAddress;
  const answerTap = tapsAnsweredBy(onTapped);
  Notifications.setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: false,
      shouldSetBadge: false,
    }),
  });
  Notifications.addNotificationResponseReceivedListener(answerTap);
  // Asked for in addition to the listener, for the tap that started the app.
  answerTap(Notifications.getLastNotificationResponse());
  if (Platform.OS === 'android') makeChannel().catch(noteFailure('The notification channel was not made'));
  Notifications.addPushTokenListener((token) => void keepToken(token));
  Notifications.getDevicePushTokenAsync().then(keepToken).catch(noteFailure('No push messages on this phone'));
};

export const clearNotifications: Push['clearNotifications'] = () => Notifications.dismissAllNotificationsAsync();

export const renewPushAddress: Push['renewPushAddress'] = async () => {
  const service = Platform.OS === 'ios' ? loadMessaging() : undefined;
  // An iPhone gives up the push service's token, which is the one kept; without the library it
  // unregisters as Android does.
  await (service ? service.module.deleteToken(service.messaging) : Notifications.unregisterForNotificationsAsync());
  await keepToken(await Notifications.getDevicePushTokenAsync());
};

export const askToNotify: Push['askToNotify'] = async () => {
  // Android only asks the person once there is a channel.
  if (Platform.OS === 'android') await makeChannel();
  return (await Notifications.requestPermissionsAsync()).granted;
};

export const schedulePushNotification: Push['schedulePushNotification'] = async (message, date, navigationUrl) => {
  try {
    // On Android this also makes the channel that the trigger below names.
    if (!(await askToNotify())) return false;
    await Notifications.scheduleNotificationAsync({
      content: { body: message, data: { navigationUrl } },
      trigger: { type: Notifications.SchedulableTriggerInputTypes.DATE, date, channelId: CHANNEL.id },
    });
    return true;
  } catch (error) {
    noteFailure('The reminder was not scheduled')(error);
    return false;
  }
};
