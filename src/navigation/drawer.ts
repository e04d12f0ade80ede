import { createWatchers } from '@/platform/watchers';

/** Whether the side drawer's panel is out. Bars open it, the drawer scene draws it. */
let out = false;
const { watch, tell } = createWatchers();

const set = (next: boolean) => () => {
  if (out === next) return;
  out = next;
  tell();
};

export const drawer = {
  open: set(true),
  close: set(false),
  isOpen: (): boolean => out,
  watch,
};
