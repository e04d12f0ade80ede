/*
 * Keeps the start script from loading and checks what is left to the person: the page's texts in
 * the right language, and a way to try again.
 */
import { atTheDoor } from './Phone';
import { journey } from './journey';
import { textsIn } from './texts';

journey.for([
  { who: 'a new person', past: {}, language: 'en-in', next: 'English' },
  { who: 'somebody who reads Kannada', past: { ...atTheDoor, language: 'kn' }, language: 'kn', next: /Google/ },
] as const)('when the app cannot load, $who can call and try again', async ({ past, language, next }, { phone }) => {
  const say = textsIn(language);
  await phone.page.route(/\/start-/, (route) => route.abort());
  await phone.open(past);
  await phone.control(say('lastPage_danger')).waitFor();
  await phone.control(say('lastPage_talk')).waitFor();
  // The block goes first, or trying again would fail the same way.
  await phone.page.unroute(/\/start-/);
  phone.forgetCrashes();
  await phone.press(say('lastPage_again'));
  await phone.control(next).waitFor();
});
