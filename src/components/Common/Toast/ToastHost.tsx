import { use, useEffect, useState, useSyncExternalStore } from 'react';
import { ShownContext } from '@/navigation/useScreenFrame';
import { createWatchers } from '@/platform/watchers';
import { Toast, type ToastWords } from './Toast';

const TOAST_TIME = 3000;

let current: ToastWords | undefined;
const { watch, tell } = createWatchers();

const change = (next?: ToastWords) => {
  current = next;
  tell();
};

/** Gives the way to confirm something in passing. The toast goes by itself, and with the screen that it is about. */
export const useToast = (): ((words: ToastWords) => void) => {
  const shown = use(ShownContext);
  const [own, show] = useState<ToastWords>();
  useEffect(() => {
    if (!own) return undefined;
    if (!shown) return show(undefined);
    change(own);
    const timer = setTimeout(() => show(undefined), TOAST_TIME);
    return () => {
      clearTimeout(timer);
      if (current === own) change();
    };
  }, [own, shown]);
  return (words) => {
    if (current?.message !== words.message) show({ ...words });
  };
};

/** Stands once, at the root of the app: inside a page the toast would scroll away with it. */
export const ToastHost = () => {
  const words = useSyncExternalStore(watch, () => current);
  return words && <Toast {...words} dismissFunction={() => change()} />;
};
