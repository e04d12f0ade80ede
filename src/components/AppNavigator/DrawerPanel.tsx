import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, PanResponder, Platform, Pressable, StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { Colors, relativeWidth } from '@/theme';

const WIDTH = relativeWidth(1.4);
const EDGE = 24;

interface Props {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  /** Made only while the panel is to be seen. */
  children: () => ReactNode;
}

/** The panel that slides in from the left; a swipe from the edge opens it, a tap beside it closes it. */
export const DrawerPanel = ({ isOpen, onOpen, onClose, children }: Props) => {
  const [drawn, setDrawn] = useState(isOpen);
  if (isOpen && !drawn) setDrawn(true);
  const swipe = useSwipe(onOpen);

  if (!drawn) return <View style={styles.edge} {...swipe.panHandlers} />;
  return (
    <Slide isOpen={isOpen} onClose={onClose} onGone={() => setDrawn(false)}>
      {children()}
    </Slide>
  );
};

interface SlideProps extends Pick<Props, 'isOpen' | 'onClose'> {
  onGone: () => void;
  children: ReactNode;
}

const Slide = ({ isOpen, onClose, onGone, children }: SlideProps) => {
  const [out] = useState(() => new Animated.Value(0));
  const gone = useRef(onGone);
  useEffect(() => {
    gone.current = onGone;
  }, [onGone]);

  useEffect(() => {
    Animated.timing(out, { toValue: isOpen ? 1 : 0, duration: 180, useNativeDriver: Platform.OS !== 'web' }).start(
      ({ finished }) => {
        if (finished && !isOpen) gone.current();
      },
    );
  }, [isOpen, out]);

  return (
    <View style={StyleSheet.absoluteFill} role="dialog" aria-modal aria-label={Translation('component_key_MENU')}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: out }]}>
        <Pressable
          role="button"
          aria-label={Translation('component_key_CLOSE')}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </Animated.View>
      <Animated.View
        style={[
          styles.panel,
          { transform: [{ translateX: out.interpolate({ inputRange: [0, 1], outputRange: [-WIDTH, 0] }) }] },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
};

const useSwipe = (onOpen: () => void) => {
  const open = useRef(onOpen);
  useEffect(() => {
    open.current = onOpen;
  }, [onOpen]);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dx > 12 && Math.abs(dy) < dx,
      onPanResponderRelease: (_, { dx }) => {
        if (dx > EDGE) open.current();
      },
    }),
  );
  return responder;
};

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, top: 90, bottom: 0, width: EDGE / 2 },
  shade: { backgroundColor: 'rgba(28, 31, 31, 0.45)' },
  panel: { position: 'absolute', left: 0, top: 0, bottom: 0, width: WIDTH, backgroundColor: Colors.WHITE },
});
