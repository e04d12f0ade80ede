import { memo, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { AppMotivation } from '@/components/AppMotivation/AppMotivation';
import { AppNavigator } from '@/components/AppNavigator/AppNavigator';
import { NavigationScenes, type SceneKey } from '@/navigation/NavigationScenes';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Menu } from '@/components/Menu/Menu';
import { visitCounterUtility } from '@/backend';
import type { RootState } from '@/state';

const Router = memo(AppNavigator);

/** From the sign-in to the open app: once a question and a choice, afterwards straight on. */
export const LoginFRE = () => {
  useScreenFrame({ source: 'src/app/LoginFRE' });
  const showLoginFre = useSelector((state: RootState) => state.currentUserState.loginState.showLoginFre);
  const [initialRoute, setInitialRoute] = useState<SceneKey>(NavigationScenes.HOME);
  const [menuShown, setShowMenu] = useState(false);

  useVisitCount(!showLoginFre);

  if (!showLoginFre) return <Router initialRoute={initialRoute} />;
  return menuShown ? (
    <Menu setInitialRoute={setInitialRoute} onBack={() => setShowMenu(false)} />
  ) : (
    <AppMotivation setShowMenu={setShowMenu} />
  );
};

/** Counts the opening of the app and every change in it; on that count rests when the profile form is due. */
const useVisitCount = (open: boolean) => {
  const store = useStore();
  useEffect(() => {
    if (!open) return undefined;
    let counted: unknown;
    const count = () => {
      if (counted !== store.getState()) visitCounterUtility();
      counted = store.getState();
    };
    count();
    return store.subscribe(count);
  }, [store, open]);
};
