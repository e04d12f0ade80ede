/*
 * Signs the person out and draws a cover over the screen meanwhile. `signOut` asks for the network
 * first: on a plain `false` an alert lets the person cancel or leave all the same, otherwise the
 * sign-out begins at once. Both ways end in `leave`, whose flag shows the modal that the hook
 * returns as an element.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { logout } from '@/backend';
import { Translation } from '@/locales';
import { Modal } from '@/platform/modal';
import { ConnectivityCheck } from '@/platform/networkState';
import { showAlert } from '@/state/alerts';
import { Colors, space, surface, text } from '@/theme';
import { HelpNow } from './HelpNow';
import { AppText } from './Text';

/** `signingOut` is to be drawn: it covers the screen for as long as the sign-out takes. */
export function useSignOut() {
  const [leaving, setLeaving] = useState(false);
  const leave = () => {
    // The callback runs in a later microtask at the earliest, so the flag is `true` before it is
    // taken back, even when `logout` settles at once.
    void logout().then(() => setLeaving(false));
    setLeaving(true);
  };
  return {
    signOut: async () => {
      if ((await ConnectivityCheck.isNetworkAvailable()) !== false) return leave();
      showAlert({
        title: Translation('backend_sign_out_offline'),
        message: Translation('backend_sign_out_offline_why'),
        buttons: [
          { text: Translation('component_key_CANCEL') },
          { text: Translation('components_DrawerContent_DrawerContent_9'), onPress: leave },
        ],
      });
    },
    signingOut: (
      <Modal transparent visible={leaving} animationType="fade">
        <View role="alert" style={styles.overlay}>
          <AppText style={[text.title, { color: Colors.WHITE }]}>Logging Out</AppText>
          <ActivityIndicator aria-hidden size="large" color={Colors.COLUMBIA_BLUE} />
          <HelpNow />
        </View>
      </Modal>
    ),
  };
}

const styles = StyleSheet.create({
  overlay: { ...surface.backdrop, gap: space.l, padding: space.l, backgroundColor: 'rgba(28, 31, 31, 0.82)' },
});
