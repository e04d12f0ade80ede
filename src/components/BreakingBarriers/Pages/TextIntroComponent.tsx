/*
 * Turns a list of texts with optional pictures into page contents, which BarrierPages then shows
 * one at a time.
 */
import { HtmlText } from '@/components/Common/HtmlText';
import { Art } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { BarrierPages, type Onward } from './BarrierPages';

/**
 * Without a picture the page is just its text, as on the second page of BarrierTwelveFirst.
 */
export interface BarrierPage {
  picture?: Drawing;
  html: string;
}

/** Pages of a picture above a text. */
export const TextIntroComponent = ({ pages, ...onward }: Onward & { pages: readonly BarrierPage[] }) => (
  <BarrierPages
    {...onward}
    pages={pages.map(({ picture, html }) => (
      <>
        {picture && <Art of={picture} line={51} />}
        <HtmlText html={html} />
      </>
    ))}
  />
);
