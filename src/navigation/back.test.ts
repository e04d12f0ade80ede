import { expect, test, vi } from 'vitest';
import { leaveModule } from './back';
import type { SceneKey } from './NavigationScenes';
import { jump, open, pop, reset, type Stack } from './stack';

/**
 * `vi.mock` factories are lifted above the imports, so the state they share must be hoisted too.
 */
const app = vi.hoisted(() => ({ scenes: [] as Stack }));
vi.mock('@/locales', () => ({ Translation: (key: string) => key }));
vi.mock('@/platform/closeApp', () => ({}));
vi.mock('./router', () => ({
  openScenes: () => app.scenes,
  router: {
    jump: (key: SceneKey) => (app.scenes = jump(app.scenes, key, {})),
    pop: () => (app.scenes = pop(app.scenes)),
  },
}));

const over = (page: SceneKey, ...keys: SceneKey[]): Stack => [...reset(page), ...keys.map((key) => open(key))];

// The third case has no root scene beneath the module, so the toolkit must be recognised by its
// own key.
test.each<[string, Stack, string]>([
  ['from home', over('home', 'managingWorry'), 'home'],
  ['from the toolkit', over('selfHelp', 'managingWorry'), 'home'],
  ['from the toolkit with which the app began', [open('selfHelp'), open('managingWorry')], 'home'],
  ['by the link in a report', over('home', 'sdVignetteScreens', 'reportCard', 'managingWorry'), 'reportCard'],
  ['at the end of an exercise from My Space', over('mySpace', 'managingWorry'), 'mySpace'],
])('the way out of a module that was opened %s', (_, scenes, end) => {
  app.scenes = scenes;
  leaveModule();
  const { key, inputs } = app.scenes.at(-1)!;
  // Pages such as home lie inside the root scene, which tells them apart by its `page` input.
  expect(key === 'root' ? inputs['page'] : key).toBe(end);
});
