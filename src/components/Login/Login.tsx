/*
 * Draws the sign-in page: the logo, the Google button with room for a spinner, a line that opens
 * the sign-in notice, and the help element. A press runs `signIn` with the store's `dispatch`, and
 * `busy` disables the button and shows the spinner meanwhile. The notice has its own flag, so it
 * can be opened while a sign-in is running.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { Logo } from '@/assets/images/Logo/Logo';
import { HelpNow } from '@/components/Common/HelpNow';
import { Picture } from '@/components/Common/Picture';
import { useReaderFollows } from '@/components/Common/useReaderFollows';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, space, surface, text } from '@/theme';
import { GoogleButton } from './GoogleButton';
import { NEED_TO_SIGN_IN_MODAL } from './texts';
import { SignInNotice } from './SignInNotice';
import { signIn } from './signIn';

/** The way into the app, for members of the public and therapists alike. Whoever can't get in can still call. */
export const Login = () => {
  useScreenFrame({ source: 'src/components/Login/Login' });
  const dispatch = useDispatch();
  // The bottom inset is added to the page's padding, which keeps the last element clear of the
  // system's own area.
  const insets = useSafeAreaInsets();
  const above = useReaderFollows('login');
  const [busy, setBusy] = useState(false);
  const [noticeShown, showNotice] = useState(false);

  const press = async () => {
    if (busy) return;
    setBusy(true);
    const signedIn = await signIn(dispatch);
    // After a success the page stays busy, so the button can't start a second sign-in while this
    // page is still on the screen. `signIn` has to report a failure by a falsy result, since a
    // rejection wouldn't reach this line.
    if (!signedIn) setBusy(false);
  };

  return (
    <View style={[surface.page, styles.page, { paddingBottom: insets.bottom + space.m }]}>
      <Picture of={Logo} screen="Login" line={121} style={styles.logo} />
      <View ref={above} />
      <View collapsable={false} style={styles.lower}>
        <GoogleButton onPress={() => void press()} busy={busy} />
        <View style={styles.wait}>{busy && <ActivityIndicator size="large" color={Colors.CHETWODE_BLUE} />}</View>
        <Tap aria-label={NEED_TO_SIGN_IN_MODAL.title} onPress={() => showNotice(true)}>
          <AppText style={[text.bold, text.centred, styles.why]}>{NEED_TO_SIGN_IN_MODAL.title}</AppText>
        </Tap>
      </View>
      <HelpNow />
      <SignInNotice isVisible={noticeShown} onClose={() => showNotice(false)} />
    </View>
  );
};

/**
 * `wait` keeps its height of 44 with or without the spinner, so the line below doesn't jump when a
 * sign-in starts. `logo` and `lower` share the free height equally through `flex: 1`, until the
 * logo reaches its limit of 240.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: '7.5%', alignItems: 'stretch' },
  logo: { flex: 1, alignSelf: 'center', width: '80%', maxHeight: 240, marginTop: 'auto' },
  lower: { flex: 1, alignItems: 'center', paddingTop: space.l, gap: space.s },
  wait: { height: 44, justifyContent: 'center' },
  why: { textDecorationLine: 'underline' },
});
