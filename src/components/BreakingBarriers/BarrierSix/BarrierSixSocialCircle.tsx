/*
 * Asks the person to name people in two circles, one step after the other. Both steps come from
 * the same builder and differ in picture, texts and where they lead. They also share one set of
 * values, which the first step empties on its way to the second.
 */
import { BBInnerCircle, BBOuterCircle } from '@/assets/images/BreakingBarriers/BarrierSix';
import { Art, OwnItems, Pages, Paragraph, Title, type Step, type Steps } from '@/components/Common/Pages';
import { type Drawing } from '@/components/Common/Picture';
import { AppText, Callable } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Themes, text } from '@/theme';

type Circle = 'quid1' | 'quid2';
type Values = { names: readonly string[]; typed: string };

const words = numberedTexts('components_BreakingBarriers_BarrierSix_BarrierSixSocialCircle_data_');
const nobody: Values = { names: [], typed: '' };

const circle = (picture: Drawing, title: string, description: string, extra: string): Step<Values, Circle> => ({
  content: (page) => (
    <>
      <Art of={picture} line={78} />
      <Title>{title}</Title>
      <Paragraph>{description}</Paragraph>
      <AppText style={[text.small, text.italic, text.centred]}>
        <Callable>{extra}</Callable>
      </AppText>
      <OwnItems page={page} name="names" typing="typed" placeholder={Translation('component_key_WRITE_HERE')} />
    </>
  ),
  // A name still being typed counts too: an empty list with some text in the field is enough to go
  // on.
  ready: ({ names, typed }) => names.length > 0 || typed !== '',
});

const steps: Steps<Circle, Values> = {
  quid1: {
    ...circle(BBInnerCircle, words(1), words(2), words(3)),
    // Both steps read the same names, so they are emptied before the second opens. Otherwise it
    // would begin with the inner circle's names and be ready at once.
    next: ({ set }) => {
      set(nobody);
      return { step: 'quid2' };
    },
  },
  quid2: { ...circle(BBOuterCircle, words(4), words(5), words(6)), next: { push: Scenes.BARRIER_SIX_SUPPORT_START } },
};

/** The names are only there to be thought of: none is kept or handed on. */
export const BarrierSixSocialCircle = () => (
  <Pages steps={steps} start="quid1" values={nobody} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
);
