/*
 * Holds the looks that the menu of groups and the list of one group share: pictures, colours, the
 * spoken label and the tick.
 */
import { StyleSheet, View } from 'react-native';
import * as drawings from '@/assets/images/BreakingBarriers/groups';
import { Icon } from '@/assets/images/icons/Icon';
import type { barrierGroups } from '@/catalogue/barriers';
import type { Drawing } from '@/components/Common/Picture';
import { Translation } from '@/locales';
import { Colors, inkOn, surface } from '@/theme';

/**
 * Derived from the catalogue, so a change to a group's shape there reaches the menu's props by
 * itself.
 */
export type Group = (typeof barrierGroups)[number];

/**
 * Looked up by group.title, so each key must match the catalogue's title character for character,
 * including the curly apostrophe in the first one.
 */
export const groupPictures: Record<Group['title'], Drawing> = {
  'Don’t think I need professional help': drawings.NeedGroup,
  'I am worried about the social consequences': drawings.PeopleGroup,
  'No one will support me to seek help': drawings.SupportGroup,
  'It is difficult to talk about my emotions': drawings.FeelingsGroup,
  'I have doubts about treatment': drawings.TreatmentGroup,
  'I have practical difficulties in seeking help': drawings.PracticalGroup,
};

export const SKY = '#5EC3FF';

/** Sky blue into violet, deep enough for white letters. */
export const BAND = ['#1B75B3', '#5D62C0'];

/** A screen reader cannot see the tick. */
export const labelOf = (name: string, isDone: boolean): string =>
  isDone ? `${name}, ${Translation('component_key_COMPLETED')}` : name;

export const DoneMark = () => (
  <View style={styles.badge}>
    <Icon name="check" size={18} color={inkOn(Colors.WHITE, Colors.MANTIS)} />
  </View>
);

/**
 * The radius of 13 is half of 26, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  badge: { ...surface.centred, width: 26, height: 26, borderRadius: 13, backgroundColor: Colors.WHITE },
});
