/*
 * Gives the plant, badge and praise that belong to a level number. The entries for levels one to
 * nine stand in a table in that order, and any other number gets a fallback without praise, so
 * callers always receive something to draw.
 */
import * as drawn from '@/assets/images/LittleActs/levels';
import type { Drawing } from '@/components/Common/Picture';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';

const says = numberedTexts('components_LittleActs_LittleActsProgress_LittleActsProgress_Data_');
type Text = NumberOf<typeof says>;

interface LittleActsLevel {
  plant: Drawing;
  badge: Drawing;
  praise?: { topHeading: string; text: string; color: string };
}

const level = (plant: Drawing, badge: Drawing, title: Text, text: Text, color: string): LittleActsLevel => ({
  plant,
  badge,
  praise: { topHeading: says(title), text: says(text), color },
});

/** Levels one to nine. */
const LittleActsLevelsData = [
  level(drawn.Level1, drawn.First_Achievement, 1, 2, '#CF68FF'),
  level(drawn.Level2, drawn.Steady_Progress, 3, 4, '#CF60A3'),
  level(drawn.Level3, drawn.Consistent_Effort, 5, 6, '#FF9A51'),
  level(drawn.Level4, drawn.Commitment, 7, 8, '#F110CD'),
  level(drawn.Level5, drawn.Dedication, 9, 10, '#433EBA'),
  level(drawn.Level6, drawn.Sheer_Persistence, 11, 12, '#007AEB'),
  level(drawn.Level7, drawn.Fulfilled, 13, 14, '#FD9600'),
  level(drawn.Level8, drawn.Stellar_Endurance, 15, 16, '#38A11D'),
  level(drawn.Level9, drawn.Wellbeing_Champ, 17, 18, '#FDC433'),
];

const onTheWay: LittleActsLevel = { plant: drawn.Level0, badge: drawn.Steady_Progress };

/**
 * The position in the table is the level: 1 reads index 0 and 9 reads index 8. Level 0 reads index
 * -1, which is undefined for an array and so gives `onTheWay`, as does 10 or more.
 */
export const levelOf = (levelNumber: number): LittleActsLevel => LittleActsLevelsData[levelNumber - 1] ?? onTheWay;
