import { useCallback, useState, type ComponentType } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Translation } from '@/locales';
import { DocumentFrame } from '@/platform/documentFrame';
import type { DocumentFrameProps } from '@/platform/documentFrame.types';
import { Colors, surface } from '@/theme';
import { Mishap } from '../Mishap';

interface Props {
  address: string;
  title: string;
  /** What shows it, if it is no PDF. */
  frame?: ComponentType<DocumentFrameProps>;
  /** Said when it cannot be reached. */
  unreachable?: string;
  onUnreachable?: () => void;
}

/** A document or a web page, or a way to try again when it cannot be reached. */
export const DocumentView = ({
  address,
  title,
  frame: Frame = DocumentFrame,
  unreachable = Translation('components_Home_ResourceModal_unreachable'),
  onUnreachable,
}: Props) => {
  const [state, setState] = useState<'loading' | 'shown' | 'unreachable'>('loading');
  // A web view also says that it has loaded when what it shows is an error page.
  const report = useCallback<DocumentFrameProps['onReport']>(
    (heard) => {
      setState((now) => (now === 'unreachable' ? now : heard));
      if (heard === 'unreachable') onUnreachable?.();
    },
    [onUnreachable],
  );

  if (state === 'unreachable') {
    return (
      <Mishap
        says={unreachable}
        button={Translation('components_Home_ResourceModal_retry')}
        onPress={() => setState('loading')}
      />
    );
  }
  return (
    <View style={surface.fill}>
      <Frame address={address} title={title} onReport={report} />
      {state === 'loading' && <ActivityIndicator size="large" color={Colors.CHETWODE_BLUE} style={styles.spinner} />}
    </View>
  );
};

const styles = StyleSheet.create({
  spinner: { position: 'absolute', top: '40%', alignSelf: 'center' },
});
