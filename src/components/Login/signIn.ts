/*
 * Takes one sign-in from the network check through Google to the backend's work after login, and
 * reduces the result to a boolean. A missing network ends it before Google is asked.
 */
import { thingsToDoUponSuccessfulLogin } from '@/backend';
import { showAlert } from '@/state/alerts';
import { Translation } from '@/locales';
import { closeApp } from '@/platform/closeApp';
import { logError } from '@/platform/crashLog';
import { googleSignIn } from '@/platform/googleSignIn';
import { ConnectivityCheck } from '@/platform/networkState';
import type { Dispatch } from '@/state';

const offline = () =>
  showAlert({
    title: Translation('components_Login_Login_3'),
    message: Translation('components_Login_Login_4'),
    buttons: [
      { text: Translation('components_Login_Login_7') },
      { text: Translation('component_key_CANCEL'), onPress: closeApp },
    ],
  });

/**
 * Text keys for the outcomes other than signedIn. The alert looks its title up by answer.outcome,
 * so a new outcome needs an entry here.
 */
const told = {
  inProgress: 'components_Login_Login_1',
  servicesMissing: 'components_Login_Login_2',
  cancelled: 'components_Login_Login_9',
} as const;

/** One try to sign in. Whatever goes wrong has been said when this gives false, and the next try may start. */
export const signIn = async (dispatch: Dispatch): Promise<boolean> => {
  try {
    // Anything but a plain true, such as null for an unknown state, counts as offline.
    if ((await ConnectivityCheck.isNetworkAvailable()) !== true) {
      offline();
      return false;
    }
    const answer = await googleSignIn.signIn();
    // Awaited inside the try, so a failure after Google has answered also reaches the catch and
    // gives false.
    if (answer.outcome === 'signedIn') return (await thingsToDoUponSuccessfulLogin(answer.tokens, dispatch)).ok;
    showAlert({ title: Translation(told[answer.outcome]) });
  } catch (error) {
    logError(error);
    showAlert({ title: Translation('components_Login_Login_8') });
  }
  return false;
};
