export interface Push {
  /**
   * Once at start: keeps the phone's address for push messages. `onTapped` hears of every notification that
   * the person taps, also of the one that started the app, and of no other; `onNewAddress` of each change of the address.
   */
  configurePushNotification(onTapped: () => void, onNewAddress: () => Promise<void>): void;
  /** Takes away the notifications in sight: they are for whoever had the phone until now. */
  clearNotifications(): Promise<void>;
  /** Gives the phone another address for push messages, so that nothing more comes to the one that it had. */
  renewPushAddress(): Promise<void>;
  /** Asks whether the app may show notifications, unless the person has answered before. */
  askToNotify(): Promise<boolean>;
  /**
   * Shows a reminder at a date to come; `navigationUrl` travels with it. False when the person does not
   * allow notifications or the phone refused, so that nobody counts on a reminder that never comes.
   */
  schedulePushNotification(message: string, date: Date, navigationUrl: string): Promise<boolean>;
}
