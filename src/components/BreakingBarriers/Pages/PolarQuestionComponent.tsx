/*
 * Asks a question below a picture and leaves by one of two buttons. It builds on Pages directly,
 * because BarrierPages has just one way on.
 */
import { Art, Pages, Title } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { Translation } from '@/locales';
import { Themes } from '@/theme';
import type { Onward } from './BarrierPages';

interface Props {
  text: string;
  picture: Drawing;
  /**
   * Either answer may be a fixed move or a function that runs at the press.
   */
  yes: Onward['next'];
  no: Onward['next'];
}

/** A question that takes a yes or a no. */
export const PolarQuestionComponent = ({ text, picture, yes, no }: Props) => {
  const content = (
    <>
      <Art of={picture} size="large" line={24} />
      <Title>{text}</Title>
    </>
  );
  // The order here is No, then Yes, with No marked as quiet.
  const buttons = [
    { text: Translation('component_key_NO'), way: no, quiet: true },
    { text: Translation('component_key_YES'), way: yes },
  ] as const;
  return (
    <Pages start="question" color={Themes.BREAKING_BARRIERS.MAIN_COLOR} steps={{ question: { content, buttons } }} />
  );
};
