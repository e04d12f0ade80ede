/*
 * Defines the barriers that consist of one page, each with its own picture and text. They share a
 * small wrapper that shows the page and ends the barrier at Next.
 */
import { BB14Image } from '@/assets/images/BreakingBarriers/BB14Image';
import { BB15Image } from '@/assets/images/BreakingBarriers/BB15Image';
import { BB17Image } from '@/assets/images/BreakingBarriers/BB17Image';
import { Translation } from '@/locales';
import { BreakingBarrierTypes, type BreakingBarrierType } from '@/state';
import { TextIntroComponent, type BarrierPage } from './pages/TextIntroComponent';
import { useCountedEnd } from './useBarrierEnd';

/**
 * Taking out `of` leaves exactly the picture and html of a page. The hook is called here, so the
 * barriers below only pass their type.
 */
const OnePage = ({ of, ...page }: BarrierPage & { of: BreakingBarrierType }) => (
  <TextIntroComponent pages={[page]} next={useCountedEnd(of)} />
);

/**
 * The type given as `of` decides which barrier is ended, so it must belong to the same barrier as
 * the text.
 */
export const BarrierFourteen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_FOURTEEN}
    picture={BB14Image}
    html={Translation('components_BreakingBarriers_BarrierFourteen_BarrierFourteen_2')}
  />
);

export const BarrierFifteen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_FIFTEEN}
    picture={BB15Image}
    html={Translation('components_BreakingBarriers_BarrierFifteen_data_1')}
  />
);

export const BarrierSeventeen = () => (
  <OnePage
    of={BreakingBarrierTypes.BARRIER_SEVENTEEN}
    picture={BB17Image}
    html={Translation('components_BreakingBarriers_BarrierSeventeen_data_1')}
  />
);
