/*
 * Asks for a day or a time with the system's own control: on Android a dialog opened by a call,
 * elsewhere a spinner drawn in the page. Whether `askForMoment` is defined tells a caller which of
 * the two ways to take.
 */
import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Platform } from 'react-native';
import { languageShown } from '@/locales';
import type { AskForMoment, MomentPickerProps } from './momentPicker.types';

export const askForMoment: AskForMoment =
  Platform.OS === 'android'
    ? ({ mode, from, earliest }, onPick) =>
        DateTimePickerAndroid.open({
          mode,
          value: from,
          minimumDate: earliest,
          onValueChange: (_, moment) => onPick(moment),
        })
    : undefined;

/** The wheels of an iPhone. They turn back to their `value`, so it has to follow them. */
export const MomentPicker = ({ mode, from, earliest, label, onChange }: MomentPickerProps) => {
  // `from` only sets where the wheels start; a later change of it does not move them.
  const [shown, show] = useState(from);
  return (
    <DateTimePicker
      display="spinner"
      themeVariant="light"
      accessibilityLabel={label}
      locale={languageShown()}
      mode={mode}
      value={shown}
      minimumDate={earliest}
      onValueChange={(_, moment) => {
        show(moment);
        onChange(moment);
      }}
      style={{ alignSelf: 'center' }}
    />
  );
};
