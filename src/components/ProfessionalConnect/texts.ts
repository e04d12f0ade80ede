/*
 * Gathers the feature's wording. Most exports are lookups bound to one key prefix, which callers
 * ask for a text by number, as in statusText(2). SEND is a key rather than a text, and remedy
 * turns the reason of a failed call into advice.
 */
import { Translation, type LocaleKey } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';

/**
 * These prefixes follow the names of the locale keys, not today's folders: landingText has
 * UserSide in its prefix, though the landing page is imported from outside that folder. Moving a
 * component is therefore no reason to edit them.
 */
const FEATURE = 'components_ProfessionalConnect_';
const MEMBER = `${FEATURE}UserSide_`;

export const informationText = numberedTexts(`${FEATURE}ProfessionalConnect_`);
export const introText = numberedTexts(`${FEATURE}IntroScreen_data_`);
export const clientText = numberedTexts(`${MEMBER}TherapistServerUtilities_TherapistServerUtilities_`);
export const landingText = numberedTexts(`${MEMBER}LandingPage_LandingPage_`);
export const sessionData = numberedTexts(`${MEMBER}LandingPage_SessionWindow_data_`);
export const windowText = numberedTexts(`${MEMBER}LandingPage_SessionWindow_SessionWindow_`);
export const statusText = numberedTexts(`${MEMBER}LandingPage_SessionWindow_SessionWindowUtilities_`);
export const completedText = numberedTexts(`${MEMBER}CompletedSessionsScreen_CompletedSessions_`);
export const noteChatText = numberedTexts(`${MEMBER}UserChatWithExpert_UserChatWithExpert_`);
export const firstNoteText = numberedTexts(`${MEMBER}NoteSharingSendNote_NoteSharingSendNote_`);
export const profileText = numberedTexts(`${MEMBER}NoteSharingExpertProfile_NoteSharingExpertProfile_`);
export const audioChatText = numberedTexts(`${MEMBER}AudioChatScreen_AudioNewChatScreen_`);
export const sharingText = numberedTexts(`${MEMBER}AudioChatScreen_data_`);
export const reportText = numberedTexts(`${MEMBER}AudioChatScreen_AudioUtilities_`);
export const invitationText = numberedTexts(`${MEMBER}AudioLandingPage_AudioLandingPage1_AudioLandingPage1_`);
export const scriptText = numberedTexts(`${MEMBER}AudioLandingPage_AudioLandingPage2_data_`);
export const readyText = numberedTexts(`${MEMBER}AudioLandingPage_AudioLandingPage3_data_`);
export const recordText = numberedTexts(`${MEMBER}AudioRecordScreen_AudioRecordScreen_`);
export const videoData = numberedTexts(`${MEMBER}VideoChatScreen_data_`);
export const videoText = numberedTexts(`${MEMBER}VideoChatScreen_VideoChatScreen_`);

/**
 * Holds the key itself, so it still has to go through Translation before it is shown.
 */
export const SEND: LocaleKey = `${FEATURE}ExpertSide_ExpertSideSendNote_ExpertSideSendNote_3`;

/**
 * Maps failure reasons to locale keys. remedy('offline') finds 'connect_no_internet' and
 * translates it; a reason not listed here falls back to 'connect_our_fault', so a new reason works
 * without an entry but gets the general text.
 */
const remedies = {
  offline: 'connect_no_internet',
  signedOut: 'backend_sign_in_again_how',
  overtaken: 'connect_not_your_turn',
  tooLarge: 'connect_too_long',
} as const;

/** What a person can do about a call that failed for this reason. */
export const remedy = (reason: string): string =>
  Translation(remedies[reason as keyof typeof remedies] ?? 'connect_our_fault');
