import { Colors, inkOn } from '@/theme';
import { AppText } from '../Text';
import { Dialog, largeBox, normalBox, wideBox, type DialogProps } from './Dialog';

interface AlertModalProps extends DialogProps {
  isLarge?: boolean;
}

export const AlertModal = ({ isLarge, ...dialog }: AlertModalProps) => (
  <Dialog {...dialog} {...(isLarge ? largeBox : normalBox)} labelColor={dialog.buttonsArray[0]?.color} />
);

/** With a second message, in green, under the first. */
export const AlertModalSub = ({ submessage, isLarge, ...dialog }: AlertModalProps & { submessage: string }) => (
  <Dialog {...dialog} {...(isLarge ? largeBox : normalBox)} labelColor={dialog.buttonsArray[0]?.color}>
    <AppText style={{ color: inkOn(Colors.WHITE, Colors.MANTIS) }}>{submessage}</AppText>
  </Dialog>
);

/** A wider box for a longer message. */
export const AlertModalBig = (dialog: DialogProps) => <Dialog {...dialog} {...wideBox} />;
