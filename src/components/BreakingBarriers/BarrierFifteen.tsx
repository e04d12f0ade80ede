/*
 * Makes a whole barrier from one picture and one text, leaving the layout and the ending to
 * `OnePage`.
 */
import { BB15Image } from '@/assets/images/BreakingBarriers/BB15Image';
import { Translation } from '@/locales';
import { BreakingBarrierTypes } from '@/state';
import { OnePage } from './Pages/OnePage';

export const BarrierFifteen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_FIFTEEN}
    picture={BB15Image}
    html={Translation('components_BreakingBarriers_BarrierFifteen_data_1')}
  />
);
