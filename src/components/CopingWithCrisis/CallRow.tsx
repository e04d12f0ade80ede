import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { openOutside } from '@/components/Common/openOutside';
import { Tap } from '@/components/Common/Tap';
import { AppText, callAddress, numberIn } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { Colors, TOUCH, radius, space, surface } from '@/theme';

/** What calls the number in a text. Nothing, when there is none in it. */
export const caller = (words: string): (() => void) | undefined => {
  const number = numberIn(words);
  return number ? () => void openOutside(callAddress(number.dialled)) : undefined;
};

interface Props {
  /** Who is called, for a screen reader. */
  whom: string;
  onCall?: () => void;
  children: ReactNode;
}

/** Somebody to call, with the button for it at the side. */
export const CallRow = ({ whom, onCall, children }: Props) => (
  <View style={styles.row}>
    <View style={surface.fill}>{children}</View>
    {onCall && (
      <Tap
        aria-label={arrangeString(Translation('components_CopingWithCrisis_Levels_CCFirstLevel_CCFirstLevel_5'), whom)}
        onPress={onCall}
        style={styles.call}
      >
        <Icon name="phone" size={22} color={Colors.GREY_24} />
      </Tap>
    )}
  </View>
);

/** A number, alone or with a name, as it was written. */
export const NumberRow = ({ words }: { words: string }) => (
  <CallRow whom={words} onCall={caller(words)}>
    <AppText>{words}</AppText>
  </CallRow>
);

const styles = StyleSheet.create({
  row: {
    ...surface.row,
    gap: space.s,
    paddingLeft: space.m,
    padding: space.s,
    borderWidth: 1.5,
    borderColor: Colors.WHISPER,
    borderRadius: radius.m,
  },
  call: {
    width: TOUCH + 4,
    height: TOUCH + 4,
    alignItems: 'center',
    borderRadius: radius.round,
    backgroundColor: Colors.GREEN_CRISIS,
  },
});
