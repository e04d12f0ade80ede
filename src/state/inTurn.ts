/** Runs an async task so that a call starts only when the one before has ended, well or badly. */
export function inTurn(task: () => Promise<void>): () => Promise<void> {
  let last = Promise.resolve();
  return () => {
    last = last.then(task, task);
    return last;
  };
}
