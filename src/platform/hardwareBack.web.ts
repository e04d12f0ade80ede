import type { HardwareBack } from './hardwareBack.types';

const BACK_STOP = 'pelorin-back-stop';

/**
 * The browser's back button is the phone's back key: one spare history entry catches the press, and is put
 * back at once for the next.
 */
const catchBack = (): void => {
  if (window.history.state !== BACK_STOP) window.history.pushState(BACK_STOP, '');
};

const createListeners = () => {
  let listeners: Array<() => boolean> = [];
  return {
    ask: () => listeners.some((listener) => listener()),
    listen(listener: () => boolean) {
      const entry = () => listener();
      listeners = [entry, ...listeners];
      catchBack();
      window.addEventListener('popstate', press);
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
  };
};

/** An Android modal is a window of its own and has the key to itself, whatever the page beneath does meanwhile. */
export const modalBack = createListeners();
const pageBack = createListeners();

/** A press that nobody deals with leaves the page, as it leaves an app. */
const press = (): void => {
  if (modalBack.ask() || pageBack.ask()) catchBack();
  else window.history.back();
};

export const hardwareBack: HardwareBack = { listen: pageBack.listen };
