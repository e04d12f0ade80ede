/** For something that lies outside of React: whoever draws it hears of its changes, by `useSyncExternalStore`. */
export const createWatchers = <News extends unknown[] = []>() => {
  const watchers = new Set<(...news: News) => void>();
  return {
    watch: (watcher: (...news: News) => void): (() => void) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
    tell: (...news: News): void => watchers.forEach((watcher) => watcher(...news)),
  };
};
