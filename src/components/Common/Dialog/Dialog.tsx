import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { groupName } from '@/platform/groupName';
import { Colors, WINDOW_DIMENSIONS, inkOn, radius, relativeHeight, relativeWidth, space, surface, text } from '@/theme';
import { Shield, Tap } from '../Tap';
import { AppText, Callable, Heading } from '../Text';
import { Layer } from './Layer';

interface AlertButton {
  text: string;
  onPress: () => void;
  /** Colours all the dialog's labels when the first button has one. */
  color?: string;
  disabled?: boolean;
}

export interface DialogProps {
  isVisible: boolean;
  title: string;
  message: string;
  buttonsArray: readonly AlertButton[];
  /** Stands under the message: a field, a row of numbers. */
  children?: ReactNode;
}

interface Look {
  width: number;
  minHeight: number;
  labelColor?: string;
}

/**
 * One question or notice over the whole screen. Only its buttons close it: neither the back key nor a tap
 * beside it does, so nobody leaves an exercise by accident. The box grows with its text and scrolls
 * when the text is longer than the screen.
 */
export const Dialog = ({
  isVisible,
  title,
  message,
  buttonsArray,
  width,
  minHeight,
  labelColor,
  children,
}: DialogProps & Look) => {
  const ink = inkOn(Colors.WHITE, labelColor ?? Colors.SUNSHADE);
  return (
    <Layer isVisible={isVisible}>
      <KeyboardAvoidingView behavior="padding" style={surface.backdrop}>
        <View role="alertdialog" aria-label={groupName(title)} style={[styles.box, { width, minHeight }]}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={styles.texts}
            contentContainerStyle={styles.textsInside}
          >
            {title !== '' && <Heading>{title}</Heading>}
            {message !== '' && (
              <AppText>
                <Callable>{message}</Callable>
              </AppText>
            )}
            {children}
          </ScrollView>
          <View style={styles.buttons}>
            {buttonsArray.map(({ text: words, onPress, disabled }) => (
              <Tap key={words} aria-label={words} disabled={disabled} onPress={onPress} style={styles.button}>
                <AppText style={[text.button, { color: disabled ? Colors.NOBEL : ink }]}>{words}</AppText>
              </Tap>
            ))}
          </View>
          <Shield after={isVisible && title} />
        </View>
      </KeyboardAvoidingView>
    </Layer>
  );
};

export const normalBox = { width: Math.max(relativeWidth(1.36), 272), minHeight: relativeHeight(5.3) };
export const wideBox = { ...normalBox, width: Math.max(relativeWidth(1.2), normalBox.width) };

const styles = StyleSheet.create({
  box: {
    maxHeight: WINDOW_DIMENSIONS.HEIGHT * 0.86,
    flexShrink: 1,
    backgroundColor: Colors.WHITE,
    borderRadius: radius.l,
    padding: space.l,
    paddingBottom: space.s,
  },
  texts: { flexGrow: 1, flexShrink: 1 },
  textsInside: { gap: space.s },
  buttons: { flexDirection: 'row-reverse', flexWrap: 'wrap', marginTop: space.s, columnGap: space.s },
  button: { paddingHorizontal: space.m },
});
