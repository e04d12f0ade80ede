import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlainScene } from '@/navigation/sceneInputs';
import { router } from '@/navigation/router';
import { Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import { LEVEL_DONE, type HomeSectionItem, type SelfHelpLevel } from '@/state';
import { space, text } from '@/theme';
import { showAlert } from '@/state/alerts';
import type { Drawing } from '../Picture';
import { RingCard } from '../RingCard';
import { ScrollPage } from '../Screen';
import { Heading } from '../Text';
import type { LevelTitle } from './ending';

export interface LevelCard<Level extends string = SelfHelpLevel> extends LevelTitle<Level> {
  icon: Drawing;
  goto: PlainScene;
  /** The card that the home page shows once the level has been opened. */
  homeItem: HomeSectionItem;
  /** Stands under the title however the level stands: for one that is never finished. */
  status?: string;
}

interface LevelMenuProps<Level extends string> {
  heading?: string;
  cards: readonly LevelCard<Level>[];
  /** How each level stands, in the order of the cards. */
  states: readonly { isLocked: boolean; progressValue: number }[];
  color: string;
  trackColor: string;
  /** What a tap on a locked level says; the message holds a place for the level to finish first. */
  locked: { title: string; message: string };
  /** What a level says that is open and not done. */
  openStatus?: string;
  /** Follows the opening of a level: the home page gets its card. */
  onOpen: (card: LevelCard<Level>) => void;
  children?: ReactNode;
}

/** The levels of a feature, one below the other. */
export const LevelMenu = <Level extends string>({
  heading,
  cards,
  states,
  color,
  trackColor,
  locked,
  openStatus = Translation('component_key_UNLOCKED'),
  onOpen,
  children,
}: LevelMenuProps<Level>) => {
  const press = (card: LevelCard<Level>, at: number) => {
    const before = cards[at - 1];
    if (states[at]?.isLocked && before) {
      showAlert({ title: locked.title, message: arrangeString(locked.message, before.text) });
      return;
    }
    router.push(card.goto);
    onOpen(card);
  };

  return (
    <ScrollPage contentContainerStyle={styles.page}>
      {heading && <Heading style={text.centred}>{heading}</Heading>}
      {children}
      <View style={styles.cards}>
        {cards.map((card, at) => {
          const { isLocked = false, progressValue = 0 } = states[at] ?? {};
          const undone = isLocked ? Translation('component_key_LOCKED') : openStatus;
          return (
            <RingCard
              key={card.level}
              wide
              picture={card.icon}
              title={card.text}
              status={card.status ?? (progressValue === LEVEL_DONE ? Translation('component_key_COMPLETED') : undone)}
              progress={progressValue}
              color={color}
              trackColor={trackColor}
              locked={isLocked}
              onPress={() => press(card, at)}
            />
          );
        })}
      </View>
    </ScrollPage>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: space.l, gap: space.l },
  cards: { gap: space.m },
});
