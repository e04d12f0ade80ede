import type { Drawing } from '../../Picture';
import { Art } from './Art';
import { Paragraph, Title } from './texts';

interface Props {
  picture: Drawing;
  title?: string;
  children: string;
}

/** The plainest page: a drawing, and a few words under it. */
export const Lesson = ({ picture, title, children }: Props) => (
  <>
    <Art of={picture} />
    {title && <Title>{title}</Title>}
    <Paragraph>{children}</Paragraph>
  </>
);
