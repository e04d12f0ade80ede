/*
 * Joins the scene lists of the features into one table and indexes it by scene key. Both are built
 * once, when this module loads, so a feature's scenes take part as soon as its list is spread in
 * here. Readers either walk the whole table or ask for one row by its key.
 */
import { behaviouralActivationScenes } from '../BehaviouralActivation/scenes';
import { breakingBarriersScenes } from '../BreakingBarriers/scenes';
import { calmingSoothingScenes } from '../CalmingSoothing/scenes';
import { copingWithCrisisScenes } from '../CopingWithCrisis/scenes';
import { licenceScenes } from '../EULA/scenes';
import { languageScenes } from '../FRE/scenes';
import { homeScenes } from '../Home/scenes';
import { littleActsScenes } from '../LittleActs/scenes';
import { managingAngerScenes } from '../ManagingAnger/scenes';
import { managingAnxietyScenes } from '../ManagingAnxiety/scenes';
import { managingWorryScenes } from '../ManagingWorry/scenes';
import { myLettersScenes } from '../MyLetters/scenes';
import { mySpaceScenes } from '../MySpace/scenes';
import { negativeThoughtsScenes } from '../NegativeThoughts/scenes';
import { professionalConnectScenes } from '../ProfessionalConnect/scenes';
import { selfCriticalityScenes } from '../SelfCriticality/scenes';
import { selfDiscoveryScenes } from '../SelfDiscovery/scenes';
import { userProfileScenes } from '../UserProfile/scenes';
import type { SceneKey } from '@/navigation/NavigationScenes';
import type { SceneRow } from '@/navigation/sceneRow';

/** Every screen of the signed-in app. The router, the bars, the page names and the gallery read it. */
export const sceneRows: readonly SceneRow[] = [
  ...homeScenes,
  ...mySpaceScenes,
  ...licenceScenes,
  ...languageScenes,
  ...userProfileScenes,
  ...selfDiscoveryScenes,
  ...breakingBarriersScenes,
  ...copingWithCrisisScenes,
  ...professionalConnectScenes,
  ...selfCriticalityScenes,
  ...managingWorryScenes,
  ...negativeThoughtsScenes,
  ...calmingSoothingScenes,
  ...managingAngerScenes,
  ...behaviouralActivationScenes,
  ...managingAnxietyScenes,
  ...myLettersScenes,
  ...littleActsScenes,
];

/**
 * A Map keeps the last row given for a key, while the list above would hold both. Keys therefore
 * have to be unique across the features, which the test of this table checks.
 */
const byKey = new Map(sceneRows.map((row) => [row.key, row]));

/**
 * Gives undefined for a key that has no row, such as `root`, so callers have to allow for that.
 */
export const rowOf = (key: SceneKey): SceneRow | undefined => byKey.get(key);
