import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { DocumentFrame } from '@/platform/documentFrame';
import { Colors, space, surface, text } from '@/theme';
import { TextButton } from '../Tap';
import { AppText } from '../Text';

/** A document of the app's own, or a way to try again when it cannot be reached. */
export const DocumentView = ({ address, title }: { address: string; title: string }) => {
  const [state, setState] = useState<'loading' | 'shown' | 'unreachable'>('loading');
  if (state === 'unreachable') {
    return (
      <View role="alert" style={[surface.fill, surface.centred, styles.failed]}>
        <AppText style={text.centred}>{Translation('components_Home_ResourceModal_unreachable')}</AppText>
        <TextButton text={Translation('components_Home_ResourceModal_retry')} onPress={() => setState('loading')} />
      </View>
    );
  }
  return (
    <View style={surface.fill}>
      <DocumentFrame address={address} title={title} onReport={setState} />
      {state === 'loading' && <ActivityIndicator size="large" color={Colors.CHETWODE_BLUE} style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  failed: { padding: space.l, gap: space.m },
  spinner: { position: 'absolute', top: '40%', alignSelf: 'center' },
});
