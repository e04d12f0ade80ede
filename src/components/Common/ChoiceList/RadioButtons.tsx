import { Colors } from '@/theme';
import { ChoiceList } from './ChoiceList';
import type { Choice } from './choices';

export type RadioOption = Choice;

interface Props {
  options: readonly RadioOption[];
  selectedOption?: RadioOption;
  onSelect: (option: RadioOption) => void;
}

/** One of a few keyed options. The mark moves only when the caller passes the new choice back. */
export const RadioButtons = ({ options, selectedOption, onSelect }: Props) => (
  <ChoiceList
    look="radio"
    required
    color={Colors.AFFAIR}
    options={options}
    chosen={selectedOption ? [selectedOption.key] : []}
    onChange={([key]) => {
      const option = options.find((one) => one.key === key);
      if (option) onSelect(option);
    }}
  />
);
