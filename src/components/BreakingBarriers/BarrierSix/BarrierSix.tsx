/*
 * Supplies the text pages and the yes-or-no question that lead into barrier six. Each screen only
 * fills a shared component with texts and names the scene to push next. Both support introductions
 * go on to the social circle, and the support start goes on to the cards where the request is put
 * together.
 */
import { BB6First, BB6Second, BB6Twelve } from '@/assets/images/BreakingBarriers/BarrierSix';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { PolarQuestionComponent } from '../Pages/PolarQuestionComponent';
import { TextIntroComponent } from '../Pages/TextIntroComponent';

const intro = numberedTexts('components_BreakingBarriers_BarrierSix_BarrierSixSupportIntro_data_');

export const BarrierSixIntro = () => (
  <TextIntroComponent
    pages={[{ picture: BB6First, html: Translation('components_BreakingBarriers_BarrierSix_BarrierSixIntro_data_1') }]}
    next={{ push: Scenes.BARRIER_SIX_SUPPORT_INTRO_NO }}
  />
);

export const BarrierSixPolarQuestion = () => (
  <PolarQuestionComponent
    text={Translation('components_BreakingBarriers_BarrierSix_BarrierSixPolarQuestion_data_1')}
    picture={BB6Second}
    yes={{ push: Scenes.BARRIER_SIX_SUPPORT_INTRO }}
    no={{ push: Scenes.BARRIER_SIX_SUPPORT_INTRO_NO }}
  />
);

/**
 * Turns each text into a page of its own under the same picture, so the number of texts passed in
 * decides how many pages there are.
 */
const SupportIntro = ({ texts }: { texts: readonly string[] }) => (
  <TextIntroComponent
    pages={texts.map((html) => ({ picture: BB6Second, html }))}
    next={{ push: Scenes.BARRIER_SIX_SOCIAL_CIRCLE }}
  />
);

export const BarrierSixSupportIntroNo = () => <SupportIntro texts={[intro(1), intro(2), intro(3)]} />;

/**
 * One page longer than the variant above: the first three texts are shared, and the fourth is
 * shown only here.
 */
export const BarrierSixSupportIntro = () => <SupportIntro texts={[intro(1), intro(2), intro(3), intro(4)]} />;

export const BarrierSixSupportStart = () => (
  <TextIntroComponent
    pages={[
      { picture: BB6Twelve, html: Translation('components_BreakingBarriers_BarrierSix_BarrierSixSupportStart_data_1') },
    ]}
    next={{ push: Scenes.BARRIER_SIX_SUPPORT_INPUT }}
  />
);
