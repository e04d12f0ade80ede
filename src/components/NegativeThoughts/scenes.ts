/*
 * Registers the scenes of this module: its root and seven levels, each with a key, a title and the
 * function that loads its screen. The screens stand behind import(), so that registering them does
 * not load their code. The module also extends the shared SceneInputs type, which ties the report
 * card's key to the inputs it takes.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText } from '@/navigation/sceneRow';
import { moduleScenes } from '@/components/Common/SelfHelp/moduleScenes';
import { NegativeThoughtsTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';
import type { NTReportOutcome } from './ReportCard';

/**
 * This merges into the interface declared elsewhere. The outcome comes in through a type import,
 * which is gone at run time and so does not pull in the report card's code.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs {
    [Scenes.NT_REPORT_CARD]: NTReportOutcome;
  }
}

export const negativeThoughtsScenes = moduleScenes({
  root: Scenes.NEGATIVETHOUGHTS,
  // Loaded on demand like the screens. Color and name are therefore given here directly, without
  // reading them from the module.
  module: () => import('./NegativeThoughts').then((module) => module.negativeThoughtsModule),
  source: 'src/components/NegativeThoughts/NegativeThoughts',
  bar: 'NavLevelsSelfHelp',
  color: Colors.HELIOTROPE,
  name: barText(52),
  levels: [
    {
      key: Scenes.NT_LEVEL1,
      title: barText(51),
      // The screens are named exports, so each loader picks its component out of the loaded
      // module. In every row the source names the same module as the import, and the two have to
      // be changed together.
      screen: () => import('./ThoughtTraps').then((module) => module.NTLevel1),
      source: 'src/components/NegativeThoughts/ThoughtTraps',
      page: Pages.NEGATIVETHOUGHTS_UNIT2_UNDERSTANDING_NAT,
    },
    {
      key: Scenes.NT_IDENTIFY_NAT,
      title: barText(51),
      screen: () => import('./StoryQuiz').then((module) => module.IdentifyingNATQuestions),
      source: 'src/components/NegativeThoughts/StoryQuiz',
      page: Pages.NEGATIVETHOUGHTS_UNIT3_IDENTIFYING_NAT,
    },
    {
      key: Scenes.NT_THOUGHTTRAP_QUESTIONS,
      title: barText(51),
      screen: () => import('./TrapQuiz').then((module) => module.ThoughtTrapQuestions),
      source: 'src/components/NegativeThoughts/TrapQuiz',
      page: Pages.NEGATIVETHOUGHTS_UNIT7_THOUGHT_TWISTER,
    },
    {
      key: Scenes.NT_REPORT_CARD,
      title: barText(51),
      // The one level here without a page, and the one with a sample, as it cannot be shown
      // without inputs.
      screen: () => import('./ReportCard').then((module) => module.ReportCardNegativeThoughts),
      source: 'src/components/NegativeThoughts/ReportCard',
      sample: { statement: 'ThoughtTrap' },
    },
    {
      key: Scenes.NT_LEVEL2,
      title: barText(53),
      screen: () => import('./AboutTheJar').then((module) => module.NTLevel2),
      source: 'src/components/NegativeThoughts/AboutTheJar',
      page: Pages.NEGATIVETHOUGHTS_UNIT4_INTRO,
    },
    {
      key: Scenes.NT_THOUGHT_JAR,
      title: barText(53),
      screen: () => import('./ThoughtJar').then((module) => module.ThoughtJar),
      source: 'src/components/NegativeThoughts/ThoughtJar',
      page: Pages.NEGATIVETHOUGHTS_UNIT5_WRITING_NAT,
    },
    {
      key: Scenes.NT_LEVEL3,
      title: barText(54),
      level3: true,
      screen: () => import('./ThoughtTwister').then((module) => module.NTLevel3),
      source: 'src/components/NegativeThoughts/ThoughtTwister',
      page: Pages.NEGATIVETHOUGHTS_UNIT6_INTRO,
    },
  ],
});
