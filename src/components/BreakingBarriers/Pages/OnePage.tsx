import type { BreakingBarrierType } from '@/state';
import { useCountedEnd } from '../useBarrierEnd';
import { TextIntroComponent, type BarrierPage } from './TextIntroComponent';

/** A barrier that has a single page. */
export const OnePage = ({ of, ...page }: BarrierPage & { of: BreakingBarrierType }) => (
  <TextIntroComponent pages={[page]} next={useCountedEnd(of)} />
);
