import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { openOutside } from '@/components/Common/openOutside';
import { Tap, TextButton } from '@/components/Common/Tap';
import { AppText, callAddress, hasFigures, numberIn } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { Colors, Themes, TOUCH, radius, space, surface } from '@/theme';

const call = (number: string) => () => void openOutside(callAddress(number));

/** What calls a helpline. Its text should hold nothing but a number, so one that can't be read is called as it stands. */
export const caller = (words: string): (() => void) | undefined =>
  hasFigures(words) ? call(numberIn(words)?.dialled ?? words) : undefined;

const callTo = (whom: string) =>
  arrangeString(Translation('components_CopingWithCrisis_Levels_CCFirstLevel_CCFirstLevel_5'), whom);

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
      <Tap aria-label={callTo(whom)} onPress={onCall} style={styles.call}>
        <Icon name="phone" size={22} color={Colors.GREY_24} />
      </Tap>
    )}
  </View>
);

/** A helpline's number, as it was written. */
export const NumberRow = ({ number }: { number: string }) => (
  <CallRow whom={number} onCall={caller(number)}>
    <AppText>{number}</AppText>
  </CallRow>
);

/** Somebody whom the person noted down. A house number may pass for a helpline's, so the button says what it calls. */
export const ContactRow = ({ words }: { words: string }) => {
  const number = numberIn(words);
  return (
    <View style={styles.contact}>
      <AppText>{words}</AppText>
      {number && (
        <TextButton
          text={callTo(words.slice(number.at, number.end).replace(/\s/g, '\u00a0'))}
          color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
          onPress={call(number.dialled)}
        />
      )}
    </View>
  );
};

const frame = { borderWidth: 1.5, borderColor: Colors.WHISPER, borderRadius: radius.m, gap: space.s };

const styles = StyleSheet.create({
  row: { ...surface.row, ...frame, paddingLeft: space.m, padding: space.s },
  contact: { ...frame, padding: space.m },
  call: {
    width: TOUCH + 4,
    height: TOUCH + 4,
    alignItems: 'center',
    borderRadius: radius.round,
    backgroundColor: Themes.COPING_WITH_CRISIS.MAIN_COLOR,
  },
});
