/*
 * Lists the navigation rows for the home screen, the toolkit and about screens and the resource
 * shelves. Each row joins a scene key to a loader for its component, the source path of that
 * component and the settings of its bar. Five of the shelves live in one module, so a helper
 * builds their rows from a key, a title number and an export name. The inputs these scenes take
 * are added to the navigation's own types at the top.
 */
import type { VideoName } from '@/components/Common/CustomVideo';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { barText, type SceneRow } from '@/navigation/sceneRow';
import { Colors } from '@/theme';
import type { ShelfInputs, ResourceScene } from './Resources/resources';

/**
 * Declaration merging: the entries join the interface of the navigation module for the type
 * checker and add nothing at run time.
 */
declare module '@/navigation/sceneInputs' {
  interface SceneInputs extends Record<ResourceScene, ShelfInputs> {
    [Scenes.RESOURCES_VIDEOS_YOUTUBE]: { title: string; video: VideoName };
  }
}

const light = { kind: 'NavMain', color: Colors.GREY_WHITE, textColor: Colors.DARK_GREY } as const;
const grey = { kind: 'NavMain', color: Colors.GREY } as const;

/**
 * A function and not a promise, so the module is requested when a screen is asked for and not when
 * this list loads. The type of `name` below is drawn from it as well, so a name that the module
 * doesn't export fails to compile.
 */
const pages = () => import('./Resources/ResourcesPage');

const resources = (
  key: ResourceScene,
  title: 76 | 77 | 79 | 80 | 100,
  name: keyof Awaited<ReturnType<typeof pages>>,
): SceneRow => ({
  key,
  screen: () => pages().then((module) => module[name]),
  source: 'src/components/Home/Resources/ResourcesPage',
  bar: { ...grey, title: barText(title) },
});

export const homeScenes: SceneRow[] = [
  {
    key: Scenes.HOME,
    screen: () => import('./Home').then((module) => module.Home),
    source: 'src/components/Home/Home',
    bar: { kind: 'NavHome' },
  },
  {
    key: Scenes.SELF_HELP_TOOLKIT,
    screen: () => import('./SelfHelpToolKit').then((module) => module.SelfHelpToolKit),
    source: 'src/components/Home/SelfHelpToolKit',
    bar: { ...light, title: barText(73) },
  },
  {
    key: Scenes.ABOUT,
    screen: () => import('./AboutTheApp').then((module) => module.AboutTheApp),
    source: 'src/components/Home/AboutTheApp',
    bar: { ...light, title: barText(75) },
  },
  resources(Scenes.RESOURCES, 76, 'ResourcesPage'),
  resources(Scenes.RESOURCES_POEM, 77, 'PoemsResourcesPage'),
  resources(Scenes.RESOURCES_POSTERS, 100, 'PostersResourcesPage'),
  resources(Scenes.RESOURCES_VIDEOS, 79, 'VideosResourcesPage'),
  resources(Scenes.MYTH_OR_FACT, 80, 'MythvsFactResourcesPage'),
  {
    key: Scenes.RESOURCES_EXTERNAL_LINKS,
    screen: () => import('./Resources/ExternalLinksResourcesPage').then((module) => module.ExternalLinksResourcesPage),
    source: 'src/components/Home/Resources/ExternalLinksResourcesPage',
    bar: { ...grey, title: 'components_Home_data_157' },
  },
  {
    key: Scenes.RESOURCES_VIDEOS_YOUTUBE,
    // The bar takes its title from the inputs of the scene, and a missing title gives an empty
    // string instead of the word "undefined".
    screen: () => import('./Resources/ResourceVideo').then((module) => module.ResourceVideo),
    source: 'src/components/Home/Resources/ResourceVideo',
    bar: { ...grey, title: ({ title }) => String(title ?? '') },
    sample: { title: 'Emotions and mood', video: 'EMOTIONS_MOOD' },
  },
];
