/*
 * Gives each kind of letter its heading, scene, colours and pictures in one place. The keys are
 * the letter types themselves, and satisfies makes a missing kind a compile error while the exact
 * values stay known.
 */
import {
  MLChallengeAudio,
  MLChallengeStamp,
  MLReflectiveAudio,
  MLReflectiveStamp,
} from '@/assets/images/MyLetters/letters';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { LetterType } from '@/state';
import { Colors } from '@/theme';

/** What tells the two kinds of letter apart, in the list and on the letter itself. */
export const looks = {
  reflective: {
    heading: 'components_MyLetters_MyLetterList_MyLettersList_2',
    scene: Scenes.MY_LETTER_LANDING_PAGE_REFLECTIVE,
    row: Colors.PANACHE,
    month: '#6bac43',
    color: Colors.VISTA_BLUE,
    panel: '#7bc761',
    stamp: MLReflectiveStamp,
    listener: MLReflectiveAudio,
  },
  challenging: {
    heading: 'components_MyLetters_MyLetterList_MyLettersList_3',
    scene: Scenes.MY_LETTER_LANDING_PAGE_CHALLENGING,
    row: Colors.MAGNOLIA,
    month: '#9246de',
    color: Colors.HELIOTROPE,
    panel: '#9246de',
    stamp: MLChallengeStamp,
    listener: MLChallengeAudio,
  },
} as const satisfies Record<LetterType, unknown>;

/**
 * Either of the two looks, so a field must be in both before it can be used without a check.
 */
export type Look = (typeof looks)[LetterType];
