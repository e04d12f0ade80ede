import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { announce } from '@/platform/announce';

/** Has a phone say what somebody can't see who has just been given it, or what it has become. */
export const useAnnounced = (says?: string): void =>
  useEffect(() => {
    if (says) announce(says, false);
  }, [says]);

interface Props extends ViewProps {
  /** What somebody hears who can't see that it has appeared or changed. */
  says?: string;
}

/**
 * Browsers read a status by themselves. An iPhone knows no live regions, and Android's keep quiet about words that came
 * with them.
 */
export const Announced = ({ says, ...view }: Props) => {
  useAnnounced(says);
  return <View role="status" {...view} />;
};
