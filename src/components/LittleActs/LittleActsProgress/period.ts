const DAY = 86_400_000;

/** The month of a moment on the phone's own calendar, as the backend takes it. */
export function monthText(moment: string): string {
  const date = new Date(moment);
  return `${date.getFullYear()}-${String(date.getMonth() + 1).padStart(2, '0')}`;
}

/** Counted from the first pick. The fourth week takes what is left of the month. */
export function weekSince(firstPick: string): number {
  const days = Math.floor((Date.now() - Date.parse(firstPick)) / DAY);
  return 1 + [7, 14, 21].filter((lastDay) => days > lastDay).length;
}
