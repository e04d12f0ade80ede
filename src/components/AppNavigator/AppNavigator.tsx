/*
 * Runs the signed-in app on one stack in which every entry has the same route and differs only in
 * its params, a scene key and its inputs. The first entries are worked out once, when the
 * navigator mounts, and handed to the container; from then on the container holds the stack. Each
 * entry draws the drawer scene for `ROOT` and a plain scene host for other keys, and tracks for
 * itself whether it is in sight.
 */
import { NavigationContainer } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { Platform, View } from 'react-native';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { hardwareBack } from '@/platform/hardwareBack';
import { moveReader } from '@/platform/moveReader';
import { useReaderFollows } from '@/components/Common/useReaderFollows';
import { pressBack } from './pressBack';
import { askedScene, followAddress } from './address';
import { firstStackScene, raiseFirstScene } from '@/navigation/defaultInitialScene';
import { DrawerScene } from './DrawerScene';
import { drawer } from '@/navigation/drawer';
import { guardOf, watchLeaving } from '@/navigation/leaving';
import { NavigationScenes as Scenes, type SceneKey } from '@/navigation/NavigationScenes';
import { openWaitingNotification } from './notifications';
import { SCENE_ROUTE, navigation, openScenes, toRoutes, type SceneParams } from '@/navigation/router';
import { InputsContext } from '@/navigation/useScene';
import { SceneHost } from './SceneHost';
import { createSceneStack } from './sceneStack';
import { drawerPages, open, reset, type Stack } from '@/navigation/stack';
import { surface } from '@/theme';

const { Navigator, Screen } = createSceneStack<SceneParams>();

/**
 * An asked scene wins over `initialRoute`. If it is a drawer page or the ground itself, it resets
 * the stack by its key alone; otherwise it lies on top of the ground, so that going back has
 * somewhere to lead.
 */
const firstStack = (initialRoute?: SceneKey): Stack => {
  raiseFirstScene(initialRoute);
  const asked = askedScene();
  const alone = firstStackScene(initialRoute);
  // A therapist has no drawer and no home page beneath anything.
  const ground = alone === Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD ? alone : Scenes.ROOT;
  if (asked)
    return drawerPages.includes(asked.key) || asked.key === ground ? reset(asked.key) : [...reset(ground), asked];
  return alone ? [open(alone)] : reset(Scenes.ROOT);
};

/** Everything that a signed-in person sees: one stack of scenes with the side drawer at its bottom. */
export const AppNavigator = ({ initialRoute }: { initialRoute?: SceneKey }) => {
  useScreenFrame({ source: 'src/components/AppNavigator/AppNavigator' });
  // The initialiser runs at mount only, so a later change of `initialRoute` does not rebuild the
  // stack.
  const [initialState] = useState(() => toRoutes(firstStack(initialRoute)));
  const above = useReaderFollows('app');

  // The drawer's state is kept outside React and can outlast this component, so a new mount starts
  // by closing it.
  useEffect(() => {
    drawer.close();
    return hardwareBack.listen(() => {
      pressBack();
      return true;
    });
  }, []);

  return (
    <>
      <View ref={above} />
      <View collapsable={false} style={surface.fill}>
        <NavigationContainer
          ref={navigation}
          initialState={initialState}
          documentTitle={{ enabled: false }}
          onReady={() => {
            // The container reports changes of state but not its initial one, so the address is
            // first set here. A waiting notification also needs a container that is ready to
            // navigate.
            followAddress();
            openWaitingNotification();
          }}
          onStateChange={followAddress}
        >
          <Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
            <Screen name={SCENE_ROUTE} component={OpenScene} />
          </Navigator>
        </NavigationContainer>
      </View>
    </>
  );
};

const OpenScene = ({ route, navigation: own }: NativeStackScreenProps<SceneParams, typeof SCENE_ROUTE>) => {
  const { key, inputs } = route.params;
  const [shown, setShown] = useState(own.isFocused());
  useEffect(() => {
    const covered = own.addListener('blur', () => setShown(false));
    const uncovered = own.addListener('focus', () => setShown(true));
    return () => {
      covered();
      uncovered();
    };
  }, [own]);

  // An iPhone takes VoiceOver along to each scene. Android knows of no other page within the one window.
  const view = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    return own.addListener('transitionEnd', ({ data }) => {
      // The closing scene's event is passed over, or the reader would be sent to a view that is
      // going away.
      if (!data.closing) void moveReader(view.current);
    });
  }, [own]);

  // An iPhone's swipe goes back like the key of other phones, but it can't be held up to ask anything.
  const asks = useSyncExternalStore(watchLeaving, () => shown && guardOf(openScenes().slice(-1)) !== undefined);
  // Only the top entry is asked for a guard, and a covered scene gets false at once. Without that
  // check it would take the guard of the scene above it for its own.
  useEffect(() => own.setOptions({ gestureEnabled: !asks }), [own, asks]);

  if (key !== Scenes.ROOT) {
    return (
      <InputsContext value={inputs}>
        <SceneHost ref={view} id={route.key} sceneKey={key} inputs={inputs} shown={shown} />
      </InputsContext>
    );
  }
  // The root entry carries its page among its inputs: `{ page: HOME, a: 1 }` draws `HOME` with `{
  // a: 1 }`.
  const { page, ...rest } = inputs;
  return <DrawerScene id={route.key} page={page as SceneKey} inputs={rest} shown={shown} view={view} />;
};
