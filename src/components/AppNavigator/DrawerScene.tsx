import { useEffect, useRef, useState, useSyncExternalStore, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { DrawerContent } from '@/components/DrawerContent/DrawerContent';
import { drawer } from '@/navigation/drawer';
import { coveredPage } from '@/platform/coveredPage';
import { moveReader } from '@/platform/moveReader';
import { DrawerPanel } from './DrawerPanel';
import type { SceneKey } from '@/navigation/NavigationScenes';
import { SceneHost } from './SceneHost';

interface Props {
  id: string;
  page: SceneKey;
  inputs: Record<string, unknown>;
  shown: boolean;
  /** The page in sight. */
  view: RefObject<View | null>;
}

/** The bottom of the stack: four pages and the panel that slides over them. A page once seen stays alive. */
export const DrawerScene = ({ id, page, inputs, shown, view }: Props) => {
  const [seen, setSeen] = useState<readonly SceneKey[]>([page]);
  if (!seen.includes(page)) setSeen([...seen, page]);
  const isOpen = useSyncExternalStore(drawer.watch, drawer.isOpen);

  // For a phone nothing has opened: one view was hidden, and another is there.
  const last = useRef(page);
  useEffect(() => {
    if (last.current !== page) void moveReader(view.current);
    last.current = page;
  }, [page, view]);

  return (
    <View style={styles.fill}>
      {seen.map((key) => (
        <View
          key={key}
          // Else a phone takes the page off the screen and puts it back when the panel opens.
          collapsable={false}
          style={key === page ? styles.fill : styles.hidden}
          {...coveredPage(isOpen, key === page ? view : undefined)}
        >
          <SceneHost
            id={key === page ? id : `${id}-${key}`}
            sceneKey={key}
            inputs={key === page ? inputs : {}}
            shown={shown && key === page}
          />
        </View>
      ))}
      <DrawerPanel isOpen={isOpen} onClose={drawer.close} onOpen={drawer.open}>
        {() => <DrawerContent />}
      </DrawerPanel>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
