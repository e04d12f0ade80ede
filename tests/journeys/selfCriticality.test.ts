/*
 * Journeys through a module of three levels: a test, a writer of scripts, and a journal of notes
 * and letters, where finishing one level opens the next. The helpers each walk through one
 * exercise and leave what follows to the caller. A tree given to openAs starts the app at a chosen
 * state, for instance with every level done. Results are checked on the screen, in the module's
 * kept state, and for the scores in the telemetry that reached the backend.
 */
import { expect, journey } from './journey';
import { done, keptModule, open, type Module } from './modules';
import type { Phone, Tree } from './Phone';
import type { TestBackend } from '../../server/TestBackend';

const remembered = keptModule('selfCriticalityState');

/** The test scores that the backend has heard of. */
const scores = async (backend: TestBackend) =>
  Array.from(JSON.stringify(await backend.telemetry()).matchAll(/"value":(\d+)/g), ([, score]) => score);

/**
 * The levels are left out, so a journey that starts from here has finished none of them.
 */
const pastIntro: Tree = { selfCriticalityState: { showMainIntro: false } };
const everyLevelDone: Tree = {
  selfCriticalityState: { showMainIntro: false, level1: done, level2: done, level3: done },
};

/** Walks through the twelve statements; those numbered move the slider one stop towards "always". */
const answerTest = async (phone: Phone, moved: readonly number[] = []) => {
  for (let number = 1; number <= 12; number += 1) {
    // Waiting for the number keeps the next move from landing on the statement before, whose page
    // looks the same but for its words.
    await phone.sees(`${number} of 12`);
    if (moved.includes(number)) await phone.slideTo(4, 5);
    await phone.goOn();
  }
};

/**
 * The first and third answers are typed, while the second and fourth are picked from the lines on
 * offer, so both ways of answering are used. It has to start on the page that offers a new script,
 * and the message that may follow Done is left open.
 */
const writeScript = async (phone: Phone, situation: string) => {
  await phone.press('Write a new script');
  await phone.type('Start typing here', situation);
  await phone.goOn();
  await phone.press('This hurts right now.');
  await phone.goOn();
  await phone.type('Write your own', 'My sister has been there too.');
  await phone.goOn();
  await phone.press('I can rest now and try again tomorrow.');
  await phone.goOn(2);
  await phone.press('Done');
};

/**
 * The form has to be open already. In an empty journal it comes by itself, while later notes need
 * a press on "New note" first.
 */
const writeNote = async (phone: Phone, situation: string) => {
  await phone.type('Write here', situation);
  await phone.goOn();
  await phone.type('What did I feel?', 'Ashamed');
  await phone.type('Who else might feel this way?', 'Anyone');
  await phone.type('What would a good friend tell me?', 'It was one bill.');
  await phone.press('Done');
};

const writeLetter = async (phone: Phone, letter: string) => {
  await phone.press('Write a letter');
  await phone.goOn();
  await phone.type(/^Dear me/, letter);
  await phone.press('Save');
};

/** The first words of the entries on the page, from top to bottom. */
const listed = async (phone: Phone) => {
  // An entry is a button whose name begins with its day, such as "Fri Mar 05 2021. ". The last
  // line of its text is what the user wrote, so a text of several lines would give only its last
  // one. Entries that are not drawn at the moment are not found.
  const names = await phone.page.getByRole('button', { name: /^\w{3} \w{3} \d\d \d{4}\. / }).allInnerTexts();
  return names.map((name) => name.split('\n').at(-1));
};

journey('somebody to whom the module does not speak may leave it or stay', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfCriticality' });
  await phone.goOn();
  await phone.press('Not at all like me');
  await phone.goOn();
  await phone.press('No');
  await phone.arrivesAt('home');

  await phone.openAs('asha', { scene: 'selfCriticality' });
  await phone.goOn();
  // Leaving the module dropped the answer given before, so the question starts afresh.
  expect(await phone.control('Not at all like me').getAttribute('aria-checked')).toBe('false');
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.sees('Inner Critic');
  // The state has to be stored before the restart, or the intro could come up again.
  await remembered(phone, ({ showMainIntro }) => !showMainIntro);
  await phone.restart();
  await phone.sees('Inner Critic');
});

journey('up to 30 points in the test bring the report for people who carry a lot', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'selfCriticality', tree: pastIntro });
  const takeTest = async (moved: readonly number[]) => {
    await phone.press(/^Inner Critic/);
    await phone.goOn(4);
    await phone.press('Answer the questions');
    await answerTest(phone, moved);
  };

  // With no slider moved the test gives 36 points, three for each statement. Each of these six
  // loses one point when moved, so this run ends at 30, the highest score that still brings this
  // report. The second run moves only five, ends at 31 and gets the other one.
  await takeTest([1, 4, 8, 9, 11, 12]);
  await phone.sees(/your inner critic speaks up often/);
  await phone.press('Done');
  await phone.press('Okay');
  await phone.arrivesAt('selfCriticality');
  await takeTest([1, 4, 8, 9, 11]);
  await phone.sees(/you can be kind to yourself/);

  // An answer is kept as spaces: two for a slider left alone, three for one moved by a stop.
  // Statement 12 was moved in the first run only, so waiting for its two spaces makes sure that
  // the second run is the one being read.
  const { level1 } = await remembered(phone, ({ level1: { responses } }) => responses[12]?.answer === '  ');
  expect(Object.keys(level1.responses)).toHaveLength(12);
  expect(level1.responses[11]?.answer).toBe('   ');
  // Both runs have to be reported, in the order in which they were taken. The scores may arrive a
  // little later than the screen changes, hence the wait.
  await phone.until(async () => (await scores(backend)).join() === '30,31');
});

journey('all three levels, from the first page to a letter, are there the next day', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'selfCriticality', tree: pastIntro });
  await phone.press(/^Three Elements/);
  // A level that is still closed does not open when pressed, but names the one to finish first.
  await phone.sees('It opens once you have finished “Inner Critic”.');
  await phone.press('Okay');

  await phone.press(/^Inner Critic/);
  await phone.goOn(4);
  await phone.press('Answer the questions');
  await answerTest(phone);
  await phone.sees(/you can be kind to yourself/);
  await phone.press('Done');
  await phone.sees('Three Elements is open now.');
  await phone.press('Okay');

  await phone.press(/^Three Elements/);
  await phone.goOn(5);
  await writeScript(phone, 'I shouted at my mother.');
  await phone.sees('Inner Friend is open now.');
  await phone.press('Okay');

  await phone.press(/^Inner Friend/);
  await phone.goOn();
  await writeNote(phone, 'I forgot the gas bill.');
  await phone.sees('Your first entry is saved');
  await phone.goOn();
  await phone.press('Letters');
  await writeLetter(phone, 'Dear me, rest.');
  await phone.sees('Dear me, rest.');
  await phone.press('Done');
  await phone.press('Okay');
  await phone.arrivesAt('selfCriticality');

  // Notes and letters share one numbered record. The note took 0, so a 1 means that the letter is
  // stored too.
  const hasLetter = ({ level3: { responses } }: Module) => '1' in responses;
  await remembered(phone, hasLetter);
  await phone.restart();
  await phone.sees('Inner Friend');
  const { level1, level2, level3, savedPostersMySpace } = await remembered(phone, hasLetter);
  expect([level1, level2, level3]).toEqual([1, 2, 3].map(() => expect.objectContaining(done)));
  // This is the form in which a day is kept, for instance "Fri Mar 05 2021 21:15:03 GMT+0530". The
  // pattern takes any time zone, so the test does not depend on where it runs.
  const day = expect.stringMatching(/^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4}$/);
  expect(level2.responses).toEqual({
    0: {
      answer: [
        day,
        'I shouted at my mother.',
        'This hurts right now.',
        'My sister has been there too.',
        'I can rest now and try again tomorrow.',
      ],
      prev: null,
      next: null,
    },
  });
  // The number of parts tells the two kinds apart: a note has its day and four answers, a letter
  // its day and one text.
  expect(level3.responses).toEqual({
    0: { answer: [day, 'I forgot the gas bill.', 'Ashamed', 'Anyone', 'It was one bill.'], prev: null, next: null },
    1: { answer: [day, 'Dear me, rest.'], prev: null, next: null },
  });
  // Each level leaves one record here, even the third, in which both a note and a letter were
  // written.
  expect(Object.values(savedPostersMySpace).map((records) => records.length)).toEqual([1, 1, 1]);
  // Twelve untouched sliders at three points each make 36.
  await phone.until(async () => (await scores(backend)).join() === '36');
});

journey('scripts, notes and letters gather, and the notes can be turned round', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'scUnit5', tree: everyLevelDone });
  for (const situation of ['First', 'Second']) {
    await phone.goOn();
    await writeScript(phone, situation);
    await phone.press('Okay');
    await phone.arrivesAt('selfCriticality');
    await phone.press(/^Three Elements/);
    // The scripts are five pages from the start of the level. The fifth step is the goOn at the
    // head of the next turn, or after the last turn the one below the loop.
    await phone.goOn(4);
  }
  await phone.goOn();
  await phone.sees('Second');
  expect(await listed(phone)).toEqual(['Second', 'First']);
  await phone.press('Done');

  await phone.press(/^Inner Friend/);
  await phone.goOn();
  for (const situation of ['A', 'B', 'C']) {
    await phone.press('New note');
    await writeNote(phone, situation);
  }
  await phone.sees('Newest first');
  expect(await listed(phone)).toEqual(['C', 'B', 'A']);
  await phone.press('Oldest first');
  // The button turns the same three notes round; none may be lost or doubled.
  expect(await listed(phone)).toEqual(['A', 'B', 'C']);

  await phone.press('Letters');
  await writeLetter(phone, 'One');
  await writeLetter(phone, 'Two');
  await phone.sees('Two');
  // The letters stand here in the order of writing, while the scripts above had the newest on top.
  expect(await listed(phone)).toEqual(['One', 'Two']);
  // Three notes and two letters make five responses. The level still has a single record among the
  // saved posters, so further entries must not add to it.
  const { savedPostersMySpace } = await remembered(phone, ({ level3 }) => Object.keys(level3.responses).length === 5);
  expect(savedPostersMySpace['level3']).toHaveLength(1);
});

journey('the first note can be gone back to, and the next one begins empty', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'scLevel3', tree: pastIntro });
  await phone.goOn();
  await writeNote(phone, 'I forgot the gas bill.');
  await phone.press('Previous Button');
  expect(await phone.typedIn('Write here')).toBe('I forgot the gas bill.');
  // This leads back out of the form. Now that a note exists, going on opens the journal instead of
  // the first form, and a new note has to be asked for.
  await phone.press('Previous Button');
  await phone.goOn();
  await phone.press('New note');
  expect(await phone.typedIn('Write here')).toBe('');
  await writeNote(phone, 'I forgot the rent.');
  expect(await listed(phone)).toHaveLength(2);
  await phone.press('New note');
  expect(await phone.typedIn('Write here')).toBe('');
});

journey('a journal says so when it has nothing from the days asked for', async ({ phone }) => {
  // The day is years back, so "Last 7 days" leaves these notes out whenever the test runs.
  const written = (note: string) => ({
    answer: ['Fri Mar 05 2021 21:15:03 GMT+0530', note, 'a', 'b', 'c'],
    prev: null,
    next: null,
  });
  const level3 = { ...done, responses: { 0: written('A bill'), 1: written('A call') } };
  await phone.openAs('asha', { scene: 'scLevel3', tree: { selfCriticalityState: { showMainIntro: false, level3 } } });
  await phone.goOn();
  await phone.press('Filter by');
  await phone.press('Last 7 days');
  await phone.sees('No notes from these days');
  await phone.press('Show all');
  await phone.sees('A bill');
  expect(await phone.canRead('No notes from these days')).toBe(false);
});

journey('of a thousand notes only those in sight are drawn, and every one can be reached', async ({ phone }) => {
  const responses = Object.fromEntries(
    Array.from({ length: 1000 }, (_, at) => [
      at,
      { answer: ['Fri Mar 05 2021 21:15:03 GMT+0530', `Note ${at}`, 'a', 'b', `Answer ${at}`], prev: null, next: null },
    ]),
  );
  const tree = { selfCriticalityState: { showMainIntro: false, level3: { ...done, responses } } };
  await phone.openAs('asha', { scene: 'scLevel3', tree });
  await phone.goOn();
  await phone.sees('Note 999');
  // The wheel scrolls whatever lies under the mouse, so the mouse has to be over the list first.
  await phone.page.mouse.move(195, 500);
  // Every try scrolls 600 pixels further before it looks, because a note is only found once it is
  // drawn.
  await phone.until(async () => {
    await phone.page.mouse.wheel(0, 600);
    return (await listed(phone)).includes('Note 940');
  });
  // From note 999 down to note 940 there are sixty. Fewer than sixty on the page means that those
  // scrolled past were taken out again.
  expect((await listed(phone)).length).toBeLessThan(60);
  await phone.press(/Note 940$/);
  // These words are only in the note's last answer, so seeing them shows that the note itself was
  // opened and not just its line in the list.
  await phone.sees('Answer 940');
  await phone.press('Done');
  await phone.press('Oldest first');
  await phone.sees('Note 0');
});

/**
 * Leaves by the Home button, which asks nothing and keeps the draft, unlike the back key followed
 * by Yes. It ends on the first page of the third level.
 */
const slipOffAndReturn = async (phone: Phone) => {
  await phone.press('Home');
  await phone.press('My Self-Help Toolkit');
  await phone.press('Self Criticality');
  await phone.press(/^Inner Friend/);
};

journey('a letter that is not finished waits for whoever slips off to the home page', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'scUnit7', tree: everyLevelDone });
  await phone.goOn();
  await phone.type(/^Dear me/, 'Dear me, I am');
  await slipOffAndReturn(phone);
  await phone.goOn();
  await phone.press('Letters');
  await phone.press('Write a letter');
  await phone.goOn();
  // The ordinary way to a new letter has to bring back the unfinished one, and saving it then
  // works as for any other.
  expect(await phone.page.getByRole('textbox').inputValue()).toBe('Dear me, I am');
  await phone.press('Save');
  await phone.sees('Dear me, I am');
});

journey(
  'a note and a script wait at the step where they stopped, until they are saved or given up',
  async ({ phone }) => {
    await phone.openAs('asha', { scene: 'scLevel3', tree: everyLevelDone });
    const newNote = async () => {
      await phone.goOn();
      await phone.press('New note');
    };
    await newNote();
    await phone.type('Write here', 'A bill');
    await phone.goOn();
    await phone.type('What did I feel?', 'Ashamed');
    await slipOffAndReturn(phone);
    await newNote();
    expect(await phone.typedIn('Write here')).toBe('A bill');
    await phone.goOn();
    expect(await phone.typedIn('What did I feel?')).toBe('Ashamed');
    await phone.type('Who else might feel this way?', 'Anyone');
    await phone.type('What would a good friend tell me?', 'It was one bill.');
    await phone.press('Done');
    await phone.press(/A bill$/);
    // The saved note is opened from the list and closed again, and the next form still has to be
    // empty, as saving used up the draft.
    await phone.press('Done');
    await phone.press('New note');
    expect(await phone.typedIn('Write here')).toBe('');
    // Given up, the next note leaves what the save left, and not the words that were found before it.
    await phone.type('Write here', 'B');
    await phone.pressBackKey();
    await phone.press('Yes');
    await phone.press(/^Inner Friend/);
    await newNote();
    expect(await phone.typedIn('Write here')).toBe('');
    // These two steps undo those of newNote and lead back to the module's page, where the next
    // level can be chosen.
    await phone.press('Previous Button');
    await phone.press('Previous Button');

    const newScript = async () => {
      await phone.goOn(5);
      await phone.press('Write a new script');
    };
    await phone.press(/^Three Elements/);
    await newScript();
    await phone.type('Start typing here', 'I shouted.');
    await phone.goOn();
    await phone.press('This hurts right now.');
    await phone.press('Home');
    // Home shows a card for the level that was left, so the way back does not need the toolkit
    // this time.
    await phone.press(/^Three Elements/);
    await newScript();
    expect(await phone.typedIn('Start typing here')).toBe('I shouted.');
    await phone.goOn();
    // The draft keeps the picked line as well as the typed words.
    expect(await phone.control('This hurts right now.').getAttribute('aria-checked')).toBe('true');
    // The same line in Kannada is still what they write.
    await phone.type('Write your own', 'ಈಗ ನೋವಾಗುತ್ತಿದೆ.');
    expect(await phone.typedIn('Write your own')).toBe('ಈಗ ನೋವಾಗುತ್ತಿದೆ.');
    await phone.press('I am being hard on myself.');
    await phone.pressBackKey();
    await phone.press('Yes');
    await phone.press(/^Three Elements/);
    await newScript();
    expect(await phone.typedIn('Start typing here')).toBe('I shouted.');
    await phone.goOn();
    expect(await phone.control('This hurts right now.').getAttribute('aria-checked')).toBe('true');
  },
);

journey('a finished level stays finished for whoever takes its test again and gives up', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'selfCriticality', tree: everyLevelDone });
  await phone.press(/^Inner Critic/);
  await phone.goOn(4);
  await phone.press('Answer the questions');
  // One statement is answered, so the test is under way when the back key is pressed. The answer
  // No then has to lead back to the second one.
  await phone.goOn();
  await phone.pressBackKey();
  await phone.press('No');
  await phone.sees('2 of 12');
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.arrivesAt('selfCriticality');
  for (const level of [/^Inner Critic, Completed/, /^Three Elements, Completed/, /^Inner Friend, Completed/])
    await phone.control(level).waitFor();
  // The abandoned run must not take anything from the kept state, neither from the level itself
  // nor from the two that follow it.
  expect(await remembered(phone, () => true)).toMatchObject({ level1: done, level2: done, level3: done });
});

journey('what was written in a level that an older version took back is still within reach', async ({ phone }) => {
  const answer = ['Fri Mar 05 2027 21:15:03 GMT+0530', 'A bill', 'a', 'b', 'c'];
  const takenBack = { ...open, progressValue: 12.5 };
  // None of the three levels is finished in this tree, yet the third already holds a note.
  const level3 = { ...takenBack, responses: { 0: { answer, prev: null, next: null } } };
  const tree = { selfCriticalityState: { showMainIntro: false, level1: takenBack, level2: takenBack, level3 } };
  await phone.openAs('asha', { scene: 'selfCriticality', tree });
  // The third level has to open although the first two are not done, since the note could not be
  // reached otherwise.
  await phone.press(/^Inner Friend, Open/);
  await phone.goOn();
  await phone.sees('A bill');
  await phone.press('Done');
  await phone.sees('Inner Critic');
  await phone.press(/^Inner Friend, Open/);
  await phone.goOn();
  await phone.press('New note');
  await writeNote(phone, 'A call');
  await phone.sees('A bill');
  // The new note joins the old one and must not take its place in the record.
  expect(await listed(phone)).toEqual(['A call', 'A bill']);
});

/**
 * Opening the level once from the toolkit and leaving by Home puts its card on the home page. The
 * level is then entered again through that card, which is the starting point for both journeys
 * below.
 */
const openFromHomeCard = async (phone: Phone) => {
  await phone.openAs('asha', { tree: pastIntro });
  await phone.press('My Self-Help Toolkit');
  await phone.press('Self Criticality');
  await phone.press(/^Inner Critic/);
  await phone.press('Home');
  await phone.arrivesAt('home');
  await phone.control('Inner Critic').last().click();
  await phone.arrivesAt('scLevel1');
};

journey('an exercise that was opened from its home card and given up does not come back', async ({ phone }) => {
  await openFromHomeCard(phone);
  await phone.goOn();
  await phone.pressBackKey();
  await phone.press('Yes');
  await phone.arrivesAt('selfCriticality');
  // One step back from the module has to reach the home page. If the abandoned exercise were still
  // in the history, it would open here again.
  await phone.press('Back');
  await phone.arrivesAt('home');
});

journey(
  'a level opened in the toolkit waits on the home page, and ends at the module from there',
  async ({ phone }) => {
    await openFromHomeCard(phone);
    await phone.goOn(4);
    await phone.press('Answer the questions');
    await answerTest(phone);
    await phone.press('Done');
    await phone.press('Okay');
    // The level was entered from the home page, but finishing it leads to the module, where the
    // new mark can be seen.
    await phone.arrivesAt('selfCriticality');
    await phone.sees('Completed');
  },
);
