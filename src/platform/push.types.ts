export interface Push {
  /** Once at start: keeps the phone's address for push messages, and listens for tapped notifications. */
  configurePushNotification(): void;
  /**
   * Shows a reminder at a date to come; `navigationUrl` travels with it. False when the person does not
   * allow notifications or the phone refused, so that nobody counts on a reminder that never comes.
   */
  schedulePushNotification(message: string, date: Date, navigationUrl: string): Promise<boolean>;
}
