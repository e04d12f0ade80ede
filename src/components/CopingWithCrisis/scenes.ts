import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

const levelBar = <Title extends 9 | 11 | 102>(title: Title): SceneRow['bar'] => ({
  kind: 'CCNavLevels',
  title: barText(title),
  subTitle: barText(10),
});

export const copingWithCrisisScenes: SceneRow[] = [
  planned(Scenes.COPING_WITH_CRISIS, { kind: 'CCNavMain', title: barText(10), color: Colors.GREEN_CRISIS }),
  planned(Scenes.COPING_CRISIS_FIRST, levelBar(102)),
  planned(Scenes.COPING_CRISIS_SECOND_INTRO, levelBar(9)),
  ...[
    Scenes.COPING_CRISIS_TIPS,
    Scenes.COPING_CRISIS_PLAN,
    Scenes.COPING_CRISIS_SECOND_ENDING,
    Scenes.COPING_CRISIS_THIRD_INTRO,
    Scenes.COPING_CRISIS_THIRD_CREATE,
    Scenes.COPING_CRISIS_THIRD_CONTACT,
    Scenes.COPING_CRISIS_THIRD_MESSAGE,
    Scenes.COPING_CRISIS_RESPONSE_PLAN,
    Scenes.COPING_CRISIS_ENDING,
  ].map((key) => planned(key, levelBar(11))),
];
