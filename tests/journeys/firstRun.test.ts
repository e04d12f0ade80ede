import { expect, journey } from './journey';

journey('a new person walks from the language choice to the open app', async ({ phone }) => {
  await phone.open();
  await phone.press('Done');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Next');
  await phone.press('Let’s begin');
  await phone.signIn('asha');
  await phone.sees('Hi Friend!');
  await phone.press('Next Button');
  await phone.press(/helping myself/);
  await phone.arrivesAt('selfHelp');
  expect(await phone.stored('APP_LANG_KEY')).toBeNull();
});

journey('somebody who is still signed in comes back to where the app opens', async ({ phone }) => {
  await phone.openAs('asha');
  await phone.arrivesAt('home');
  await phone.pressBackKey();
  await phone.arrivesAt('home');
});
