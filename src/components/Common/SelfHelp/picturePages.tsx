import type { ReactNode } from 'react';
import { Art, Title } from '../Pages';
import type { Drawing } from '../Picture';

/** The pages of an intro that show a moment each, with what the person in it says to themselves. */
export const picturePages = (moments: readonly { picture: Drawing; caption: string }[]): ReactNode[] =>
  moments.map(({ picture, caption }) => (
    <>
      <Art of={picture} size="large" />
      <Title>{caption}</Title>
    </>
  ));

/** A page of an intro that is one drawing with four lines in it. */
export const comicPage = (picture: Drawing, line: (number: 1 | 2 | 3 | 4) => string): ReactNode => (
  <Art of={picture} size="full" says={([1, 2, 3, 4] as const).map(line).join(' ')} />
);
