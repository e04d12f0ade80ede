import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ASYNC_KEYS, retrieveData, startBackupTimer, stopBackupTimer } from '@/backend';
import { AppNavigator } from '@/components/AppNavigator/AppNavigator';
import { rowOf } from '@/components/AppNavigator/sceneTable';
import { useScreen } from '@/components/AppNavigator/useScreen';
import { NavigationScenes } from '@/navigation/NavigationScenes';
import { UserProfile } from '@/components/UserProfile/UserProfile';
import { chooseLanguage } from '@/components/FRE/chooseLanguage';
import { Fre } from '@/components/FRE/FRE';
import { SelectLanguage } from '@/components/FRE/SelectLanguage';
import { Login } from '@/components/Login/Login';
import { LoginFRE } from './LoginFRE';
import { offerUpdate } from './offerUpdate';
import { logScreen } from '@/platform/crashLog';
import { ConnectivityCheck } from '@/platform/networkState';
import { InAppUpdate } from '@/platform/updateCheck';
import { TOTAL_NUMBER_OF_VISIT_INTERVALS, type RootState } from '@/state';

/** Without a network the form could not be saved, and would only stand before the app. */
const isProfileDue = async (): Promise<boolean> => {
  const visits = parseInt((await retrieveData(ASYNC_KEYS.NUM_VISIT)) ?? '', 10);
  return visits % TOTAL_NUMBER_OF_VISIT_INTERVALS === 0 && (await ConnectivityCheck.isNetworkAvailable()) !== false;
};

/** Few are therapists, so their tour is no part of the start. */
const TherapistsTour = () => {
  const Tour = useScreen(rowOf(NavigationScenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_LOGIN_FRE)!);
  return Tour && <Tour />;
};

/** Chooses what the person sees, from the language choice of a new phone to the open app. */
export const App = () => {
  const { shouldShowFre, shouldShowExpertFre, shouldShowSelectLanguage, isExpert, isUserDemographicSaved } =
    useSelector((state: RootState) => state.currentApplicationState);
  const loginStatus = useSelector((state: RootState) => state.currentUserState.loginState.loginStatus);
  const [isProfileOpen, setIsProfileOpen] = useState(false);

  useEffect(() => {
    logScreen('App');
    InAppUpdate.checkUpdate(offerUpdate);
  }, []);

  useEffect(() => {
    // The form that was due for one person is not due for the next.
    if (!loginStatus) setIsProfileOpen(false);
    if (!loginStatus || isUserDemographicSaved) return;
    isProfileDue().then(
      (due) => due && setIsProfileOpen(true),
      () => {},
    );
  }, [isUserDemographicSaved, loginStatus]);

  useEffect(() => {
    if (!loginStatus || isExpert) return undefined;
    startBackupTimer();
    return stopBackupTimer;
  }, [loginStatus, isExpert]);

  if (isExpert) {
    if (shouldShowExpertFre) return <TherapistsTour />;
    return loginStatus ? (
      <AppNavigator initialRoute={NavigationScenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD} />
    ) : (
      <Login />
    );
  }
  if (shouldShowSelectLanguage) return <SelectLanguage onDone={chooseLanguage} />;
  if (shouldShowFre) return <Fre />;
  if (!loginStatus) return <Login />;
  if (isProfileOpen) return <UserProfile onDone={() => setIsProfileOpen(false)} />;
  return <LoginFRE />;
};
