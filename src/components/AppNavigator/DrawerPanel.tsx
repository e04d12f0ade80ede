import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { relativeWidth } from '@/theme';
import { DrawerSlide } from './DrawerSlide';

const WIDTH = relativeWidth(1.4);
const EDGE = 12;
/** A finger that moves faster than this, in points a millisecond, has thrown the panel. */
const FLICK = 0.4;

interface Props {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  /** Made only while the panel is to be seen. */
  children: () => ReactNode;
}

/** The panel at the left. A finger pulls it from the edge and pushes it back; a tap beside it closes it. */
export const DrawerPanel = (props: Props) => {
  const { isOpen, onClose, children } = props;
  const { held, handlers } = usePull(props);
  const [drawn, setDrawn] = useState(isOpen);
  if ((isOpen || held !== undefined) && !drawn) setDrawn(true);
  const content = useMemo(() => drawn && children(), [drawn, children]);

  // One view from the edge to the open panel: a finger loses its hold on a view that is taken away.
  return (
    <View style={drawn ? StyleSheet.absoluteFill : styles.edge} {...handlers}>
      {drawn && (
        <DrawerSlide width={WIDTH} isOpen={isOpen} held={held} onClose={onClose} onGone={() => setDrawn(false)}>
          {content}
        </DrawerSlide>
      )}
    </View>
  );
};

/** `held` is how far the panel is out, from 0 to 1, while a finger has it. */
const usePull = (props: Props) => {
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  const [held, hold] = useState<number>();
  const [{ panHandlers: handlers }] = useState(() => {
    const shareAt = (dx: number) => Math.min(1, Math.max(0, Number(latest.current.isOpen) + dx / WIDTH));
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !latest.current.isOpen,
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => dx < -EDGE && Math.abs(dy) < -dx,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => hold(shareAt(dx)),
      onPanResponderRelease: (_, { dx, vx }) => {
        const staysOut = Math.abs(vx) > FLICK ? vx > 0 : shareAt(dx) > 0.5;
        latest.current[staysOut ? 'onOpen' : 'onClose']();
        hold(undefined);
      },
      onPanResponderTerminate: () => hold(undefined),
    });
  });
  return { held, handlers };
};

const styles = StyleSheet.create({ edge: { position: 'absolute', left: 0, top: 90, bottom: 0, width: EDGE } });
