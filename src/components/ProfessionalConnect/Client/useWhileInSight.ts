import { useIsInSight } from '@/navigation/useScene';

/** Makes a move only for whoever has not left the screen meanwhile. */
export const useWhileInSight = () => {
  const isInSight = useIsInSight();
  return (move: () => void): void => {
    if (isInSight()) move();
  };
};
