/*
 * Holds what the journeys with a therapist share: scene names, a text and a sound to send, and
 * helpers that act either through the phone's page or straight at the backend. The backend helpers
 * let a test prepare and check conversations without any screen. watchMicrophone has to be called
 * before the page loads, because its script sets the window variables that lastRecorded,
 * isMicrophoneOn and hear read later.
 */
import { readFileSync } from 'node:fs';

import { Caller } from '../../server/Caller';
import { people, type Person, type TestBackend } from '../../server/TestBackend';
import { paths, type Conversation } from '../../src/backend/protocol';
import { expect } from './journey';
import type { Phone, Tree } from './Phone';

export const LANDING = 'professionalConnectLandingPage';
export const NOTES = 'professionalConnectUserSideExpertChat';
export const VOICE = 'professionalConnectUserSideAudioChatScreen';
export const DASHBOARD = 'professionalConnectExpertSideDashboard';

/**
 * The key ends in asha's id, so it serves only journeys in which asha is the one who writes.
 */
export const UNSENT = `unsent.${people.asha.id}`;
export const NOTE = 'I have not slept well since March';
/**
 * The path is resolved against the working directory, so the tests have to be started from the
 * project's root.
 */
export const SOUND = new Uint8Array(readFileSync('src/assets/audio/SelfCriticality/humanity.m4a'));

export const withReport: Tree = {
  selfDiscoveryState: {
    firstPageReport: '<p>Your answers point to low mood.</p>',
    secondPageReport: '<p>Read about <a href=NavigationScenes.BREAKINGBARRIERS>barriers</a>.</p>',
  },
};

/** Somebody whose profile is filled in, so that nothing asks for it. */
export async function known(backend: TestBackend, person: Person): Promise<Caller> {
  const caller = await Caller.signIn(backend, person);
  await caller.ask(paths.me, { method: 'PUT', body: JSON.stringify({ age: '18-25', gender: 'female' }) });
  return caller;
}

export async function openSessions(phone: Phone, tree?: Tree) {
  await phone.openAs('asha', { scene: LANDING, tree });
  await phone.goOn(2);
}

/**
 * The conversations are read side by side, but Promise.all keeps their order, so the messages come
 * conversation by conversation as the list had them.
 */
export async function messagesOf(caller: Caller) {
  const { response } = await caller.ask<Conversation[]>(paths.conversations);
  const conversations = await Promise.all(response.map(({ id }) => caller.read(id)));
  return conversations.flatMap((one) => one.response.messages);
}

/** The next first message arrives, and then the line breaks before anybody says so. */
export const breakOffNextSend = (phone: Phone) =>
  phone.page.route(
    /conversations\?messageKey/,
    async (route) => {
      // The fetch has to finish first, as it carries the message to the backend. The abort then
      // withholds the answer from the app. The route holds for one request, so a later attempt is
      // not caught.
      await route.fetch();
      await phone.loseNetwork();
      await route.abort();
    },
    { times: 1 },
  );

/** The recorder's clock is the real one, and a busy computer may never show the very second. */
export const recordedFor = (seconds: number) => new RegExp(`^00:(0[${seconds}-9]|[1-5]\\d)$`);

/**
 * Any time from the given second up to 00:59 will do: with 3, both 00:03 and 00:17 match. The
 * number lands inside a character class, so it has to be a single digit.
 */
export async function record(phone: Phone, seconds = 3) {
  await phone.press('Start recording');
  await phone.sees(recordedFor(seconds));
  await phone.press('Stop recording');
}

/** Notes down every sound that the browser records and every microphone that it opens. */
export const watchMicrophone = (phone: Phone) =>
  phone.page.addInitScript(`
    window.recorded = [];
    window.microphones = [];
    const open = MediaDevices.prototype.getUserMedia;
    MediaDevices.prototype.getUserMedia = async function (wanted) {
      const stream = await open.call(this, wanted);
      microphones.push(stream);
      return stream;
    };
    const start = MediaRecorder.prototype.start;
    MediaRecorder.prototype.start = function (...given) {
      this.addEventListener('dataavailable', ({ data }) => recorded.push(data));
      return start.apply(this, given);
    };
    const play = Audio.prototype.play;
    HTMLMediaElement.prototype.play = function () { window.player = this; return play.call(this); };
  `);

/**
 * The page spreads the bytes into plain numbers, which evaluate can hand over, and they become a
 * Buffer again here.
 */
export const lastRecorded = async (phone: Phone) =>
  Buffer.from(await phone.page.evaluate<number[]>('recorded.at(-1).arrayBuffer().then((b) => [...new Uint8Array(b)])'));

export const isMicrophoneOn = (phone: Phone) =>
  phone.page.evaluate<boolean>('microphones.some((stream) => stream.active)');

/** Plays the last voice message in sight, and gives the bytes that the player was handed. */
export async function hear(phone: Phone): Promise<Buffer> {
  await phone.control('Play the voice message').last().click();
  // A source alone does not prove that anything is heard, so this also waits for the player's time
  // to move past zero.
  await phone.until(() =>
    phone.page.evaluate<boolean>('window.player?.src.startsWith("http") && player.currentTime > 0'),
  );
  const reply = await fetch(await phone.page.evaluate<string>('player.src'));
  expect(reply.headers.get('Content-Type')).toBe('audio/webm');
  return Buffer.from(await reply.arrayBuffer());
}
