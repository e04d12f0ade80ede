import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Logo } from '@/assets/images/Logo/Logo';
import { Picture } from '@/components/Common/Picture';
import { useScreenFrame } from '@/components/Common/Screen';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, space, surface, text } from '@/theme';
import { GoogleButton } from './GoogleButton';
import { NEED_TO_SIGN_IN_MODAL } from './data';
import { SignInNotice } from './SignInNotice';
import { signIn } from './signIn';

/** The way into the app, for members of the public and therapists alike. */
export const Login = () => {
  useScreenFrame({ source: 'src/components/Login/Login' });
  const dispatch = useDispatch();
  const [busy, setBusy] = useState(false);
  const [noticeShown, showNotice] = useState(false);

  const press = async () => {
    if (busy) return;
    setBusy(true);
    const signedIn = await signIn(dispatch);
    if (!signedIn) setBusy(false);
  };

  return (
    <View style={[surface.page, styles.page]}>
      <Picture of={Logo} screen="Login" line={121} style={styles.logo} />
      <View style={styles.lower}>
        <GoogleButton onPress={() => void press()} busy={busy} />
        <View style={styles.wait}>{busy && <ActivityIndicator size="large" color={Colors.CHETWODE_BLUE} />}</View>
        <Tap aria-label={NEED_TO_SIGN_IN_MODAL.title} onPress={() => showNotice(true)}>
          <AppText style={[text.bold, text.centred, styles.why]}>{NEED_TO_SIGN_IN_MODAL.title}</AppText>
        </Tap>
      </View>
      <SignInNotice isVisible={noticeShown} onClose={() => showNotice(false)} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { paddingHorizontal: '7.5%', alignItems: 'center' },
  logo: { flex: 1, width: '80%', maxHeight: 240, marginTop: 'auto' },
  lower: { flex: 1, alignItems: 'center', paddingTop: space.xl, gap: space.m },
  wait: { height: 44, justifyContent: 'center' },
  why: { textDecorationLine: 'underline' },
});
