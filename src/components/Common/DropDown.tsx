import { useState } from 'react';
import { Keyboard } from 'react-native';
import { Colors, inkOn } from '@/theme';
import { ChoiceList, type Choice } from './ChoiceList';
import { Sheet } from './Sheet';
import { PickerBox, useSettled } from './Tap';
import { AppText } from './Text';

export interface DropDownProps {
  /** What is asked: it heads the list, and stands in the box while none of the options is chosen. */
  label: string;
  options: readonly Choice[];
  /** The key of the chosen option. */
  value?: string;
  onChange: (key: string) => void;
  color: string;
}

/** One answer out of more than the page has room for: a box that shows it, and opens the list on a sheet. */
export const DropDown = ({ label, options, value, onChange, color }: DropDownProps) => {
  const [list, setList] = useState<'closed' | 'open' | 'answered'>('closed');
  // The list stays for a moment: the choice is seen, and a second tap does not fall on the page beneath.
  const settled = useSettled(list);
  const isOpen = list === 'open' || (list === 'answered' && !settled);
  const chosen = options.find(({ key }) => key === value);

  const open = () => {
    Keyboard.dismiss();
    setList('open');
  };
  const pick = ([key]: readonly string[]) => {
    if (list !== 'open' || key === undefined) return;
    setList('answered');
    onChange(key);
  };

  return (
    <>
      <PickerBox
        icon="chevron-down"
        aria-label={chosen ? `${label}: ${chosen.text}` : label}
        aria-expanded={isOpen}
        onPress={open}
      >
        <AppText style={!chosen && { color: Colors.GREY }}>{chosen?.text ?? label}</AppText>
      </PickerBox>
      {isOpen && (
        <Sheet atFoot title={label} onClose={() => setList('closed')}>
          <ChoiceList
            look="radio"
            required
            label={label}
            color={inkOn(Colors.WHITE, color)}
            options={options}
            chosen={chosen ? [chosen.key] : []}
            onChange={pick}
          />
        </Sheet>
      )}
    </>
  );
};
