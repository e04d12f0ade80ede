import { clockText } from '../clockText';

/** Minutes and two-digit seconds, as the players show them; whole hours are left out. */
export const secondsToDuration = (seconds: number): string => clockText(seconds % 3600);
