/*
 * Carries the reader through level two, each scene pushing the next by its key. Most of the texts
 * are looked up once, as the module loads. Two scenes write to the store: going on from the tips
 * files a report, guarded by a flag so that it happens once, and reaching the last scene marks the
 * level done and unlocks level three. The last button leaves through the alert of `tellDone`,
 * which returns to the menu.
 */
import { useDispatch, useSelector } from 'react-redux';
import { CCIntroImage } from '@/assets/images/CopingWithCrisis/CCIntroImage';
import { CCTipsImage } from '@/assets/images/CopingWithCrisis/CCTipsImage';
import { CCUnderstandingImage } from '@/assets/images/CopingWithCrisis/CCUnderstandingImage';
import { CrisisResponseImage } from '@/assets/images/CopingWithCrisis/CrisisResponseImage';
import { CrisisSecondEndingImage } from '@/assets/images/CopingWithCrisis/CrisisSecondEndingImage';
import { HtmlText } from '@/components/Common/HtmlText';
import { Intro } from '@/components/Common/Intro';
import { NumberedList, inNumbers, type NumberedListSource } from '@/components/Common/NumberedList';
import { Art, Pages, Title, type Move, type Steps } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { LocaleLookup, Translation } from '@/locales';
import { numberedTexts, type NumberOf } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import {
  copingWithCrisis,
  LEVEL_DONE,
  PosterComponents,
  setCCReportMySpace,
  setMySpaceAlert,
  type RootState,
} from '@/state';
import { showAlert } from '@/state/alerts';
import { Themes } from '@/theme';
import { tellDone } from './tellDone';

const LEVEL = 'components_CopingWithCrisis_Levels_CCSecondLevel';
const tips = numberedTexts(`${LEVEL}_CCSecondLevelTips_data_`);
const info = numberedTexts(`${LEVEL}_CCSecondInfo_data_`);
const ending = numberedTexts(`${LEVEL}_CCSecondEnding_CCSecondEnding_`);

/** Level two is four scenes in a row: this welcome, the tips, four pages to read, and the way to the plan. */
export const CCIntro = () => (
  <Intro
    Image={CCIntroImage}
    journeyText={LocaleLookup('components_Home_data_54')}
    descriptionText={LocaleLookup(`${LEVEL}_CCIntro_CCIntro_types_1`)}
    theme={Themes.COPING_WITH_CRISIS}
    onPressNext={() => router.push(Scenes.COPING_CRISIS_TIPS)}
  />
);

/**
 * The const assertion keeps the numbers as literals; a plain `number[]` would lose the check that
 * each of them names an existing text.
 */
const CopingCrisisTipsData: NumberedListSource = {
  headerTitle: tips(1),
  headerImage: CCTipsImage,
  themeColor: { MAIN_COLOR: Themes.COPING_WITH_CRISIS.DEEP_COLOR },
  listData: inNumbers(([2, 3, 4, 5, 6, 7, 8, 9] as const).map(tips)),
};

/** Kept in My Space the first time that the person goes on from them. */
export const CCSecondLevelTips = () => {
  const dispatch = useDispatch();
  // Read from the store rather than from local state, so the answer outlasts this screen and a
  // second visit does not file the report again.
  const isFirstTime = useSelector((state: RootState) => state.copingWithCrisisState.showMySpaceAlert);
  // The flag is lowered in the same press that files the report, since otherwise each press would
  // file another. The push stands outside the condition: it happens on later visits too, and on
  // the first one it does not wait for the alert to be closed.
  const goOn = () => {
    if (isFirstTime) {
      showAlert({ title: Translation(`${LEVEL}_CCSecondLevelTips_CCSecondLevelTips_1`) });
      setCCReportMySpace('cclevel2', {
        timeofUpdate: new Date().toISOString(),
        reportType: PosterComponents.UNDERSTANDING_CRISIS_LEVEL2,
      })(dispatch);
      setMySpaceAlert(false)(dispatch);
    }
    router.push(Scenes.COPING_CRISIS_PLAN);
  };
  return (
    <NumberedList dataSource={CopingCrisisTipsData} colorFab={Themes.COPING_WITH_CRISIS.MAIN_COLOR} nextGoto={goOn} />
  );
};

/**
 * Names the pages, so that a `step` move to anything else fails to compile.
 */
type InfoPage = 'quid1' | 'quid2' | 'quid3' | 'quid4';

/**
 * `next` is either a `step`, which stays within the same `Pages`, or a `push`, which opens another
 * scene.
 */
const infoPage = (picture: Drawing, text: NumberOf<typeof info>, next: Move<InfoPage>) => ({
  content: (
    <>
      <Art of={picture} />
      <HtmlText html={info(text)} />
    </>
  ),
  next,
});

/**
 * Two pages share each picture: texts 3 and 4 go with the first, 5 and 6 with the second. Only the
 * last page leaves the scene.
 */
const CCData: Steps<InfoPage> = {
  quid1: infoPage(CCUnderstandingImage, 3, { step: 'quid2' }),
  quid2: infoPage(CCUnderstandingImage, 4, { step: 'quid3' }),
  quid3: infoPage(CrisisResponseImage, 5, { step: 'quid4' }),
  quid4: infoPage(CrisisResponseImage, 6, { push: Scenes.COPING_CRISIS_SECOND_ENDING }),
};

export const CCSecondInfo = () => <Pages steps={CCData} start="quid1" color={Themes.COPING_WITH_CRISIS.MAIN_COLOR} />;

export const CCSecondEnding = () => {
  const dispatch = useDispatch();
  // Both changes belong to the arrival and not to the button, so whoever leaves without pressing
  // it still finds level three open.
  const reached = () => {
    copingWithCrisis.creators.setProgressValue('cclevel2', LEVEL_DONE)(dispatch);
    copingWithCrisis.creators.setLockedState('cclevel3', false)(dispatch);
  };
  // Changes no progress; the store is already up to date when the alert tells of it.
  const finish = () => tellDone({ title: Translation('component_key_LEVEL_UNLOCKED'), message: ending(2) });
  const content = (
    <>
      <Art of={CrisisSecondEndingImage} size="large" />
      <Title>{ending(3)}</Title>
    </>
  );
  const buttons = [{ text: Translation('component_key_GET_STARTED'), way: finish }];
  return (
    <Pages
      steps={{ ending: { reached, content, buttons } }}
      start="ending"
      color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
    />
  );
};
