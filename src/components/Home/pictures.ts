/*
 * Maps modules and features to their drawings and picks the one that fits a catalogue entry.
 * pictureOf serves callers that hold an entry of unknown kind: it looks for a self-help module
 * first and falls back on the feature. SelfHelpToolKit and SuggestionsCard already know what they
 * hold and read the tables directly.
 */
import { BBExploreImage } from '@/assets/images/Home/BBExploreImage';
import { BehaviouralActivationBodyIcon } from '@/assets/images/Home/BehaviouralActivationBodyIcon';
import { BreakingBarriersBodyIcon } from '@/assets/images/Home/BreakingBarriersBodyIcon';
import { CalmingSoothingBodyIcon } from '@/assets/images/Home/CalmingSoothingBodyIcon';
import { ManagingAngerBodyIcon } from '@/assets/images/Home/ManagingAngerBodyIcon';
import { ManagingAnxietyBodyIcon } from '@/assets/images/Home/ManagingAnxietyBodyIcon';
import { ManagingWorryBodyIcon } from '@/assets/images/Home/ManagingWorryBodyIcon';
import { NegativeThoughtsBodyIcon } from '@/assets/images/Home/NegativeThoughtsBodyIcon';
import { SDExploreImage } from '@/assets/images/Home/SDExploreImage';
import { SelfCriticalityBodyIcon } from '@/assets/images/Home/SelfCriticalityBodyIcon';
import { SelfDiscoveryBodyIcon } from '@/assets/images/Home/SelfDiscoveryBodyIcon';
import { SelfHelpSectionImage } from '@/assets/images/Home/SelfHelpSectionImage';
import { VaveViroSectionImage } from '@/assets/images/Home/VaveViroSectionImage';
import type { Drawing } from '@/components/Common/Picture';
import { selfHelpCardsData, type HomeEntry, type ModuleEntry } from '@/catalogue/entries';
import type { HomeFeature } from '@/catalogue/features';

/**
 * Keyed by componentKey, so a module added to the catalogue needs its drawing here as well.
 */
export const modulePictures: Record<ModuleEntry['componentKey'], Drawing> = {
  HOME_SC: SelfCriticalityBodyIcon,
  HOME_MW: ManagingWorryBodyIcon,
  HOME_BA: BehaviouralActivationBodyIcon,
  HOME_MA: ManagingAngerBodyIcon,
  HOME_MX: ManagingAnxietyBodyIcon,
  HOME_NT: NegativeThoughtsBodyIcon,
  HOME_CS: CalmingSoothingBodyIcon,
};

/** On suggestions and in rings, and the larger drawing of an explore card. */
export const featurePictures: Record<HomeFeature['card'], { card: Drawing; explore: Drawing }> = {
  selfDiscovery: { card: SelfDiscoveryBodyIcon, explore: SDExploreImage },
  breakingBarriers: { card: BreakingBarriersBodyIcon, explore: BBExploreImage },
  copingWithCrisis: { card: VaveViroSectionImage, explore: VaveViroSectionImage },
  selfHelp: { card: SelfHelpSectionImage, explore: SelfHelpSectionImage },
};

/** A self-help level or module shows its module's picture, everything else that of its feature. */
export const pictureOf = (entry: HomeEntry, feature: HomeFeature, kind: 'card' | 'explore'): Drawing => {
  // Matches by identity, so entry has to be the very object from the catalogue; a copy would fall
  // through to the feature's picture.
  const module = selfHelpCardsData.find((one) => one === entry || one.levels.includes(entry));
  // kind matters only for features: a level of HOME_SC gets SelfCriticalityBodyIcon as card and as
  // explore alike. For copingWithCrisis and selfHelp the table holds the same drawing under both
  // kinds.
  return module ? modulePictures[module.componentKey] : featurePictures[feature.card][kind];
};
