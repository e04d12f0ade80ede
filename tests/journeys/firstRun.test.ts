/*
 * Covers how a person gets into the app: the first opening with its choice of language, the first
 * feature picked after signing in, and a restart straight after an answer. Texts that depend on
 * the language come from textsIn, so one body serves both rows of the first journey. The steps
 * build on the screen that the step before has left, and cannot be reordered.
 */
import { expect, journey } from './journey';
import { textsIn } from './texts';

journey.for([
  { language: 'en-in', choice: 'English', note: /can be changed/, done: 'Done', stored: null },
  { language: 'kn', choice: 'ಕನ್ನಡ', note: /ಬದಲಿಸಬಹುದು/, done: 'ಮಾಡಲಾಗಿದೆ', stored: 'kn' },
] as const)('a new person gets to the app in $choice', async ({ language, choice, note, done, stored }, { phone }) => {
  const say = textsIn(language);
  await phone.open();
  // A trial click checks that the number could be pressed, without pressing it.
  for (const number of [/^14416/, /^112/]) await phone.control(number).click({ trial: true });
  await phone.press(choice);
  await phone.sees(note);
  await phone.press(done);
  for (const title of [2, 5, 8]) {
    await phone.sees(say(`components_FRE_data_${title}`));
    await phone.press(say('component_key_NEXT'));
  }
  // Back from what follows the third page returns to that page, so NEXT is needed once more.
  await phone.pressBackKey();
  await phone.sees(say('components_FRE_data_8'));
  await phone.press(say('component_key_NEXT'));
  await phone.press(say('components_key_FRE_DONE'));
  expect(await phone.stored('APP_LANG_KEY')).toBe(stored);

  await phone.signIn('asha');
  await phone.press(say('components_AppMotivation_AppMotivation_types_1'));
  await phone.press('Next Button');
  await phone.sees(say('components_Menu_Menu_1'));
  await phone.pressBackKey();
  await phone.press('Next Button');
  await phone.press(`${say('components_Menu_data_9')} ${say('components_Menu_data_10')}`);
  await phone.arrivesAt('selfDiscovery');
});

journey.for([
  { choice: /passing phase/, scene: 'selfDiscovery', under: 'home' },
  { choice: /keeps me from getting help/, scene: 'breakingBarriers', under: 'home' },
  { choice: /crisis/, scene: 'copingWithCrisis', under: 'home' },
  // Whoever begins with the toolkit finds it again below, not the home page.
  { choice: /helping myself/, scene: 'selfHelp', under: 'selfHelp' },
])('a start at $scene leads back to $under', async ({ choice, scene, under }, { phone }) => {
  await phone.openAs('asha', { tree: { currentUserState: { loginState: { loginStatus: true, showLoginFre: true } } } });
  await phone.press('Next Button');
  await phone.press(choice);
  await phone.arrivesAt(scene);
  await phone.press('Back');
  await phone.arrivesAt(under);
  // Only the toolkit row needs this extra press; from home it would already ask about leaving.
  if (under !== 'home') await phone.pressBackKey();
  await phone.arrivesAt('home');
  await phone.pressBackKey();
  await phone.sees('Leave the app?');
});

journey('an answer is kept when the phone closes the app right after it', async ({ phone }) => {
  await phone.open();
  await phone.press('Done');
  await phone.sees('You are not alone');
  // Nothing may wait between the answer and the restart, or late storing would go unnoticed.
  await phone.restart();
  await phone.sees('You are not alone');
});
