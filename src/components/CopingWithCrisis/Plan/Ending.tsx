/*
 * Closes level three with a single page. The page's `reached` hook marks the level done in the
 * store and reports the module to telemetry, while pressing next only raises the closing alert,
 * whose button leads back to the menu. Progress therefore does not depend on that button.
 */
import { use } from 'react';
import { useDispatch } from 'react-redux';
import { CrisisEnding } from '@/assets/images/CopingWithCrisis/CrisisEnding';
import { HtmlText } from '@/components/Common/HtmlText';
import { Art, Pages } from '@/components/Common/Pages';
import { LocaleLookup } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { copingWithCrisis, LEVEL_DONE } from '@/state';
import { telemetryContext } from '@/telemetry';
import { Themes } from '@/theme';
import { tellDone } from '../tellDone';

const TEXTS = 'components_CopingWithCrisis_Levels_CCThirdLevel_CopingCrisisEnding';
const words = numberedTexts(`${TEXTS}_CopingCrisisEnding_`);

/**
 * Built once, when the module loads, so the text is looked up then and not on each render.
 */
const content = (
  <>
    <Art of={CrisisEnding} />
    <HtmlText html={LocaleLookup(`${TEXTS}_data_1`)} />
  </>
);

export const CopingCrisisEnding = () => {
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);
  const reached = () => {
    copingWithCrisis.creators.setProgressValue('cclevel3', LEVEL_DONE)(dispatch);
    telemetry.trackModule('COPING_WITH_CRISIS');
  };
  const finish = () => tellDone({ title: words(1), message: words(2) });
  return (
    <Pages
      steps={{ quid1: { reached, content, next: finish } }}
      start="quid1"
      color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
    />
  );
};
