/*
 * Holds whether the sheet is open and closes it itself; apart from the link's text and aside, the
 * props go on to Sheet.
 */
import { useState, type ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { LinkButton } from '../Tap';
import { Sheet } from './Sheet';

type Props = Omit<ComponentProps<typeof Sheet>, 'onClose'> & Pick<ComponentProps<typeof LinkButton>, 'text' | 'aside'>;

/** A link to something more to read, which opens over the page. */
export const SheetLink = ({ text, aside, ...sheet }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    // A keyboard left up by a field would take room from the sheet.
    Keyboard.dismiss();
    setOpen(true);
  };
  return (
    <>
      <LinkButton text={text} aside={aside} onPress={open} />
      {isOpen && <Sheet {...sheet} onClose={() => setOpen(false)} />}
    </>
  );
};
