/*
 * Draws one page for picking from a list of choices or typing one's own, for the grounding kit,
 * the soothing kit and its statements alike. It stores nothing: the picks come in from the caller,
 * and each change goes back as a whole Picks object through onChange.
 */
import { useRef } from 'react';
import { CSL2Selection } from '@/assets/images/CalmingSoothing/CSL2Selection';
import type { Choice, Picks } from '@/components/Common/ChoiceList';
import { Art, Chips, Paragraph, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { calmingSoothingModule } from './CalmingSoothing';

/** So many ways make a kit. */
export const ENOUGH = 3;

interface Props {
  title: string;
  asks: string;
  options: readonly Choice[];
  picks: Picks;
  onChange: (picks: Picks) => void;
}

export const KitEditor = ({ title, asks, options, picks, onChange }: Props) => {
  // Adding an entry makes three changes before the next drawing, and each builds on the last.
  const latest = useRef(picks);
  latest.current = picks;
  // Merges into the ref, not into the picks of the last drawing. If own changes and then chosen
  // before a redraw, the second call still holds the new own; spread over picks, it would put the
  // old one back.
  const set = (changed: Partial<Picks>) => {
    latest.current = { ...latest.current, ...changed };
    onChange(latest.current);
  };
  return (
    <>
      <Art of={CSL2Selection} size="small" />
      <Title>{title}</Title>
      <Paragraph>{asks}</Paragraph>
      <Chips
        page={{ values: picks, set, color: calmingSoothingModule.color }}
        name="chosen"
        label={title}
        options={options}
        own={{ name: 'own', typing: 'typed', limit: 200, placeholder: Translation('component_key_TYPE_YOUR_OWN') }}
      />
    </>
  );
};
