import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSettled } from '@/components/Common/Tap';
import { useSteady } from '@/components/Common/useSteady';
import { closedByEscape } from '@/platform/coveredPage';
import { keepReadersPlace, moveReader } from '@/platform/moveReader';
import { Translation } from '@/locales';
import { router } from '@/navigation/router';
import { useNativeDriver } from '@/platform/nativeDriver';
import { Colors } from '@/theme';

interface Props {
  width: number;
  isOpen: boolean;
  /** How far a finger holds it out, from 0 to 1. */
  held?: number;
  onClose: () => void;
  /** Called when it has slid out again. */
  onGone: () => void;
  children: ReactNode;
}

/** A file of its own, as animations are much to load and the panel is closed when the app opens. */
export const DrawerSlide = ({ width, isOpen, held, onClose, onGone, children }: Props) => {
  const [out] = useState(() => new Animated.Value(0));
  const [translateX] = useState(() => out.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] }));
  const gone = useSteady(onGone);
  const panel = useRef<View>(null);

  useEffect(() => {
    if (held !== undefined) return out.setValue(held);
    Animated.timing(out, { toValue: isOpen ? 1 : 0, duration: 180, useNativeDriver }).start(({ finished }) => {
      if (!finished) return;
      // Before, all of it was beside the screen, where TalkBack goes nowhere.
      if (isOpen) void moveReader(panel.current);
      else gone();
    });
  }, [isOpen, held, out, gone]);

  // The second tap of a shaking hand lands beside the panel that the first has opened.
  const settled = useSettled(isOpen);

  useEffect(() => {
    if (!isOpen) return undefined;
    const goBack = keepReadersPlace();
    // Whoever opened it with a keyboard goes on inside it.
    if (Platform.OS === 'web') panel.current?.focus();
    return () => {
      // An entry can have led away from the page beneath.
      if (router.count() === 1) goBack();
    };
  }, [isOpen]);

  return (
    <View
      style={StyleSheet.absoluteFill}
      role="dialog"
      aria-modal
      aria-label={Translation('component_key_MENU')}
      {...closedByEscape(onClose)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: out }]}>
        <Pressable
          role="button"
          aria-label={Translation('component_key_CLOSE')}
          // Only beside the panel: VoiceOver presses whatever lies in the middle of a button.
          style={[StyleSheet.absoluteFill, { left: width }]}
          onPress={settled && held === undefined ? onClose : undefined}
        />
      </Animated.View>
      <Animated.View
        ref={panel}
        tabIndex={-1}
        style={[
          styles.panel,
          { width, transform: [{ translateX }], pointerEvents: held === undefined ? 'auto' : 'none' },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(28, 31, 31, 0.45)' },
  panel: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    backgroundColor: Colors.WHITE,
    outlineWidth: 0,
  },
});
