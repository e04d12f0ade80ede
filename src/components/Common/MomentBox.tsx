import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Translation } from '@/locales';
import { MomentPicker, askForMoment } from '@/platform/momentPicker';
import type { MomentAsked } from '@/platform/momentPicker.types';
import { Colors, text } from '@/theme';
import { Sheet } from './Sheet';
import { PickerBox, TextButton } from './Tap';
import { AppText } from './Text';

interface Props {
  mode: MomentAsked['mode'];
  /** The first day on offer. Asked when the picker opens: midnight may have passed since the page was drawn. */
  earliest?: () => Date;
  label: string;
  /** What was picked, in words. */
  shown?: string;
  placeholder: string;
  onPick: (moment: Date) => void;
  color: string;
}

/** A day or a time of day: a box that shows it, and opens the phone's own picker. */
export const MomentBox = ({ mode, earliest, label, shown, placeholder, onPick, color }: Props) => {
  const [open, setOpen] = useState<{ asked: MomentAsked; picked?: Date }>();

  const ask = () => {
    Keyboard.dismiss();
    const first = earliest?.();
    const asked = { mode, earliest: first, from: first ?? new Date() };
    if (askForMoment) askForMoment(asked, onPick);
    else setOpen({ asked, picked: asked.from });
  };
  const confirm = () => {
    if (open?.picked) onPick(open.picked);
    setOpen(undefined);
  };

  return (
    <>
      <PickerBox
        icon={mode === 'date' ? 'calendar' : 'clock'}
        aria-label={`${label}: ${shown ?? placeholder}`}
        onPress={ask}
      >
        <AppText style={text.small}>{label}</AppText>
        <AppText style={shown ? text.bold : { color: Colors.GREY }}>{shown ?? placeholder}</AppText>
      </PickerBox>
      {open && (
        <Sheet
          title={label}
          onClose={() => setOpen(undefined)}
          footer={
            <TextButton
              text={Translation('component_key_OKAY')}
              color={color}
              disabled={!open.picked}
              onPress={confirm}
            />
          }
        >
          <MomentPicker {...open.asked} label={label} onChange={(picked) => setOpen({ ...open, picked })} />
        </Sheet>
      )}
    </>
  );
};
