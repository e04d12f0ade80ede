/*
 * Stages both sides of Professional Connect, the members' and the therapist's. Before the app
 * opens, callers sign in to the test backend and hold conversations of chosen lengths, so that the
 * phone finds them there as it would any others. A visit then opens one scene as one person and
 * does its deeds in turn. Member visits mostly start at the landing page, the therapist's at the
 * dashboard.
 */
import { readFileSync } from 'node:fs';

import { Caller, type Said } from '../../../server/Caller';
import { calls, type Person, type TestBackend } from '../../../server/TestBackend';
import { paths, SD_REPORT_TYPE, type Conversation } from '../../../src/backend/protocol';
import { NavigationScenes as Scenes } from '../../../src/navigation/NavigationScenes';
import type { Phone } from '../../../tests/journeys/Phone';
import { textsIn } from '../../../tests/journeys/texts';
import { LONG, type FeatureSamples, type Visit } from '../samples';

const MEMBER = 'components_ProfessionalConnect_UserSide_';
const NOTE_CARD = `${MEMBER}LandingPage_SessionWindow_data_2`;
const VOICE_CARD = `${MEMBER}LandingPage_SessionWindow_data_5`;
const SEND = 'components_ProfessionalConnect_ExpertSide_ExpertSideSendNote_ExpertSideSendNote_3';

/**
 * Used twice: as the report sent along with the first message of a conversation, and as the stored
 * Self Discovery state of the phone.
 */
const pages = {
  firstPageReport: '<p>Your answers point to <b>moderate</b> low mood.</p>',
  secondPageReport: '<p>Please talk to a professional. See <a href=NavigationScenes.BREAKINGBARRIERS>why</a>.</p>',
};
/**
 * The report travels as JSON text within the message, hence the stringify.
 */
const withReport = { report: JSON.stringify(pages), reportType: SD_REPORT_TYPE };

const REPLY =
  '<p>Thank you for writing. That sounds tiring.<br><br>If it has gone on for 2 weeks, a visit is worth it. ' +
  'You can also call <a href="tel:14416">14416</a>.</p>';

/** A conversation of so many messages, turn by turn. */
async function talk(backend: TestBackend, person: Person, kind: 'note' | 'voice', messages: number) {
  // The path is relative, so this has to run from the root of the project.
  const sound = new Uint8Array(readFileSync('src/assets/audio/SelfCriticality/humanity.m4a'));
  const [asked, answered]: Said[] = kind === 'note' ? [LONG, REPLY] : [sound, sound];
  const [member, therapist] = [await Caller.signIn(backend, person), await Caller.signIn(backend, 'meera')];
  const { id } = (await member.begin(asked!, withReport)).response;
  // The opening message counts as the first, so the loop starts at 1, where the therapist answers.
  // Four messages run member, therapist, member, therapist; an even number ends with the
  // therapist, an odd one leaves the member waiting. With 1 the loop does not run. Each message is
  // awaited, which keeps the turns in order.
  for (let at = 1; at < messages; at += 1) await (at % 2 ? therapist.say(id, answered!) : member.say(id, asked!));
  // Comes last, so that the member has read the replies too.
  await member.read(id);
}

async function aBusyWeek(backend: TestBackend) {
  const imran = await Caller.signIn(backend, 'imran');
  // The long name still begins with 'Imran', which the therapist's visits below rely on to find
  // his entries.
  await imran.ask(paths.me, { method: 'PUT', body: JSON.stringify({ username: 'Imran from Thiruvananthapuram' }) });
  // The conversations are held one after another, so their order is the same each time. Those of
  // Imran have 3 messages and 1, so both wait for a reply; the others have been answered.
  await talk(backend, 'asha', 'note', 4);
  await talk(backend, 'asha', 'note', 2);
  await talk(backend, 'asha', 'voice', 2);
  await talk(backend, 'imran', 'note', 3);
  await talk(backend, 'imran', 'voice', 1);
  await talk(backend, 'kavya', 'note', 2);
}

/** The key of a text that begins a control's name, a name itself, or anything else to do. */
type Deed = string | RegExp | ((phone: Phone, backend: TestBackend) => Promise<unknown>);

/**
 * Makes plain words fit for a pattern: 'Send (1)' becomes 'Send\s+\(1\)'. Spaces may then be any
 * run of white space, such as a line break. The signs are escaped first; the other way round, the
 * added \s+ would be escaped itself.
 */
const escaped = (words: string) => words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\s+/g, '\\s+');

/**
 * `past` fills the backend and is a busy week unless told otherwise; the empty dashboard passes
 * one that does nothing.
 */
const visit = (name: string, person: Person, scene: string, deeds: Deed[], past = aBusyWeek): Visit => ({
  name,
  async open(phone, { language, tree, backend }) {
    // Has to be finished before the app opens, or the first lists could come without some of the
    // conversations.
    await past(backend);
    await phone.openAs(person, { language, scene, tree });
    for (const deed of deeds) {
      // A function gets the phone and the backend, a key is translated and compared with the
      // beginning of a name, and a pattern is used as it is. The deeds wait for one another, since
      // each acts on the screen the last one left.
      if (typeof deed === 'function') await deed(phone, backend);
      else await phone.press(typeof deed === 'string' ? new RegExp(`^${escaped(textsIn(language)(deed))}`) : deed);
    }
  },
});

const LANDING = Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE;
const NOTES = Scenes.PROFESSIONAL_CONNECT_USER_SIDE_EXPERT_CHAT;
const VOICE = Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN;
const PAST = Scenes.PROFESSIONAL_CONNECT_USER_SIDE_COMPLETED_SESSIONS;
const DASHBOARD = Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_DASHBOARD;
const NOTE_REPLY = Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_NOTE;

/**
 * Goes past the pages in front of the sessions before the deeds begin: three for kavya, two for
 * the others.
 */
const member = (name: string, person: Person, ...deeds: Deed[]) =>
  visit(name, person, LANDING, [(phone) => phone.goOn(person === 'kavya' ? 3 : 2), ...deeds]);
const therapist = (name: string, ...deeds: Deed[]) => visit(name, 'meera', DASHBOARD, deeds);

/**
 * Waits for the counter to show three seconds before stopping, so that there is something
 * recorded.
 */
const recordSome: Deed[] = ['connect_record', (phone) => phone.sees('00:03'), 'connect_stop'];
/**
 * Fills the page's one text field; Playwright refuses if there are several.
 */
const write: Deed = (phone) => phone.page.getByRole('textbox').fill(LONG);

export const samples: FeatureSamples = {
  tree: { selfDiscoveryState: pages },
  visits: [
    member(`${LANDING}.sessions`, 'asha'),
    member(`${LANDING}.limits`, 'asha', `${MEMBER}LandingPage_SessionWindow_SessionWindow_4`),
    member(`${LANDING}.questions`, 'asha', `${MEMBER}NoteSharingSendNote_NoteSharingSendNote_5`),
    member(
      `${LANDING}.failed`,
      'asha',
      (_, backend) => backend.fail(calls.listConversations, { status: 500 }),
      'connect_refresh',
    ),
    member(`${NOTES}.answered`, 'asha', NOTE_CARD),
    member(`${NOTES}.aboutYourself`, 'asha', NOTE_CARD, write, SEND),
    member(`${NOTES}.waiting`, 'imran', NOTE_CARD),
    member(
      `${NOTES}.notSent`,
      'asha',
      NOTE_CARD,
      write,
      async (_, backend) => {
        // The same person writes from a second sign-in while the note on the phone is still
        // unsent, so the conversation has moved on when the phone reloads.
        const elsewhere = await Caller.signIn(backend, 'asha');
        const { response } = await elsewhere.ask<Conversation[]>(`${paths.conversations}?type=text`);
        // Takes the last text conversation in the list, which must not be empty; asha has two from
        // the busy week.
        await elsewhere.say(response.at(-1)!.id, LONG);
      },
      'connect_reload',
    ),
    member(`${NOTES}.study`, 'kavya', NOTE_CARD),
    member(`${VOICE}.answered`, 'asha', VOICE_CARD),
    member(`${VOICE}.recorded`, 'asha', VOICE_CARD, ...recordSome),
    member(`${VOICE}.sharing`, 'asha', VOICE_CARD, ...recordSome, SEND),
    member(`${VOICE}.playing`, 'imran', VOICE_CARD, 'connect_listen'),
    visit(`${PAST}.some`, 'asha', PAST, []),
    visit(`${NOTES}.closed`, 'asha', PAST, [`${MEMBER}CompletedSessionsScreen_data_1`]),
    therapist(DASHBOARD),
    visit(`${DASHBOARD}.empty`, 'meera', DASHBOARD, [], async () => {}),
    therapist(`${DASHBOARD}.history`, /^HISTORY/),
    therapist(`${DASHBOARD}.study`, /^STUDY USERS/),
    therapist(NOTE_REPLY, /^Imran.*Text Message/),
    therapist(`${NOTE_REPLY}.guidelines`, /^Imran.*Text Message/, /^Guidelines/),
    therapist(`${NOTE_REPLY}.report`, /^Imran.*Text Message/, `${MEMBER}AudioChatScreen_AudioUtilities_5`),
    therapist(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_SEND_AUDIO_NOTE, /^Imran.*Voice Message/),
    therapist(`${Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_RECORD_SCREEN}.reply`, /^Imran.*Voice/, /^Record Audio/),
    therapist(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_EXPERT_PROFILE, /^Your profile/),
    therapist(Scenes.PROFESSIONAL_CONNECT_EXPERT_SIDE_UPDATE_EXPERT_PROFILE, /^Your profile/, /^Your details/),
  ],
};
