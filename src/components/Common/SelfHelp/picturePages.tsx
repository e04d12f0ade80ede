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
