/*
 * Follows a person in a crisis: calling a helpline from several places, reading the list with and
 * without a network, and writing, changing and reopening a personal plan. Calls are checked
 * through dialled(), which catches the number before the browser leaves the page. For the plan,
 * writePlan() stops at the unsaved summary, makePlan() goes on to save it, and expectWholePlan()
 * opens it and looks for every part. Replies for the helpline list are set on the test backend,
 * and backUp() reads what the phone has sent there.
 */
import { expect, journey } from './journey';
import { atTheDoor, type Phone, type Tree } from './Phone';
import { calls, type TestBackend } from '../../server/TestBackend';
import type { CopingWithCrisisState } from '../../src/state/copingWithCrisis';

/** Presses the first of what has this name, and gives the number that reaches the dialler. */
const dialled = async (phone: Phone, name: string | RegExp): Promise<string> => {
  // The old value is cleared first, so a number from an earlier call can't pass for this one.
  // Cancelling the tel: navigation keeps the page in place for the next step. If the press starts
  // no call, the result is undefined.
  await phone.page.evaluate(`{
    window.dialled = undefined;
    navigation.onnavigate = (move) => {
      if (!move.destination.url.startsWith('tel:')) return;
      window.dialled = move.destination.url;
      move.preventDefault();
    };
  }`);
  await phone.control(name).first().click();
  return phone.page.evaluate('window.dialled');
};

const service = (hospitalName: string, ...phoneNumber: string[]) => ({
  hospitalName,
  timings: '9 to 5',
  timingsExtraInfo: '',
  phoneNumber,
});

/**
 * Two groups of entries. The second holds one city in two languages, and its Kannada number
 * carries opening hours in brackets, whose digits must not be dialled.
 */
const cities = [
  [{ lang: 'en-in', city: 'Testpur', numberList: [service('Town Line', '080-0000 0001', '+91 90000 00002')] }],
  [
    { lang: 'en-in', city: 'Sampleabad', numberList: [service('Night Line', '011 0000 0003')] },
    { lang: 'kn', city: 'ಮಾದರಿಪುರ', numberList: [service('ರಾತ್ರಿ ಸಹಾಯವಾಣಿ', '011 0000 0003 (9 am to 5 pm)')] },
  ],
];

/**
 * Stands for a list that was fetched on an earlier visit, so the page has something to show before
 * or without a reply.
 */
const withCities: Tree = { helplineNumberContent: { response: cities } };
const planIsOpen: Tree = { copingWithCrisisState: { cclevel3: { isLocked: false } } };

/**
 * Undefined until a first backup has arrived.
 */
const backedUp = (backend: TestBackend) =>
  (backend.backupOf('asha')?.tree as { copingWithCrisisState: CopingWithCrisisState } | undefined)
    ?.copingWithCrisisState;

/**
 * Lets a minute pass and then polls until the backup meets the condition. The check that a backup
 * exists comes first, so the condition never receives undefined.
 */
const backUp = async (phone: Phone, backend: TestBackend, holds: (crisis: CopingWithCrisisState) => boolean) => {
  await phone.wait(1);
  await phone.until(() => !!backedUp(backend) && holds(backedUp(backend)!));
  return backedUp(backend)!;
};

journey('without a network a call is two taps away, and the list stays once it has come', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.arrivesAt('home');
  await phone.loseNetwork();
  await phone.press('Coping With Crisis');
  // Short numbers are dialled as they stand, without a country code.
  expect(await dialled(phone, /Tele-MANAS 14416/)).toBe('tel:14416');
  await phone.press(/Helpline Numbers/);
  await phone.sees(/needs the internet once/);
  // The list itself is not there yet, but the emergency number must be callable all the same.
  expect(await dialled(phone, /Call 112$/)).toBe('tel:112');

  await phone.regainNetwork();
  await phone.press('Try again');
  await phone.sees('Anywhere in India');
  // Gives the phone a minute with the new list before the network goes and the app restarts, after
  // which the list can come only from what was kept.
  await phone.wait(1);
  await phone.loseNetwork();
  await phone.restart();
  await phone.press(/^Helpline Numbers/);
  expect(await dialled(phone, 'Call Helpline for women')).toBe('tel:181');
  expect(await phone.canRead(/needs the internet/)).toBe(false);
});

journey('a call is one tap away where panic or anger leads somebody, and where a link offers it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'calmingsoothing' });
  expect(await dialled(phone, '112')).toBe('tel:112');
  await phone.openAs('asha', { scene: 'managingAnger', tree: { managingAngerState: { showMainIntro: false } } });
  expect(await dialled(phone, '112')).toBe('tel:112');
  await phone.openAs('asha', { scene: 'externalLinks' });
  expect(await dialled(phone, /^Tele-MANAS/)).toBe('tel:14416');
});

journey('of two numbers the person picks one, and a city lacks no language', async ({ phone, backend }) => {
  // Despite its name, fail() sets a good reply here: status 200 with the cities above as its body.
  await backend.fail(calls.listHelplines, { status: 200, body: cities });
  await phone.openAs('asha', { scene: 'copingCrisisFirst', language: 'kn' });
  await phone.sees('ಮಾದರಿಪುರ');
  // Testpur has no Kannada entry, so its English one is shown instead of leaving the city out.
  await phone.sees('Testpur');
  await phone.press(/Town Line/);
  // With two numbers, pressing the service opens a choice. The second number already has +91, so
  // just its spaces are dropped.
  expect(await dialled(phone, /90000 00002/)).toBe('tel:+919000000002');
  await phone.pressBackKey();
  // A single number is dialled at once. 011 0000 0003 loses its leading 0 and gains +91, and the 9
  // and 5 of the opening hours are left out.
  expect(await dialled(phone, /ರಾತ್ರಿ ಸಹಾಯವಾಣಿ/)).toBe('tel:+911100000003');
});

// Three replies that hold no usable list: a server error, a refusal, and a success whose only city
// has no numbers. Each must leave the stored list standing.
journey.for([
  { status: 500, body: [] },
  { status: 401, body: {} },
  { status: 200, body: [[{ lang: 'en-in', city: 'Nowhere', numberList: [] }]] },
])('a reply of %j takes no number away and signs nobody out', async (reply, { phone, backend }) => {
  await backend.fail(calls.listHelplines, reply);
  await phone.openAs('asha', { scene: 'copingCrisisFirst', tree: withCities });
  await phone.sees(/the one from last time/);
  expect(await dialled(phone, 'Call Night Line')).toBe('tel:+911100000003');
  // Matters most for the 401 row: a refusal of the helpline list must not end the session.
  expect(await backend.received(calls.signOut)).toEqual([]);
});

journey('the stored list shows while a slow backend is asked', async ({ phone, backend }) => {
  await backend.delay(calls.listHelplines, 4);
  await phone.openAs('asha', { scene: 'copingCrisisFirst', tree: withCities });
  await phone.sees('Testpur');
  await phone.sees('Anywhere in India');
  // The fresh list replaces the stored one instead of being added to it.
  expect(await phone.canRead('Testpur')).toBe(false);
});

journey('understanding a crisis opens the plan, and keeps the tips once', async ({ phone, backend }) => {
  await phone.openAs('asha', { scene: 'copingWithCrisis' });
  await phone.press(/Crisis Response Plan/);
  await phone.sees('Please complete Understanding Crisis States to unlock this level');
  await phone.press('Okay');
  await phone.press(/Understanding Crisis States/);
  await phone.goOn(2);
  await phone.sees('These tips are saved in My Space');
  await phone.press('Okay');
  // Going back and then on again passes the page that saves the tips a second time, which must not
  // create a second record.
  await phone.press('Back');
  await phone.goOn(4);
  await phone.press('See all helplines');
  await phone.arrivesAt('copingCrisisFirst');
  await phone.press('Back');
  await phone.goOn();
  await phone.press('Get started');
  await phone.press('Okay');
  await phone.arrivesAt('copingWithCrisis');
  await phone.press(/Crisis Response Plan/);
  await phone.arrivesAt('copingCrisisThirdIntro');

  // Array lengths count in this match: [{}] means exactly one record and [] means none. The 12.5
  // comes from opening the plan's introduction just before.
  expect(await backUp(phone, backend, ({ cclevel3 }) => !cclevel3.isLocked)).toMatchObject({
    cclevel2: { progressValue: 100 },
    cclevel3: { progressValue: 12.5 },
    savedPostersMySpace: { cclevel1: [{}], cclevel2: [{ reportType: 'UNDERSTANDING_CRISIS_LEVEL2' }], cclevel3: [] },
  });
});

const FIRST = 'The first person to call';
/**
 * Name and number share one field. The 2 belongs to the name, so the call must go to 98450 12345
 * alone.
 */
const AMMA = 'Amma 2: 98450 12345';

/**
 * Adding an entry here does not choose it, so the last press ticks it.
 */
const addOwn = async (phone: Phone, field: string, words: string) => {
  await phone.type(field, words);
  await phone.press('Add');
  await phone.press(words);
};

/** Up to the summary, with nothing saved yet. */
const writePlan = async (phone: Phone, fillContacts: () => Promise<void>) => {
  await phone.press(/Crisis Response Plan/);
  await phone.goOn(2);
  // Spaces alone are no entry: Add stays disabled, and so does Next while nothing is chosen.
  await phone.type('Write your own', '   ');
  expect(await phone.control('Add').isDisabled()).toBe(true);
  expect(await phone.control('Next Button').isDisabled()).toBe(true);
  await addOwn(phone, 'Write your own', 'Sit with Moti, our dog');
  await phone.press('Wash my face with cool water');
  await phone.goOn();
  await phone.press(/^Get away from anything/);
  await phone.goOn();
  await phone.press('This is a wave. It will come down.');
  await phone.goOn();
  await fillContacts();
  await phone.goOn();
  // The angle brackets must come back exactly as typed, not be taken for markup.
  await addOwn(phone, 'Write your own message', 'Amma, <come> now');
  await phone.goOn();
};

const makePlan = async (phone: Phone, fillContacts: () => Promise<void>) => {
  await writePlan(phone, fillContacts);
  await phone.press('Save');
  await phone.press('Okay');
  await phone.goOn();
  await phone.press('Okay');
  await phone.arrivesAt('copingWithCrisis');
};

/**
 * Each section has to be opened before its lines can be read. The counts in the names are part of
 * the check: two things that help are the own entry and the cool water.
 */
const expectWholePlan = async (phone: Phone) => {
  await phone.press('Open my plan');
  await phone.press('Calm my body, 2 things that help');
  await phone.press('Keep myself safe, 1 step');
  await phone.press(/^Tell myself/);
  await phone.press('Call someone, One contact');
  for (const line of ['Sit with Moti', 'Wash my face', 'Get away from', 'This is a wave', 'Amma, <come> now']) {
    await phone.sees(line);
  }
  expect(await dialled(phone, 'Call 98450 12345')).toBe('tel:+919845012345');
};

// In the second row a second contact is typed and then emptied. It must leave nothing behind, so
// the plan still says One contact.
journey.for([
  ['one contact', []],
  ['a second contact that was emptied', ['Ravi 9', '']],
] as const)(
  'a plan with own words and %s is whole after a restart and on a second phone',
  async ([, second], { phone, otherPhone: other, backend }) => {
    await phone.openAs('asha', { scene: 'copingWithCrisis', tree: planIsOpen });
    await makePlan(phone, async () => {
      await phone.type(FIRST, AMMA);
      for (const typed of second) await phone.type('If they don’t pick up', typed);
    });
    const { cclevel3, savedPostersMySpace } = await backUp(phone, backend, (all) => all.cclevel3.progressValue === 100);
    // Answers are kept by choice number: 3 is the cool water, and 9 is the own entry, whose words
    // are stored beside it in typedChoices.
    expect(cclevel3.responses.crisisCreatePlan).toEqual({
      quid1: {
        answer: { quid1: { 3: true, 9: true } },
        next: 'quid2',
        prev: 'quid1',
        typedChoices: { 9: 'Sit with Moti, our dog' },
      },
      quid2: { answer: { quid2: { 1: true } }, next: 'quid3', prev: 'quid1' },
      quid3: { answer: { quid3: { 1: true } }, next: '', prev: 'quid2' },
    });
    expect(savedPostersMySpace.cclevel3).toMatchObject([{ reportType: 'CRISIS_PLAN' }]);
    expect(await phone.stored('COPING_WITH_CRISIS')).toBe('true');
    // The person's own words and contacts belong in the backup but must not reach the telemetry.
    expect(JSON.stringify(await backend.telemetry())).not.toMatch(/Moti|Amma/);

    // Offline, the plan can come only from this phone. The second phone below has nothing but the
    // backup, which was awaited above.
    await phone.loseNetwork();
    await phone.restart();
    await expectWholePlan(phone);

    await other.open(atTheDoor);
    await other.signIn('asha');
    await other.press('Menu');
    await other.press('Coping With Crisis');
    await expectWholePlan(other);
  },
);

journey('a plan that was never saved is there in a crisis', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'copingWithCrisis', tree: planIsOpen });
  // Waits for the page to be drawn, so that the missing plan button on the next line means there
  // is no plan yet.
  await phone.control(/^Crisis Response Plan/).waitFor();
  expect(await phone.canRead('Open my plan')).toBe(false);
  await writePlan(phone, () => phone.type(FIRST, AMMA));
  // The summary is reached, but Save is never pressed in this journey.
  await phone.control('Save').waitFor();
  await phone.press('Home');
  await phone.press('My Space');
  await phone.press('My crisis plan');
  await phone.press('My steps for a hard time');
  await phone.arrivesAt('copingCrisisResponsePlan');
  await phone.press('Home');
  await phone.arrivesAt('home');
  await phone.press('Coping With Crisis');
  await expectWholePlan(phone);
});

journey('months later one thing is changed, and nothing else is lost', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'copingWithCrisis', tree: planIsOpen });
  await makePlan(phone, () => phone.type(FIRST, AMMA));
  await phone.wait(1);
  await phone.restart();
  await phone.press(/Crisis Response Plan/);
  await phone.goOn(2);
  // With the two earlier choices this makes three. The second own entry must not push out the
  // first.
  await addOwn(phone, 'Write your own', 'Make tea');
  await phone.goOn(3);
  expect(await phone.typedIn(FIRST)).toBe(AMMA);
  await phone.type('If they don’t pick up', 'The warden in room 101');
  await phone.goOn(2);
  await phone.press('Calm my body, 3 things that help');
  await phone.press('Call someone, 2 contacts');
  for (const line of ['Sit with Moti', 'Make tea', 'The warden', 'Amma, <come> now']) await phone.sees(line);
  // The 101 is a room and not a phone number: the warden counts as a contact but gets no call
  // button.
  expect(await phone.control(/^Call .*warden/).count()).toBe(0);
});

journey('own words that were never added are not lost, by going back or by going on', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'copingWithCrisis', tree: planIsOpen });
  await makePlan(phone, () => phone.type(FIRST, AMMA));
  await phone.press(/Crisis Response Plan/);
  await phone.goOn(2);
  await phone.type('Write your own', 'Make tea');
  // Going back keeps the unadded text in its field; going on turns it into a choice, which is why
  // the summary counts three things.
  await phone.press('Back');
  await phone.goOn();
  expect(await phone.typedIn('Write your own')).toBe('Make tea');
  await phone.goOn(4);
  await phone.type('Write your own message', 'Bring the scooter');
  await phone.goOn();
  await phone.press('Back');
  await phone.press('I don’t need advice. Please just listen.');
  await phone.goOn();
  await phone.press('Calm my body, 3 things that help');
  await phone.press(/^Call someone/);
  for (const line of ['Sit with Moti', 'Make tea', 'Amma, <come> now', 'Bring the scooter', 'just listen']) {
    await phone.sees(line);
  }
});

journey(
  'a plan from another phone that arrives while a step is open is not written over',
  async ({ phone, backend }) => {
    await phone.openAs('asha', { scene: 'copingCrisisThirdMessage', tree: planIsOpen });
    await phone.sees('What will you say to ask for help?');
    const quid1 = { answer: { quid1: { 6: true } }, typedChoices: { 6: 'Bring the scooter' } };
    // Puts a plan from elsewhere into the backup while this step is already open on the phone.
    backend.keepBackup('asha', 9, {
      copingWithCrisisState: {
        cclevel3: { isLocked: false, responses: { crisisSendTrustedPersonMessage: { quid1 } } },
      },
    });
    // This choice is made before the other plan shows up. Once the minute has passed, both must
    // stand side by side, and so must the next choice.
    await phone.press(/^I’m not okay/);
    await phone.wait(1);
    await phone.sees('Bring the scooter');
    await phone.press(/just listen/);
    await phone.goOn();
    await phone.press(/^Call someone/);
    for (const line of ['I’m not okay', 'just listen', 'Bring the scooter']) await phone.sees(line);
  },
);

journey('a worksheet opens in the reader’s language and chooses nothing', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'copingCrisisThirdCreate', language: 'hi' });
  for (const [link, file] of [
    ['अभ्यास देखें', 'deep-breathing-worksheet'],
    [/^इसे “इस पल में/, 'grounding-techniques'],
  ] as const) {
    // Listening starts together with the press, so a quick reply isn't missed. It covers the whole
    // browser context, and so also a worksheet that opens in a new tab.
    const [reply] = await Promise.all([
      phone.page.context().waitForEvent('response', (one) => one.url().endsWith(`/worksheets/${file}.hi.pdf`)),
      phone.press(link),
    ]);
    expect(reply.headers()['content-type']).toBe('application/pdf');
  }
  // The links stand among the choices, and opening one must not tick a box.
  expect(await phone.page.getByRole('checkbox', { checked: true }).count()).toBe(0);
});
