import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { planned } from '@/components/Common/ComingSoon/planned';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';

const title = barText(84);

export const professionalConnectScenes: SceneRow[] = [
  planned(Scenes.PROFESSIONAL_CONNECT, { kind: 'NavMain', title, color: Colors.MEDIUM_ORCHID }),
  planned(Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE, { kind: 'NavMain', title, color: Colors.PROFESSIONAL_BLUE }),
  ...[
    Scenes.PROFESSIONAL_CONNECT_DIRECTORY,
    Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_EXPERT_PROFILE,
    Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_SEND_NOTE,
    Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_LANDING_PAGE,
    Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN,
    Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_CHAT_SCREEN,
    Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_RECORD_SCREEN,
  ].map((key) => planned(key, { kind: 'NavMain', title, color: Colors.MALIBU_BLUE })),
  ...[Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN, Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT].map(
    (key) => planned(key, { kind: 'PCNavMain', title, color: Colors.MALIBU_BLUE }),
  ),
  planned(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_COMPLETED_SESSIONS, {
    kind: 'NavMain',
    title: 'component_key_COMPLETED_CONVO',
    color: Colors.MALIBU_BLUE,
  }),
  planned(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_UPDATE_EXPERT_PROFILE, {
    kind: 'NavMain',
    title: () => 'Create your profile',
    color: Colors.WHITE,
    textColor: Colors.BLACK,
  }),
  planned(Scenes.PROFESSIONAL_CONNECT_INTRO_SCREEN),
  {
    key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_LOGIN_FRE,
    screen: () => import('./ExpertSide/ExpertLoginFRE/ExpertLoginFRE').then((module) => module.ExpertLoginFRE),
    source: 'src/components/ProfessionalConnect/ExpertSide/ExpertLoginFRE/ExpertLoginFRE',
  },
  planned(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD),
  planned(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_NOTE),
  planned(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_AUDIO_NOTE),
  planned(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_EXPERT_PROFILE),
];
