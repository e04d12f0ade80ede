/** Steps that are put into one queue run one after the other, whether the one before ended well or badly. */
export function createQueue(): <T>(step: () => Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(step: () => Promise<T>) => {
    const turn = last.then(step, step);
    last = turn;
    return turn;
  };
}
