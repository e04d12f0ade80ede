/*
 * Registers the feature's pages with the app's navigation. The module declaration ties scene keys
 * to the inputs their pages take, so a router.push with wrong inputs can be caught by the
 * compiler, and professionalConnectScenes lists one row per scene with its lazily imported
 * component, source path, bar and sample inputs. A new page that takes inputs needs both an entry
 * in SceneInputs and a row in the list. The input types come in through type-only imports, which
 * vanish at run time and so do not defeat the lazy loading.
 */
import type { Therapist, TherapistDetails } from '@/backend/protocol';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { ProfessionalConnectTelemetryPageTime as Timers } from '@/telemetry/names';
import { Colors } from '@/theme';
import type { ReplyInputs } from './ExpertSide/ExpertReply';
import type { AudioLandingInputs } from './UserSide/AudioLandingPage';
import type { RecordInputs } from './UserSide/AudioRecordScreen';
import type { FirstNoteInputs } from './UserSide/NoteSharingSendNote';

declare module '@/navigation/sceneInputs' {
  // Merges with the interface of the same name in sceneInputs instead of replacing it, so other
  // features can add their own scenes. The computed keys must be constants whose types the
  // compiler knows.
  interface SceneInputs {
    /**
     * The id is optional because openChat also opens this scene to begin a conversation, and then
     * passes undefined. The page has to work both with and without one.
     */
    [Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT]: { conversationId?: string };
    [Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN]: { conversationId?: string };
    [Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_LANDING_PAGE]: AudioLandingInputs;
    [Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN]: RecordInputs;
    [Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_EXPERT_PROFILE]: { partialTherapistData: Therapist };
    [Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_SEND_NOTE]: FirstNoteInputs;
    /**
     * The address that VideoRecordScreen got from the camera. That page discards the file when it
     * unmounts, so the string outlives the recording if the record page is closed first.
     */
    [Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_CHAT_SCREEN]: { videoFile: string };
    [Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_NOTE]: ReplyInputs;
    [Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_AUDIO_NOTE]: ReplyInputs;
    [Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_UPDATE_EXPERT_PROFILE]: { therapistCurrentDetails: TherapistDetails };
  }
}

/**
 * The bar shared by most member pages. Rows that differ spread it and then name the changed field;
 * the spread must come first, or its own value would win. The const assertion keeps kind a literal
 * type instead of widening it to string.
 */
const bar = { kind: 'NavMain', title: barText(84), color: Colors.MALIBU_BLUE } as const;
const chatBar = { ...bar, kind: 'PCNavMain' } as const;

/**
 * Serves as sample input both for pages that take partialTherapistData and for the one that takes
 * therapistCurrentDetails. The full TherapistDetails type makes the compiler point here when that
 * type gains a required field.
 */
const sampleTherapist: TherapistDetails = {
  id: 'therapist-meera',
  therapistName: 'Dr Meera Nair',
  designation: 'Clinical psychologist',
  qualification: 'PhD in Clinical Psychology',
  isAvailable: true,
  photo: null,
  message: '',
  affiliation: '',
  expertise: '',
  languages: '',
  experience: '',
};

/**
 * Sending a note and sending an audio note open the same component with the same kind of inputs,
 * so both rows spread this object and differ in their key alone. A change here reaches both
 * scenes.
 */
const reply = {
  screen: () => import('./ExpertSide/ExpertReply').then((module) => module.ExpertReply),
  source: 'src/components/ProfessionalConnect/ExpertSide/ExpertReply',
  sample: { conversationId: 'none', userName: 'Friend' },
};

export const professionalConnectScenes: SceneRow[] = [
  {
    key: Scenes.PROFESSIONAL_CONNECT,
    // The import runs when screen is called, not when this list is loaded. The then step picks the
    // named export, so renaming the component means changing it here too. The source path beside
    // it is a plain string that the compiler does not follow, so it has to be moved by hand along
    // with the module.
    screen: () => import('./ProfessionalConnect').then((module) => module.ProfessionalConnect),
    source: 'src/components/ProfessionalConnect/ProfessionalConnect',
    bar: { ...bar, color: Colors.MEDIUM_ORCHID },
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE,
    screen: () => import('./LandingPage/LandingPage').then((module) => module.LandingPage),
    source: 'src/components/ProfessionalConnect/LandingPage/LandingPage',
    bar: { ...bar, color: Colors.PROFESSIONAL_BLUE },
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT,
    // Reached through openChat for conversations that isNote accepts; other types go to the audio
    // chat scene. Both chat rows use chatBar, so a change to its kind affects the two together.
    screen: () => import('./UserSide/UserChatWithExpert').then((module) => module.UserChatWithExpert),
    source: 'src/components/ProfessionalConnect/UserSide/UserChatWithExpert',
    page: Timers.PROFESSIONALCONNECT_USER_CHAT_WITH_EXPERT_TIME,
    bar: chatBar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_LANDING_PAGE,
    screen: () => import('./UserSide/AudioLandingPage').then((module) => module.AudioLandingPage),
    source: 'src/components/ProfessionalConnect/UserSide/AudioLandingPage',
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN,
    screen: () => import('./UserSide/AudioNewChatScreen').then((module) => module.AudioNewChatScreen),
    source: 'src/components/ProfessionalConnect/UserSide/AudioNewChatScreen',
    bar: chatBar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN,
    screen: () => import('./UserSide/AudioRecordScreen').then((module) => module.AudioRecordScreen),
    source: 'src/components/ProfessionalConnect/UserSide/AudioRecordScreen',
    sample: { partialTherapistData: sampleTherapist },
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_COMPLETED_SESSIONS,
    // The title replaces the one from the shared bar, while its kind and colour stay.
    screen: () => import('./UserSide/CompletedSessions').then((module) => module.CompletedSessions),
    source: 'src/components/ProfessionalConnect/UserSide/CompletedSessions',
    bar: { ...bar, title: 'component_key_COMPLETED_CONVO' },
  },

  {
    key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_LOGIN_FRE,
    screen: () => import('./ExpertSide/ExpertLoginFRE').then((module) => module.ExpertLoginFRE),
    source: 'src/components/ProfessionalConnect/ExpertSide/ExpertLoginFRE',
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD,
    screen: () => import('./ExpertSide/ExpertSideDashboard').then((module) => module.ExpertSideDashboard),
    source: 'src/components/ProfessionalConnect/ExpertSide/ExpertSideDashboard',
  },
  { key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_NOTE, ...reply },
  { key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_AUDIO_NOTE, ...reply },
  {
    key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_EXPERT_PROFILE,
    screen: () => import('./ExpertSide/ExpertProfile').then((module) => module.ExpertProfile),
    source: 'src/components/ProfessionalConnect/ExpertSide/ExpertProfile',
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_UPDATE_EXPERT_PROFILE,
    // Takes a second export from the module that the profile row above also loads. The two scenes
    // share one source path for that reason, yet this one needs the therapist's details as input
    // and the other lists none.
    screen: () => import('./ExpertSide/ExpertProfile').then((module) => module.ExpertUpdateProfile),
    source: 'src/components/ProfessionalConnect/ExpertSide/ExpertProfile',
    sample: { therapistCurrentDetails: sampleTherapist },
    bar: { kind: 'NavMain', title: () => 'Your details', color: Colors.WHITE, textColor: Colors.BLACK },
  },

  // No page of the app leads to these yet.
  {
    key: Scenes.PROFESSIONAL_CONNECT_INTRO_SCREEN,
    screen: () => import('./IntroScreen').then((module) => module.IntroScreen),
    source: 'src/components/ProfessionalConnect/IntroScreen',
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_DIRECTORY,
    screen: () => import('./UserSide/ProfessionalDirectory').then((module) => module.ProfessionalDirectory),
    source: 'src/components/ProfessionalConnect/UserSide/ProfessionalDirectory',
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_EXPERT_PROFILE,
    screen: () => import('./UserSide/NoteSharingExpertProfile').then((module) => module.NoteSharingExpertProfile),
    source: 'src/components/ProfessionalConnect/UserSide/NoteSharingExpertProfile',
    page: Timers.PROFESSIONALCONNECT_NOTE_SHARING_EXPERT_PROFILE_TIME,
    sample: { partialTherapistData: sampleTherapist },
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_NOTE_SHARING_SEND_NOTE,
    screen: () => import('./UserSide/NoteSharingSendNote').then((module) => module.NoteSharingSendNote),
    source: 'src/components/ProfessionalConnect/UserSide/NoteSharingSendNote',
    page: Timers.PROFESSIONALCONNECT_NOTE_SHARING_SEND_NOTE_TIME,
    sample: { partialTherapistData: sampleTherapist },
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_RECORD_SCREEN,
    screen: () => import('./UserSide/VideoRecordScreen').then((module) => module.VideoRecordScreen),
    source: 'src/components/ProfessionalConnect/UserSide/VideoRecordScreen',
    bar,
  },
  {
    key: Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_CHAT_SCREEN,
    // VideoRecordScreen pushes this scene with the file it has just filmed, so within this group
    // the two rows depend on each other.
    screen: () => import('./UserSide/VideoChatScreen').then((module) => module.VideoChatScreen),
    source: 'src/components/ProfessionalConnect/UserSide/VideoChatScreen',
    sample: { videoFile: '' },
    bar,
  },
];
