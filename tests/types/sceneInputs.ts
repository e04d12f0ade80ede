/** Never run: the type check fails as soon as one of these wrong moves compiles. */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow, router } from '@/navigation/router';

export const wrongMoves = () => {
  // @ts-expect-error This scene takes nothing.
  router.push(Scenes.ABOUT, { rubbish: 1 });
  // @ts-expect-error No screen has this key.
  router.push(Scenes.SETTINGS);
  // @ts-expect-error An input that the scene does not know.
  router.jump(Scenes.SC_LEVEL3, { start: 'notes', rubbish: 1 });
  // @ts-expect-error A report cannot open without its text.
  router.push(Scenes.REPORT_CARD);
  // @ts-expect-error No such step.
  follow({ popTo: Scenes.SC_LEVEL3, inputs: { start: 'nots' } });
};
