import { useEffect, useRef, useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { DrawerSlide } from './DrawerSlide';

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
    <DrawerSlide isOpen={isOpen} onClose={onClose} onGone={() => setDrawn(false)}>
      {children()}
    </DrawerSlide>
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
});
