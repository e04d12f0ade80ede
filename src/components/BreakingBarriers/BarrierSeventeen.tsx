/*
 * Fills the shared one-page layout with the picture and the translated text of barrier seventeen.
 */
import { BB17Image } from '@/assets/images/BreakingBarriers/BB17Image';
import { Translation } from '@/locales';
import { BreakingBarrierTypes } from '@/state';
import { OnePage } from './Pages/OnePage';

export const BarrierSeventeen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_SEVENTEEN}
    picture={BB17Image}
    html={Translation('components_BreakingBarriers_BarrierSeventeen_data_1')}
  />
);
