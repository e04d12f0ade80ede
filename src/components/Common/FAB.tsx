import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Colors, inkOn } from '@/theme';
import { Tap } from './Tap';
import { useSteady } from './useSteady';

interface Props {
  onPress: () => void;
  color: string;
  /** The Previous variant: the chevron points back. */
  reverseIcon?: boolean;
  /** A step that is not allowed yet: shown pale, and taps do nothing. */
  disabled?: boolean;
}

/** The round button that leads on from nearly every page, and the one that leads back. */
export const FAB = (props: Props) => <Round {...props} onPress={useSteady(props.onPress)} />;

/** Not drawn again while the person types into a field of the same page. */
const Round = memo(function Round({ onPress, color, reverseIcon, disabled }: Props) {
  const fill = disabled ? Colors.WHISPER : color;
  return (
    <Tap
      aria-label={reverseIcon ? 'Previous Button' : 'Next Button'}
      aria-live="polite"
      disabled={disabled}
      onPress={onPress}
      style={[styles.round, { backgroundColor: fill }]}
    >
      <Icon
        name={reverseIcon ? 'chevron-left' : 'chevron-right'}
        size={34}
        color={disabled ? Colors.GREY : inkOn(fill, Colors.WHITE)}
      />
    </Tap>
  );
});

const styles = StyleSheet.create({
  round: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    shadowColor: Colors.BLACK,
    shadowOpacity: 0.15,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 3 },
    elevation: 4,
  },
});
