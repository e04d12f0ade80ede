import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { SceneContext } from '@/navigation/SceneContext';
import { moveReader } from '@/platform/moveReader';

/** Stands for the first screens, which have no scene. */
const start = {};
const begun = new WeakSet<object>();

/**
 * Takes a screen reader along to each new `content` of a scene: to what follows the view that is given the ref. To
 * what a scene opens with, it goes by itself.
 */
export const useReaderFollows = (content: string, speaksItself = false) => {
  const scene = use(SceneContext) ?? start;
  const above = useRef<View>(null);
  useEffect(() => {
    if (begun.has(scene) && !speaksItself) void moveReader(above.current?.nextElementSibling);
    begun.add(scene);
  }, [scene, content, speaksItself]);
  return above;
};
