import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { SceneContext } from '@/navigation/SceneContext';
import { moveReader } from '@/platform/moveReader';

const begun = new WeakSet<object>();

/**
 * Takes a screen reader along to each new `content` of a scene: to what follows the view that is given the ref. To
 * what a scene opens with, it goes by itself. The first screens have no scene, and take each other's place unnoticed.
 *
 * What follows must not be `collapsable`: a phone leaves out a mere frame, and VoiceOver would have nowhere to go.
 */
export const useReaderFollows = (content: string, speaksItself = false) => {
  const scene = use(SceneContext);
  const above = useRef<View>(null);
  useEffect(() => {
    const isOpening = scene && !begun.has(scene);
    if (!isOpening && !speaksItself) void moveReader(above.current?.nextElementSibling);
    if (scene) begun.add(scene);
  }, [scene, content, speaksItself]);
  return above;
};
