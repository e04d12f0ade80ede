/** For something that lies outside of React: whoever draws it hears of its changes, by `useSyncExternalStore`. */
export const createWatchers = () => {
  const watchers = new Set<() => void>();
  return {
    watch: (watcher: () => void): (() => void) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    tell: (): void => watchers.forEach((watcher) => watcher()),
  };
};
