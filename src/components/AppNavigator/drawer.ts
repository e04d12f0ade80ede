/** Whether the side drawer's panel is out. Bars open it, the drawer scene draws it. */
let out = false;
const watchers = new Set<() => void>();

const set = (next: boolean) => () => {
  if (out === next) return;
  out = next;
  watchers.forEach((watch) => watch());
};

export const drawer = {
  open: set(true),
  close: set(false),
  isOpen: (): boolean => out,
  watch: (watch: () => void): (() => void) => {
    watchers.add(watch);
    return () => watchers.delete(watch);
  },
};
