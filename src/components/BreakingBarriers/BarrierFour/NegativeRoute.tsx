import { BB4_5 } from '@/assets/images/BreakingBarriers/BarrierFour';
import { Art, Field, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Colors } from '@/theme';
import type { RouteInputs } from './MultiRoute';

const words = numberedTexts('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_data_');
const placeholder = Translation('components_BreakingBarriers_BarrierFour_MultiRoute_NegativeRoute_NegativeRoute_1');

const steps: Steps<'fear', { fear: string }> = {
  fear: {
    content: (page) => (
      <>
        <Title>{words(1)}</Title>
        <Paragraph>{words(2)}</Paragraph>
        <Art of={BB4_5} size="small" line={30} />
        <Field page={page} name="fear" placeholder={placeholder} />
      </>
    ),
    ready: ({ fear }) => fear !== '',
    next: ({ values }) => ({ jump: Scenes.BARRIER_FOUR_FEAR, inputs: { firstTextInput: values.fear } }),
  },
};

export const NegativeRoute = ({ answer = '' }: RouteInputs) => (
  <Pages steps={steps} start="fear" values={{ fear: answer }} color={Colors.SUMMER_SKY} />
);
