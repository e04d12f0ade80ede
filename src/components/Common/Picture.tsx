import { use, useDeferredValue, useMemo, type ComponentType } from 'react';
import { View, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { SceneContext } from '@/navigation/SceneContext';
import { logZeroSize } from '@/platform/crashLog';

export type Drawing = ComponentType<{ width?: number | string; height?: number | string }>;

interface Props {
  of: Drawing;
  /** The screen's name, for the log line that tells of a drawing laid out at no size. Else the scene's. */
  screen?: string;
  line?: number;
  /** What the drawing says in words of its own, for those who cannot see them. */
  says?: string;
  style?: StyleProp<ViewStyle>;
}

/** A drawing fills the box it is given. Without words in it, it says nothing that the text beside it does not say. */
export const Picture = ({ of: Drawn, screen, line = 0, says, style }: Props) => {
  const scene = use(SceneContext);
  // A drawing has hundreds of parts: the words and buttons around it come first.
  const isItsTurn = useDeferredValue(true, false);
  // Nor is it drawn again at every key that is typed beside it.
  const drawing = useMemo(() => <Drawn width="100%" height="100%" />, [Drawn]);
  // A page that another covers has no size at all, and nothing is wrong with it.
  const check = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (Boolean(layout.width) === Boolean(layout.height)) return;
    logZeroSize(layout.width, layout.height, line, screen ?? scene?.key ?? 'start');
  };
  return (
    <View
      {...(says ? { accessible: true, role: 'img', 'aria-label': says } : { 'aria-hidden': true })}
      onLayout={isItsTurn ? check : undefined}
      style={style}
    >
      {isItsTurn && drawing}
    </View>
  );
};
