import type { ReactNode } from 'react';
import { Art, Band, Panel } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { SavePoster } from '@/components/Common/SavePoster';
import type { BreakingBarrierType } from '@/state';
import { Colors, Themes } from '@/theme';
import { BarrierPages, type Onward } from './BarrierPages';

interface Props extends Onward {
  /** The barrier whose poster this story is. */
  of: BreakingBarrierType;
  pages: readonly { title: string; picture: Drawing; content: ReactNode }[];
}

/** A story on cards, which can be kept in My Space from any of them. */
export const Vignette = ({ of, pages, ...onward }: Props) => (
  <BarrierPages
    {...onward}
    fromTop
    pages={pages.map(({ title, picture, content }) => (
      <>
        <SavePoster of={of} />
        <Panel color={Colors.WHITE_SMOKE}>
          <Band color={Themes.BREAKING_BARRIERS.PALE_COLOR}>{title}</Band>
          <Art of={picture} line={100} />
          {content}
        </Panel>
      </>
    ))}
  />
);
