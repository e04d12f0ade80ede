/*
 * Shows a labelled box for a day or a time and lets the person change it by one of two routes. A
 * press closes the keyboard and works out the request. Where the platform module provides
 * `askForMoment`, that takes the request together with `onPick`, and no sheet is drawn here.
 * Otherwise the request goes into state, which opens a sheet with a `MomentPicker`, and its choice
 * reaches `onPick` only when confirmed.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Translation } from '@/locales';
import { MomentPicker, askForMoment } from '@/platform/momentPicker';
import type { MomentAsked } from '@/platform/momentPicker.types';
import { Colors, radius, space, surface, text } from '@/theme';
import { Sheet } from '../Sheet';
import { Tap, TextButton } from '../Tap';
import { AppText } from '../Text';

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
  // Undefined means that the sheet is closed. The request is kept beside the choice, so it stays
  // as first asked while the picker moves.
  const [open, setOpen] = useState<{ asked: MomentAsked; picked?: Date }>();

  const ask = () => {
    Keyboard.dismiss();
    const first = earliest?.();
    // With a first day of 5 May the picker starts on 5 May; without one it starts at the present
    // moment.
    const asked = { mode, earliest: first, from: first ?? new Date() };
    // In the sheet the start counts as picked already, so confirming without touching the picker
    // hands it on.
    if (askForMoment) askForMoment(asked, onPick);
    else setOpen({ asked, picked: asked.from });
  };
  const confirm = () => {
    if (open?.picked) onPick(open.picked);
    setOpen(undefined);
  };

  return (
    <>
      <Tap aria-label={`${label}: ${shown ?? placeholder}`} onPress={ask} style={styles.box}>
        <View style={surface.fill}>
          <AppText style={text.small}>{label}</AppText>
          <AppText style={shown ? text.bold : { color: Colors.GREY }}>{shown ?? placeholder}</AppText>
        </View>
        <Icon name={mode === 'date' ? 'calendar' : 'clock'} size={22} color={Colors.GREY_24} />
      </Tap>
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

const styles = StyleSheet.create({
  box: {
    ...surface.row,
    gap: space.s,
    borderWidth: 1.5,
    borderColor: Colors.SUVA_GREY,
    borderRadius: radius.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
