import { useEffect } from 'react';
import { Keyboard, Modal, Platform } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { keepReadersPlace } from '@/platform/moveReader';
import type { LayerProps } from './Layer.types';

const stayOpen = () => {};

/**
 * Lies over everything else. An iPhone opens no modal while another is there or still on its way out, and the
 * question would never be seen; what lies over the window has no such rule.
 */
export const Layer = ({ isVisible, children }: LayerProps) => {
  // It would stay open over the buttons. A field in the layer opens its own.
  useEffect(() => {
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);
  // An iPhone's modal leads VoiceOver back by itself when it closes, and so does Android. This layer does not.
  useEffect(() => (isVisible && Platform.OS === 'ios' ? keepReadersPlace() : undefined), [isVisible]);
  if (Platform.OS === 'ios') return isVisible && <FullWindowOverlay>{children}</FullWindowOverlay>;
  return (
    <Modal transparent visible={isVisible} animationType="fade" statusBarTranslucent onRequestClose={stayOpen}>
      {children}
    </Modal>
  );
};
