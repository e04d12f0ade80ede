/*
 * Turns a pep talk card into its stored form and back, and draws it. In the store a card is a list
 * of texts told apart by position alone, so `cardOf` and `asStored` have to agree on the order:
 * date, goal, reasons, cheers. On screen, the presence of `onEdit` is what marks a card as saved.
 */
import { StyleSheet, View } from 'react-native';
import { joinItems, splitItems } from '@/components/Common/commaList';
import { dateText } from '@/components/Common/Journal';
import { Band, Items, Panel, Paragraph } from '@/components/Common/Pages';
import { LinkButton } from '@/components/Common/Tap';
import { Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import type { SelfHelpResponse } from '@/state';
import { Colors, surface } from '@/theme';
import { behaviouralActivationModule } from './BehaviouralActivation';

const words = numberedTexts('components_BehaviouralActivation_BALevel3_BALevel3Data_');
const { color } = behaviouralActivationModule;

export type Card = { goal?: string; reasons: readonly string[]; cheers: readonly string[] };

/**
 * Gives undefined when nothing is stored or the answer is no list, so a caller can tell no card
 * from an empty one.
 */
export const cardOf = (stored?: SelfHelpResponse): Card | undefined => {
  if (!Array.isArray(stored?.answer)) return undefined;
  // The first place holds the date, which a Card does not carry. Storing a card again therefore
  // writes the date afresh.
  const [, goal, reasons, cheers] = stored.answer;
  // A goal stored as null comes back as an empty text.
  return { goal: goal ?? '', reasons: splitItems(reasons), cheers: splitItems(cheers) };
};

export const asStored = ({ goal, reasons, cheers }: Card): SelfHelpResponse => ({
  // A goal that was never written is the one null among the texts of the tree.
  answer: [dateText(), goal || null, joinItems(reasons), joinItems(cheers)] as string[],
  prev: null,
  next: null,
});

/** Grey while it is being written; white, and with a way to change it, once it is saved. */
export const PepTalkCard = ({ card, onEdit }: { card: Card; onEdit?: () => void }) => (
  <View style={onEdit && styles.saved}>
    <Panel color={onEdit && Colors.WHITE}>
      <View style={surface.row}>
        <Heading style={surface.fill}>{words(17)}</Heading>
        {onEdit && <LinkButton text={Translation('component_key_EDIT')} onPress={onEdit} />}
      </View>
      <Band color={color}>{words(18)}</Band>
      <Paragraph align="left">{card.goal}</Paragraph>
      <Band color={color}>{words(19)}</Band>
      <Items items={card.reasons} color={color} />
      <Band color={color}>{words(20)}</Band>
      <Items items={card.cheers} color={color} />
    </Panel>
  </View>
);

/**
 * The zero stands after the spread so that it wins over any padding in `surface.card`.
 */
const styles = StyleSheet.create({ saved: { ...surface.card, padding: 0 } });
