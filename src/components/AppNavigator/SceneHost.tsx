/*
 * Puts one scene on the screen: looks up its row by key, then draws the bar, the screen and a
 * shield against stray taps. Contexts tell everything below which scene it is in and whether that
 * scene is in sight. The screen comes through a hook that may have nothing yet, and a blank view
 * fills the space until it does. An error boundary surrounds the screen alone, so the bar outlives
 * a crash in it.
 */
import { Component, useMemo, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Mishap } from '@/components/Common/Mishap';
import { ShownContext, useScreenFrame, type ScreenFrame } from '@/navigation/useScreenFrame';
import { Shield } from '@/components/Common/Tap';
import { Translation } from '@/locales';
import { logError } from '@/platform/crashLog';
import { surface } from '@/theme';
import { handleGenericBack } from '@/navigation/back';
import { SceneContext } from '@/navigation/SceneContext';
import { DrawerPageBar, isDrawerBar } from './DrawerPageBar';
import { NavBar } from './NavBar';
import type { SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import { rowOf } from './sceneTable';
import type { Inputs } from '@/navigation/stack';
import { useScreen } from './useScreen';

const Content = ({ row, inputs }: { row: SceneRow; inputs: Inputs }) => {
  const Screen = useScreen(row);
  // `Frame` waits along with the screen, so nothing is reported for a scene that has not appeared
  // yet.
  if (!Screen) return <View testID="sceneOnItsWay" style={surface.fill} />;
  return (
    <>
      <Frame source={row.source} page={row.page} visited={row.visited} event={row.event} />
      <Screen {...inputs} />
    </>
  );
};

interface Props {
  id: string;
  sceneKey: SceneKey;
  inputs: Inputs;
  shown: boolean;
  ref?: Ref<View>;
}

/** One open scene: its bar, its screen, and what every screen owes to reports. */
export const SceneHost = ({ id, sceneKey, inputs, shown, ref }: Props) => {
  const row = rowOf(sceneKey);
  // Keeps the same object while id and key are unchanged; a new one at each render would make
  // every reader of the context render again.
  const scene = useMemo(() => ({ id, key: sceneKey }), [id, sceneKey]);
  // Read above the provider below, so this is the full inset. With a top of 44, a screen under a
  // bar is told 0 and one without a bar 44.
  const edges = useSafeAreaInsets();
  // A key without a row draws nothing at all. The return stands after the hooks, which must run in
  // the same order each time.
  if (!row) return null;
  return (
    <SceneContext value={scene}>
      <ShownContext value={shown}>
        <View ref={ref} style={surface.page}>
          <Bar bar={row.bar} inputs={inputs} />
          {/* The bar keeps clear of the upper edge for all that is below it. */}
          <SafeAreaInsetsContext value={row.bar ? { ...edges, top: 0 } : edges}>
            <CatchCrash>
              <Content row={row} inputs={inputs} />
            </CatchCrash>
          </SafeAreaInsetsContext>
          {/* The second tap on whatever led here, or back here, presses nothing. */}
          <Shield after={shown} />
        </View>
      </ShownContext>
    </SceneContext>
  );
};

/**
 * A component rather than a plain hook call, because `Content` returns early and a hook may not
 * come after that.
 */
const Frame = (frame: ScreenFrame) => {
  useScreenFrame(frame);
  return null;
};

const Bar = ({ bar, inputs }: { bar: SceneRow['bar']; inputs: Inputs }) => {
  if (!bar) return null;
  const { kind, ...rest } = bar;
  return isDrawerBar(kind) ? <DrawerPageBar kind={kind} /> : <NavBar {...rest} kind={kind} inputs={inputs} />;
};

/** A screen that breaks leaves the bar and the rest of the app standing. */
class CatchCrash extends Component<{ children: ReactNode }, { failed: boolean }> {
  /**
   * Nothing sets `failed` back to false, so the message stays until this scene is unmounted; its
   * button goes back.
   */
  override state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  override componentDidCatch(error: unknown) {
    logError(error);
  }
  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <Mishap
        says={Translation('components_AppNavigator_SceneFailed_1')}
        button={Translation('components_AppNavigator_SceneFailed_2')}
        onPress={handleGenericBack}
      />
    );
  }
}
