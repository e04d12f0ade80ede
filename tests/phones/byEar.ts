/*
 * Turns scripted walks through the app into visits to a phone whose screen reader is on. A typical
 * walk takes the router from the handle, pushes a scene, presses and adjusts things by the words
 * the reader has for them, and then asserts on what was announced or stored. Announcements gather
 * in one list that is emptied by reading it, so the order matters: whatever a walk leaves unread
 * turns up in its next assertion.
 */
import assert from 'node:assert/strict';

import { Caller } from '../../server/Caller';
import { NavigationScenes as Scenes } from '../../src/navigation/NavigationScenes';
import { isField } from './explore';
import type { NativePhone } from './NativePhone';
import type { Visit } from './Tester';

const NEXT = 'Next Button';

/** What the phone has written down, a moment after it happened. */
const remembered = async (phone: NativePhone) => {
  await phone.wait(2);
  return JSON.parse(phone.kept.items.get('root')!);
};

/**
 * The separator lets a pattern such as /^[^|]+$/ demand exactly one announcement, neither none nor
 * two.
 */
const heard = (phone: NativePhone) => phone.screenReader.said.splice(0).join(' | ');

/** A phone tells its stack when a scene has slid in. */
const arrive = async (phone: NativePhone) => {
  // The last screen in sight is taken for the one on top, which is the one that has just slid in.
  const scene = phone.screen.inSight().findLast(({ kind }) => kind === 'RNSScreen');
  await phone.act(() => phone.screen.send(scene!, 'topAppear'));
  return heard(phone);
};

/** Walks by somebody who can't see the screen, and touches nothing but what the screen reader stands on. */
const walks: Record<string, Visit> = {
  async selfCheck(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SD_LEVEL1));
    const answers = [];
    // Steps upwards for each question. One step gives "few weeks"; none leaves the slider
    // untouched, and "Rarely" must be stored all the same; three up and one back give "Often"; two
    // give "fairly confident".
    for (const steps of [1, 0, 3, 2]) {
      await reader.press(NEXT);
      // The announced question is also the name by which the reader finds the slider, so a
      // question that is not announced can't be answered here.
      const question = heard(phone);
      for (let step = 0; step < steps; step += 1) await reader.adjust(question, 'increment');
      if (steps === 3) assert.match(await reader.adjust(question, 'decrement'), /often/i);
      answers.push(question);
    }
    assert.equal(new Set(answers).size, 4, `Not every question is heard: ${answers.join(' | ')}`);
    // A round presses first and answers afterwards, so the fourth answer still needs this press
    // before the stored state is read.
    await reader.press(NEXT);
    const { level1 } = (await remembered(phone)).selfDiscoveryState;
    const given = Object.values<{ answer: string }>(level1.responses).map(({ answer }) => answer);
    assert.deepEqual(given, ['few weeks', 'Rarely', 'Often', 'fairly confident']);
  },

  async story(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SD_VIGNETTE_SCREENS, { route: 'secondRoute', story: 'quid2' }));
    // Two steps up, each with its own answer read back; the second, "somewhat similar", is the one
    // that must be stored.
    for (const answer of [/slightly/i, /somewhat/i]) assert.match(await reader.adjust('similar', 'increment'), answer);
    for (const button of [NEXT, NEXT, 'Skip']) await reader.press(button);
    const { level2 } = (await remembered(phone)).selfDiscoveryState;
    assert.equal(level2.responses.VignetteSectionResponse.quid2.answer, 'somewhat similar');
  },

  async document(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.RESOURCES_POSTERS));
    // The network goes after the scene has opened and before the document is asked for, so the
    // text must turn up among the reader's stops without it.
    phone.network = 'none';
    await reader.press('When thoughts of suicide come');
    assert.match(
      reader
        .stops()
        .map(({ says }) => says)
        .join(),
      /What a file says/,
    );
  },

  async news(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.MYTH_OR_FACT));
    await reader.press('Do mental health problems only happen to other people?');
    await reader.press('Myth');
    assert.match(heard(phone), /^That’s right. It’s a myth. They are common/);

    await phone.act(() => router.push(Scenes.NT_IDENTIFY_NAT));
    // The first tile may be right or wrong, so either verdict passes below, as long as it is the
    // only announcement.
    const [tile] = reader.stops().filter(({ view }) => view.props['role'] === 'radio');
    await reader.press(tile!.says);
    assert.match(heard(phone), /^(That’s right|You missed this one)[^|]+$/);
    await reader.press(NEXT);
    assert.equal(heard(phone), 'Story 2');

    await phone.act(() => router.push(Scenes.MA_DEEPBREATHING));
    await reader.press('02 min');
    await reader.press('Start');
    assert.equal(heard(phone), 'Breathe in');
    // Twelve seconds take in two changes of the exercise, and both must be announced once and in
    // this order.
    await phone.wait(12);
    assert.equal(heard(phone), 'Hold | Breathe out');

    await phone.act(() => router.push(Scenes.MA_BUBBLEPOP));
    await reader.press('Start');
    assert.equal(heard(phone), '01:00');
  },

  async menu(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await reader.press('Menu');
    assert.match(heard(phone), /^Hello[^|]+$/);
    assert.equal(
      reader.stops().some(({ says }) => says.includes('14416')),
      false,
      'The page beneath the menu is read',
    );
    // Closing must bring the reader back to the button that opened the menu, and nothing else may
    // be said.
    await reader.press('Close');
    assert.equal(heard(phone), 'Menu');
    await reader.press('Menu');
    // Drops the greeting, so that the next assertion hears only what the press on "About the App"
    // brings.
    heard(phone);
    await reader.press('About the App');
    // Nothing may be said while the scene is still sliding in; its heading is due only once
    // `arrive` reports the end of the movement.
    assert.equal(heard(phone), '');
    // An iPhone's stack sees to it by itself.
    assert.match(await arrive(phone), phone.platform === 'ios' ? /^$/ : /^About/);

    await phone.act(router.pop);
    // Called only for its effects: it ends the movement back and clears what was said, so "My
    // Space" is heard alone.
    await arrive(phone);
    await reader.press('My Space');
    assert.match(heard(phone), /^[^|]+$/);
  },

  async firstScreens(phone) {
    const { screenReader: reader } = phone;
    await reader.press('Menu');
    // Each pair is a button and the beginning of what must be heard after it. The order is the way
    // through the app, as each press starts on the page that the one before led to.
    const ways = [
      ['Sign out', /^English/],
      ['Done', /^You are not alone/],
      ['Next', /^When you need someone now/],
      ['Next', /^What Pelorin cannot do/],
      ['Next', /^What you will find here/],
      ['Let’s begin', /^Sign in with Google/],
      ['Sign in with Google', phone.platform === 'ios' ? /^Menu/ : /^Hi Friend!/],
    ] as const;
    for (const [button, next] of ways) {
      // Clears what earlier pages said, so that a silent page can't pass on the words of the one
      // before it.
      heard(phone);
      await reader.press(button);
      await phone.wait(2);
      assert.match(heard(phone), next, `"${button}" leads on without a word`);
    }
  },

  async pageAfterAnIntroduction(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE));
    // Two presses lead through the introduction and on to the page behind it, and each must
    // announce its new heading and nothing more.
    for (const next of [/^A real person answers$/, /^How would you like to ask\?$/]) {
      await reader.press(NEXT);
      assert.match(heard(phone), next);
    }
  },

  async voiceMessage(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_AUDIO_CHAT_SCREEN));
    await reader.press('Start recording');
    // Nobody presses stop: the recording must end by itself within these 95 seconds and say so.
    await phone.wait(95);
    assert.equal(heard(phone), 'The recording has ended.', 'Who speaks on does not learn that nothing listens');
    await reader.press('Send');
    await reader.press('Send now');
    await phone.wait(3);
    assert.match(heard(phone), /Your voice message is sent/);
  },

  async reply(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    // Both sign in at the phone's own backend but beside the app, so the conversation can go on
    // while the phone shows an older state.
    const [asha, meera] = [await Caller.signIn(phone.backend, 'asha'), await Caller.signIn(phone.backend, 'meera')];
    const { response } = await asha.begin('I sleep badly');
    await phone.act(() => router.push(Scenes.PROFESSIONAL_CONNECT_LANDING_PAGE));
    // Passes the two pages of the introduction; what they announce is dropped in the next line.
    for (let page = 0; page < 2; page += 1) await reader.press(NEXT);
    heard(phone);
    // The answer comes after the page has loaded, so it takes "Refresh" to bring it.
    await meera.say(response.id, 'Since when?');
    await reader.press('Refresh');
    assert.equal(heard(phone), 'Write a note: New reply');

    await reader.press('New reply');
    heard(phone);
    // Her own note is written before the therapist's, yet the announcement must begin with the
    // therapist.
    await asha.say(response.id, 'Since March');
    await meera.say(response.id, 'Come and see one of us.');
    await reader.press('Reload');
    assert.match(heard(phone), /^Your therapist/);
  },

  async counter(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.LITTLE_ACTS));
    const [act] = reader.stops().filter(({ view }) => view.props['role'] === 'checkbox');
    await phone.tap(act!.view);
    // The button's name carries both the count and the words of the act, so it is found only if
    // the tap on the checkbox has brought up a counter at 0.
    await reader.press(`Count one more, 0 so far: ${act!.says}`);
    assert.equal(heard(phone), '+1');
  },

  async ownWords(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.COPING_CRISIS_THIRD_CREATE));
    await phone.tap(phone.screen.inSight().find(isField)!);
    await phone.act(() => phone.keyboard.type('Water the plants'));
    await reader.press('Add');
    assert.equal(heard(phone), 'Water the plants');
  },

  async film(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.BARRIER_FOUR_VIDEO));
    assert.ok(reader.stops().some(({ says }) => says.startsWith('This is a made-up story')));
    await reader.press('Next picture');
    assert.match(heard(phone), /^“What if the office finds out\?/);
  },

  async question(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SD_LEVEL1));
    await reader.press(NEXT);
    // Reading the question here also clears it, so the last assertion covers all that is said from
    // this step on.
    await reader.adjust(heard(phone), 'increment');
    await reader.press('Home');
    await reader.press('No');
    // Android's own dialogs lead back by themselves.
    assert.equal(heard(phone), phone.platform === 'ios' ? 'Home' : '');
  },

  async plan(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.COPING_CRISIS_THIRD_CONTACT));
    const [field] = phone.screen.inSight().filter(isField);
    await phone.tap(field!);
    await phone.act(() => phone.keyboard.type('Ravi 98450 12345'));
    // What was typed must be met at exactly one stop, not read a second time from another view.
    assert.equal(reader.stops().filter(({ says }) => says.includes('Ravi')).length, 1);
  },

  async figures(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SD_WSAS));
    const question = 'choose 8';
    // A step down must end at 0, the lowest value, so that the step up after it gives 1. The word
    // boundary keeps "10 of 8" from passing.
    assert.match(await reader.adjust(question, 'decrement'), /\b0 of 8/);
    assert.match(await reader.adjust(question, 'increment'), /\b1 of 8/);
  },

  async test(phone) {
    const { screenReader: reader } = phone;
    const { router } = await phone.takeHandle();
    await phone.act(() => router.push(Scenes.SC_QUESTIONS));
    const scale = '1: Almost never. 5: Almost always.';
    assert.match(await reader.adjust(scale, 'decrement'), /2 of 5/);
    // The second step down has nowhere to go: the places are 2, then 1, then 1 again.
    for (const place of [/Almost never/, /Almost never/]) assert.match(await reader.adjust(scale, 'decrement'), place);
    // Only the first statement was adjusted. Going on through the other statements must leave its
    // answer as it was.
    for (let statement = 0; statement < 12; statement += 1) await reader.press(NEXT);
    const { level1 } = (await remembered(phone)).selfCriticalityState;
    assert.equal(level1.responses[1].answer, 'Almost never');
  },
};

export const byEar = Object.fromEntries(
  Object.entries(walks).map(([name, walk]): [string, Visit] => [
    `byEar-${name}`,
    (phone, trail) => {
      // Switched on before the walk starts, so that the scenes it opens meet a reader that is
      // already listening.
      phone.screenReader.isOn = true;
      return walk(phone, trail);
    },
  ]),
);
