import type { HardwareBack } from './hardwareBack.types';

const BACK_STOP = 'pelorin-back-stop';

/**
 * The browser's back button is the phone's back key: one spare history entry catches the press, and is put
 * back at once for the next.
 */
const catchBack = (): void => {
  if (window.history.state !== BACK_STOP) window.history.pushState(BACK_STOP, '');
};

let listeners: Array<() => boolean> = [];
let watching = false;

/** A press that nobody deals with leaves the page, as it leaves an app. */
const press = (): void => {
  if (listeners.some((listener) => listener())) catchBack();
  else window.history.back();
};

export const hardwareBack: HardwareBack = {
  listen(listener) {
    const entry = () => listener();
    listeners = [entry, ...listeners];
    catchBack();
    if (!watching) window.addEventListener('popstate', press);
    watching = true;
    return () => {
      listeners = listeners.filter((other) => other !== entry);
    };
  },
};
