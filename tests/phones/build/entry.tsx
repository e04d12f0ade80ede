/** The app's own entry, and a handle on its insides. Only the tests' build begins here, so no release has the handle. */
import '../../../index';

import { requireNativeModule } from 'expo';
import { useEffect, useState } from 'react';
import { KeyboardAvoidingView, Modal, Pressable, ScrollView, TextInput, View } from 'react-native';
import { KeyboardRoom } from '@/components/Common/Screen';
import { AppTextInput } from '@/components/Common/Text';
import { crashReporter } from '@/platform/crashReporter';
import { offered } from './stepsOnShow';

crashReporter.report = (error) => console.debug('Reported as a crash', error);

/** Screens with a fault each, most of which a browser forgives. */
const planted = {
  // With nothing offered, `size` is 0 and `0 && <View />` gives 0, which React renders as the text
  // "0". React Native accepts text only inside a text component.
  rawText: () => <View>{offered.size && <View />}</View>,
  browserCall: () => <Pressable onPress={async () => localStorage.clear()} />,
  unsafeBuiltIn: () => <View testID={['one'].toSorted().join()} />,
  fieldBehindKeyboard: () => (
    <KeyboardRoom style={{ flex: 1 }}>
      <ScrollView>
        <TextInput multiline aria-label="Planted" />
      </ScrollView>
    </KeyboardRoom>
  ),
  pageUnderKeyboard: () => (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      <AppTextInput label="Planted" value="" onChange={() => {}} />
    </KeyboardAvoidingView>
  ),
  unfakedModule: () => <View testID={requireNativeModule('Planted').name} />,
  // The dialog is already open when the view around it goes from "none" to "auto" after 300 ms. By
  // the rule in `holdsItsChildren` the first value keeps the children inside and the second does
  // not, so the dialog changes its parent.
  tornDialog: function Planted() {
    const [pointerEvents, hold] = useState<'none' | 'auto'>('none');
    // `void` keeps the timer's number from being returned, which React would take for a clean-up
    // function.
    useEffect(() => void setTimeout(hold, 300, 'auto'), []);
    return (
      <View style={{ pointerEvents }}>
        <Modal />
      </View>
    );
  },
};

async function takeHandle() {
  const { router, openScenes } = await import('@/navigation/router');
  const { drawerPages } = await import('@/navigation/stack');
  const { rowOf } = await import('@/components/AppNavigator/sceneTable');
  const state = await import('@/state');
  // `steps` is a function so that a call sees the set as it is then; the last entry is the latest
  // offer not yet withdrawn.
  return { router, openScenes, drawerPages, rowOf, planted, state, steps: () => [...offered].at(-1) };
}

export type Handle = Awaited<ReturnType<typeof takeHandle>>;

Object.assign(globalThis, { takeHandle });
