let open: (() => void) | undefined;
let isWaiting = false;

/**
 * `listener` moves the person to where notifications lead. A tap that started the app waits until somebody
 * listens. Gives the function that takes the listener away again.
 */
export function onNotificationTapped(listener: () => void): () => void {
  open = listener;
  if (isWaiting) {
    isWaiting = false;
    listener();
  }
  return () => {
    if (open === listener) open = undefined;
  };
}

export function notificationTapped(): void {
  if (open) open();
  else isWaiting = true;
}
