const DAY = 86_400_000;

/** Counted from the first pick. The fourth week takes what is left of the month. */
export function weekSince(firstPick: string): number {
  const days = Math.floor((Date.now() - Date.parse(firstPick)) / DAY);
  return 1 + [7, 14, 21].filter((lastDay) => days > lastDay).length;
}
