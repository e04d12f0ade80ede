import type { HardwareBack } from './hardwareBack.types';

let listeners: Array<() => boolean> = [];

export const hardwareBack: HardwareBack = {
  listen(listener) {
    const entry = () => listener();
    listeners = [entry, ...listeners];
    return () => {
      listeners = listeners.filter((other) => other !== entry);
    };
  },
  press: () => listeners.some((listener) => listener()),
};
