import { Colors, inkOn } from '@/theme';
import { AppText } from '../Text';
import { Dialog, normalBox, wideBox, type DialogProps } from './Dialog';

export const AlertModal = (dialog: DialogProps) => (
  <Dialog {...dialog} {...normalBox} labelColor={dialog.buttonsArray[0]?.color} />
);

/** With a second message, in green, under the first. */
export const AlertModalSub = ({ submessage, ...dialog }: DialogProps & { submessage: string }) => (
  <Dialog {...dialog} {...normalBox} labelColor={dialog.buttonsArray[0]?.color}>
    <AppText style={{ color: inkOn(Colors.WHITE, Colors.MANTIS) }}>{submessage}</AppText>
  </Dialog>
);

/** A wider box for a longer message. */
export const AlertModalBig = (dialog: DialogProps) => <Dialog {...dialog} {...wideBox} />;
