import { router } from '@/navigation/router';
import { useScene } from '@/navigation/useScene';

/** An answer may come long after its screen was left, and then moves nobody. */
export const useWhileInSight = () => {
  const scene = useScene();
  return (move: () => void): void => {
    if (router.current()?.id === scene?.id) move();
  };
};
