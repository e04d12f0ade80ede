/*
 * Registers the list of letters and the two letter pages, which share one component and differ in
 * key and bar.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';
import type { LetterContent } from '@/state/letters';
import { MyLettersTelemetryPageTime as Timers } from '@/telemetry/names';
import { Colors } from '@/theme';

/**
 * Adds the input types of both scenes to the shared interface by declaration merging, so the
 * navigation can check what is passed to them.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    /** A link in a text opens these without a letter. */
    [Scenes.MY_LETTER_LANDING_PAGE_REFLECTIVE]: Partial<LetterContent>;
    [Scenes.MY_LETTER_LANDING_PAGE_CHALLENGING]: Partial<LetterContent>;
  }
}

/**
 * The three bars share their kind and title, and just the colours vary.
 */
const bar = (color: string, textColor: string): SceneRow['bar'] => ({
  kind: 'NavMain',
  title: 'component_key_MY_LETTERS',
  color,
  textColor,
});

/**
 * Spread into both letter rows, so a change here reaches the two kinds alike.
 */
const letter = {
  screen: () => import('./MyLetters').then((module) => module.MyLetters),
  source: 'src/components/MyLetters/MyLetters',
  page: Timers.MY_LETTERS_LANDING_PAGE_TIME,
  visited: true,
};

export const myLettersScenes: SceneRow[] = [
  {
    key: Scenes.MY_LETTER_LANDING_PAGE_REFLECTIVE,
    ...letter,
    bar: bar(Colors.VISTA_BLUE, Colors.WHITE),
    sample: { type: 'reflective', heading: 'A letter', text: 'Its words.', audioLink: '/resources/letters/night.m4a' },
  },
  { key: Scenes.MY_LETTER_LANDING_PAGE_CHALLENGING, ...letter, bar: bar(Colors.HELIOTROPE, Colors.WHITE) },
  {
    key: Scenes.MY_LETTERS_LIST,
    // Loaded on demand, like the letter page.
    screen: () => import('./MyLettersList').then((module) => module.MyLettersList),
    source: 'src/components/MyLetters/MyLettersList',
    page: Timers.MY_LETTERS_LIST_PAGE_TIME,
    visited: true,
    bar: bar(Colors.WHITE, Colors.BLACK),
  },
];
