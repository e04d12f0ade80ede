import { CCImageIntro } from '@/assets/images/CopingWithCrisis/CCImageIntro';
import { Art, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Themes } from '@/theme';

const words = numberedTexts('components_CopingWithCrisis_Levels_CCThirdLevel_CCThirdIntro_data_');

const page = (header: string, description: string) => (
  <>
    <Title>{header}</Title>
    <Paragraph>{description}</Paragraph>
    <Art of={CCImageIntro} />
  </>
);

const CCThirdIntroData: Steps<'quid1' | 'quid2'> = {
  quid1: { content: page(words(1), words(2)), next: { step: 'quid2' } },
  quid2: { content: page(words(3), words(4)), next: { push: Scenes.COPING_CRISIS_THIRD_CREATE } },
};

export const CCThirdIntro = () => (
  <Pages steps={CCThirdIntroData} start="quid1" color={Themes.COPING_WITH_CRISIS.MAIN_COLOR} />
);
