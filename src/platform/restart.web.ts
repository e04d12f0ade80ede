/** Never comes back: what would follow it still runs in the page that is being left. */
export const restartApp = (): Promise<void> => {
  window.location.reload();
  return new Promise(() => {});
};
