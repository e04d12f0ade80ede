import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { logout } from '@/backend';
import { Modal } from '@/platform/modal';
import { Colors, space, surface, text } from '@/theme';
import { HelpNow } from './HelpNow';
import { AppText } from './Text';

/** `signingOut` is to be drawn: it covers the screen for as long as the sign-out takes. */
export function useSignOut() {
  const [leaving, setLeaving] = useState(false);
  return {
    signOut: () => {
      void logout().then(() => setLeaving(false));
      setLeaving(true);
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
