import { useEffect, useEffectEvent } from 'react';
import { Modal as BareModal, type ModalProps } from 'react-native';
import { modalBack } from './hardwareBack';

type Props = Omit<ModalProps, 'onRequestClose'> & { onRequestClose?: () => void };

/** Takes the back key while it is open, as it does on a phone, also where nothing follows from a press. */
export const Modal = ({ visible = true, onRequestClose, ...modal }: Props) => {
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!visible) return undefined;
    return modalBack.listen(() => {
      close();
      return true;
    });
  }, [visible]);
  return <BareModal {...modal} visible={visible} onRequestClose={onRequestClose} />;
};
