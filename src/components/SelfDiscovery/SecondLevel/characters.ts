/*
 * Pairs each story id with the drawing of its person, for the story itself and its card in the
 * overview; the Record type makes the compiler demand a drawing for every id.
 */
import { jayImage } from '@/assets/images/SelfDiscovery/Vignettes/jayImage';
import { raghavImage } from '@/assets/images/SelfDiscovery/Vignettes/raghavImage';
import { raviImage } from '@/assets/images/SelfDiscovery/Vignettes/raviImage';
import { rohanImage } from '@/assets/images/SelfDiscovery/Vignettes/rohanImage';
import { sonalImage } from '@/assets/images/SelfDiscovery/Vignettes/sonalImage';
import type { Drawing } from '@/components/Common/Picture';
import type { VignetteId } from '@/locales/vignetteRoutes';

export const characters: Record<VignetteId, Drawing> = {
  quid1: raghavImage,
  quid2: jayImage,
  quid3: rohanImage,
  quid4: sonalImage,
  quid5: raviImage,
};
