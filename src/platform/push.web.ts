/*
 * Keeps reminders as a JSON list in storage and shows them from the open page.
 * `schedulePushNotification` only adds to the list; the check that `configurePushNotification`
 * starts takes out what is due and shows it.
 */
import { noteFailure } from './debugLog';
import type { Push } from './push.types';
import { storage } from './storage';

const KEY = 'reminders';
const CHECK_INTERVAL = 10_000;

type Reminder = { message: string; date: number; navigationUrl: string };

const readReminders = async (): Promise<Reminder[]> => JSON.parse((await storage.get(KEY)) ?? '[]');
const keepReminders = (reminders: Reminder[]) => storage.set(KEY, JSON.stringify(reminders));

function show({ message, date }: Reminder, onTapped: () => void) {
  // Notifications with an equal tag replace each other, so one reminder shown by two open pages
  // appears once.
  const notification = new Notification('Pelorin', { body: message, tag: `${KEY} ${date}` });
  notification.onclick = () => {
    window.focus();
    onTapped();
  };
}

async function showDue(onTapped: () => void) {
  const reminders = await readReminders();
  const isDue = ({ date }: Reminder) => date <= Date.now();
  if (!reminders.some(isDue)) return;
  // Written before anything is shown: if it fails, nothing appears and the reminders wait for the
  // next check.
  await keepReminders(reminders.filter((reminder) => !isDue(reminder)));
  for (const reminder of reminders.filter(isDue)) show(reminder, onTapped);
}

/** A browser only reminds while the page is open; what fell due meanwhile shows when it opens again. */
export const configurePushNotification: Push['configurePushNotification'] = (onTapped) => {
  const check = () => void showDue(onTapped).catch(noteFailure('No reminder was shown'));
  // The interval first fires after ten seconds, so what is already due is looked for at once.
  check();
  setInterval(check, CHECK_INTERVAL);
};

/** Nothing is sent to a browser, and what it shows goes by itself. */
export const clearNotifications: Push['clearNotifications'] = async () => {};
export const renewPushAddress: Push['renewPushAddress'] = async () => {};

export const askToNotify: Push['askToNotify'] = async () =>
  'Notification' in window && (await Notification.requestPermission()) === 'granted';

export const schedulePushNotification: Push['schedulePushNotification'] = async (message, date, navigationUrl) => {
  if (!(await askToNotify())) return false;
  // The date is kept as a number, because JSON would turn a `Date` into a string.
  await keepReminders([...(await readReminders()), { message, date: date.getTime(), navigationUrl }]);
  return true;
};
