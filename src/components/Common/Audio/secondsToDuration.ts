/** Minutes and two-digit seconds, as the players show them; whole hours are left out. */
export const secondsToDuration = (seconds: number): [minutes: string, seconds: string] => {
  const rest = Math.floor(seconds % 3600);
  return [String(Math.floor(rest / 60)), String(rest % 60).padStart(2, '0')];
};
