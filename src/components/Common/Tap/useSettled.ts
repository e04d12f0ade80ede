import { useEffect, useState } from 'react';

/** Two taps closer than this are one tap of a shaking hand. */
const DOUBLE_TAP = 300;

/** False for a moment after `shown` changed: the second tap must not press what has just appeared there. */
export const useSettled = (shown: unknown): boolean => {
  const [settled, settle] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => settle(() => shown), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled === shown;
};
