/*
 * Fills the shared OnePage with the picture and the single HTML text of the fourteenth barrier.
 */
import { BB14Image } from '@/assets/images/BreakingBarriers/BB14Image';
import { Translation } from '@/locales';
import { BreakingBarrierTypes } from '@/state';
import { OnePage } from './Pages/OnePage';

export const BarrierFourteen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_FOURTEEN}
    picture={BB14Image}
    html={Translation('components_BreakingBarriers_BarrierFourteen_BarrierFourteen_2')}
  />
);
