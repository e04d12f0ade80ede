import type { ComponentProps } from 'react';
import type { Drawing } from '../../Picture';
import { Art } from './Art';
import { Paragraph, Title } from './texts';

interface Props extends Pick<ComponentProps<typeof Art>, 'size' | 'says'> {
  picture: Drawing;
  title?: string;
  children: string;
}

/** The plainest page: a drawing, and a few words under it. */
export const Lesson = ({ picture, title, children, ...art }: Props) => (
  <>
    <Art of={picture} {...art} />
    {title && <Title>{title}</Title>}
    <Paragraph>{children}</Paragraph>
  </>
);
