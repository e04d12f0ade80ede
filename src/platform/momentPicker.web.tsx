import type { AskForMoment, MomentPickerProps } from './momentPicker.types';

export const askForMoment: AskForMoment = undefined;

/** Day and time as the inputs write them, by the clock on the wall: `toISOString` alone would give Greenwich's. */
const written = (moment: Date) => {
  const local = new Date(moment.getTime() - moment.getTimezoneOffset() * 60_000).toISOString();
  return { date: local.slice(0, 10), time: local.slice(11, 16) };
};

export const MomentPicker = ({ mode, from, earliest, label, onChange }: MomentPickerProps) => (
  <input
    required
    type={mode}
    aria-label={label}
    defaultValue={written(from)[mode]}
    min={earliest && written(earliest).date}
    max={mode === 'date' ? '9999-12-31' : undefined}
    onChange={({ target }) => {
      const typed = written(from);
      typed[mode] = target.value;
      onChange(target.validity.valid ? new Date(`${typed.date}T${typed.time}`) : undefined);
    }}
    style={{ font: '18px sans-serif', padding: 12, border: '1.5px solid #8F8F8F', borderRadius: 14 }}
  />
);
