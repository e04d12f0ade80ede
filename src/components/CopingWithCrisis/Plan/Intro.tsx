/*
 * Introduces the making of the plan in two pages that share one layout and picture, then pushes
 * the scene where the plan is written. The first page unlocks level three in the store. If
 * something of a plan is already stored, that page also offers a button straight to the summary.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CCImageIntro } from '@/assets/images/CopingWithCrisis/CCImageIntro';
import { Art, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { copingWithCrisis } from '@/state';
import { Themes } from '@/theme';
import { hasPlan } from './steps';

const words = numberedTexts('components_CopingWithCrisis_Levels_CCThirdLevel_CCThirdIntro_data_');

const page = (header: string, description: string) => (
  <>
    <Title>{header}</Title>
    <Paragraph>{description}</Paragraph>
    <Art of={CCImageIntro} />
  </>
);

/** The home page offers the plan from the start, so whoever begins it there finds it open in the menu as well. */
export const CCThirdIntro = () => {
  const dispatch = useDispatch();
  const isPlanThere = useSelector(hasPlan);
  const toPlan = {
    text: Translation('components_CopingWithCrisis_Levels_Menu_Menu_4'),
    way: { push: Scenes.COPING_CRISIS_RESPONSE_PLAN },
  } as const;
  // Rebuilt on each render, so the button to the plan appears or goes as soon as `hasPlan` changes
  // its answer. The type argument names the two pages that a `step` move may lead to.
  const steps: Steps<'quid1' | 'quid2'> = {
    quid1: {
      reached: () => copingWithCrisis.creators.setLockedState('cclevel3', false)(dispatch),
      content: page(words(1), words(2)),
      buttons: isPlanThere ? [toPlan] : [],
      next: { step: 'quid2' },
    },
    quid2: { content: page(words(3), words(4)), next: { push: Scenes.COPING_CRISIS_THIRD_CREATE } },
  };
  return <Pages steps={steps} start="quid1" color={Themes.COPING_WITH_CRISIS.MAIN_COLOR} />;
};
