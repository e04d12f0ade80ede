/*
 * Plays the app's captioned films and checks when they move on, wait, repeat or give way to a
 * player from a video site. Time is moved with pass(), and the picture reached is told by its
 * caption, looked up by key in the language under test, or by its spoken name. For the player
 * tests, withVideoSite() has to run before the app is opened, because it changes the scripts while
 * they load.
 */
import { expect, journey } from './journey';
import type { Phone } from './Phone';
import { textsIn } from './texts';

const english = textsIn('en-in');
const why = (picture: number) => english(`Films_Why_${picture}`);

/**
 * The wait is counted in minutes, so 9 seconds are passed on as 0.15.
 */
const pass = (phone: Phone, seconds: number) => phone.wait(seconds / 60);

/** The picture that the film stands at, as a screen reader hears it. */
const standsAt = (phone: Phone, picture: number) =>
  phone.page.getByRole('img', { name: `Picture ${picture} of 7` }).waitFor();

async function openWhy(phone: Phone) {
  await phone.openAs('asha');
  await phone.press('Why Pelorin?');
}

journey('a film moves on by itself, waits when told to, goes back and plays again', async ({ phone }) => {
  await openWhy(phone);
  await phone.sees(why(1));
  await pass(phone, 9);
  await phone.sees(why(2));

  await phone.press('Pause');
  // Nine seconds were enough for a picture to change, so thirty would show a pause that doesn't
  // hold.
  await pass(phone, 30);
  await standsAt(phone, 2);
  await phone.press('Previous picture');
  await phone.sees(why(1));
  // Stepping back by hand must not start the film again.
  await pass(phone, 30);
  await standsAt(phone, 1);

  // Collects the height of the button at each of five pictures. Captions may differ in length, but
  // the set must end up with a single value.
  const places = new Set<number | undefined>();
  for (let picture = 2; picture <= 6; picture += 1) {
    await phone.press('Next picture');
    await phone.sees(why(picture));
    places.add((await phone.control('Next picture').boundingBox())?.y);
  }
  expect(places.size, 'the buttons stay under the finger').toBe(1);

  // Picture 6 is showing, so the film reaches the last one by itself and stays there until Watch
  // again.
  await phone.press('Play');
  await pass(phone, 30);
  await phone.sees(why(7));
  await phone.press('Watch again');
  await phone.sees(why(1));
  await pass(phone, 9);
  await phone.sees(why(2));
});

journey('a film waits while the app is out of sight', async ({ phone }) => {
  const turn = (state: DocumentVisibilityState) =>
    phone.page.evaluate((value) => {
      // The value is set before the event, since listeners read it then. It has to be
      // configurable, or the second turn could not define it again.
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await openWhy(phone);
  await phone.sees(why(1));
  await turn('hidden');
  await pass(phone, 40);
  await turn('visible');
  await standsAt(phone, 1);
  await pass(phone, 9);
  await standsAt(phone, 2);
});

journey('a film counts as watched once it starts, and waits under a scene that covers it', async ({ phone }) => {
  await phone.openAs('asha', { scene: 'barrierExpertVideo' });
  await phone.sees(english('Films_FirstVisit_1'));
  // The \W+ spans whatever quotes, colons and escapes stand between the name and its value in the
  // stored text.
  await phone.until(async () => /expertVideoWatched\W+true/.test((await phone.stored('root')) ?? ''));

  // A reminder falls due and is tapped at once.
  await phone.page.evaluate(() => {
    // The app's click handler runs the moment it is assigned, which acts as a tap on the
    // notification.
    class Tapped {
      set onclick(open: () => void) {
        open();
      }
    }
    Object.assign(window, { Notification: Tapped });
    // Date 0 lies far in the past, so the reminder is due at the next look.
    localStorage.setItem('reminders', JSON.stringify([{ message: 'A reply', date: 0 }]));
  });
  await pass(phone, 10);
  await phone.until(() => phone.scene() !== 'barrierExpertVideo');
  for (let time = 0; time < 4; time += 1) await pass(phone, 15);
  await phone.pressBackKey();
  // Ten seconds passed before the other scene came, so the film may be one picture on. Had it run
  // on for the covered minute, neither caption would fit.
  await phone.sees(new RegExp(`${english('Films_FirstVisit_1').slice(0, 20)}|${english('Films_FirstVisit_2')}`));
});

journey(
  'About opens its film without internet, in Kannada, and no picture of it is loaded before',
  async ({ phone }) => {
    const kannada = textsIn('kn');
    const scripts: Promise<string>[] = [];
    // Listens before the app is opened, so the first scripts count too. A body that can't be read
    // becomes empty text and doesn't break the search.
    phone.page.on('response', (reply) => reply.url().endsWith('.js') && scripts.push(reply.text().catch(() => '')));
    // A film is a record of pictures under the keys of their captions.
    const isLoaded = async (key: string) => (await Promise.all(scripts)).some((script) => script.includes(`${key}:`));

    await phone.openAs('asha', { language: 'kn', scene: 'aboust' });
    await phone.sees(kannada('components_Home_AboutTheApp_data_23'));
    expect(await isLoaded('Films_What_1')).toBe(false);

    await phone.loseNetwork();
    await phone.press(kannada('components_Home_AboutTheApp_data_24'));
    await phone.sees(kannada('Films_What_1'));
    // The network is gone by now, so the film's code must load without it.
    expect(await isLoaded('Films_What_1')).toBe(true);
    // Seven presses lead from picture 1 to picture 8, where the helpline can be pressed.
    for (let picture = 2; picture <= 8; picture += 1) await phone.press(kannada('components_Common_CustomVideo_6'));
    await phone.control('14416').waitFor();
  },
);

/** Makes the app one that was built with an id for this film, and stands in for the video site's player. */
async function withVideoSite(phone: Phone, answer: object) {
  await phone.page.route('**/_expo/**/*.js', async (route) => {
    const script = await (await route.fetch()).text();
    // Fills the empty setting in the built script, whichever quotes it uses. Just one film gets an
    // id.
    const body = script.replace(/videoIds:(""|'')/, 'videoIds:"WHY_PELORIN=someVideo01"');
    await route.fulfill({ contentType: 'text/javascript', body });
  });
  const player = `<p>The site's player</p><script>
    const tell = (message) => parent.postMessage(JSON.stringify(message), '*');
    onmessage = ({ data }) => tell(JSON.parse(data).event === 'listening' ? { event: 'onReady' } : ${JSON.stringify(answer)});
  </script>`;
  await phone.page.route('**/embed/someVideo01?*', (route) =>
    route.fulfill({ contentType: 'text/html', body: player }),
  );
}

journey('with an id in the settings, the video site plays in place of the film', async ({ phone }) => {
  await withVideoSite(phone, { event: 'infoDelivery', info: { playerState: 1 } });
  await openWhy(phone);
  // The player sits in a frame within a frame.
  await phone.page.frameLocator('iframe').frameLocator('iframe').getByText('The site').waitFor();
  await phone.page.getByRole('progressbar').waitFor({ state: 'detached' });
  expect(await phone.canRead(why(1))).toBe(false);

  await phone.press('Back');
  await phone.press('What is Pelorin?');
  // This film has no id, so its own pictures are shown as before.
  await phone.sees(english('Films_What_1'));
});

journey('a video that was removed says so, and the film plays instead', async ({ phone }) => {
  await withVideoSite(phone, { event: 'onError', info: 100 });
  await openWhy(phone);
  await phone.sees('no longer available');
  await phone.sees(why(1));
});
