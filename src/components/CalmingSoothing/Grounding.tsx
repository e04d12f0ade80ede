/*
 * Builds the grounding level as a fixed run of pages: the roots, the five senses, six techniques
 * and a breathing exercise. The texts and most pages are made once, when the module loads. Only
 * the first page and the way out depend on stored progress, so the component adds those on each
 * render.
 */
import { View } from 'react-native';
import { CSL2Intro1 } from '@/assets/images/CalmingSoothing/CSL2Intro1';
import { CSL2Intro2 } from '@/assets/images/CalmingSoothing/CSL2Intro2';
import { CSL2Intro3 } from '@/assets/images/CalmingSoothing/CSL2Intro3';
import { CSL2Intro4 } from '@/assets/images/CalmingSoothing/CSL2Intro4';
import { CSL2Intro5 } from '@/assets/images/CalmingSoothing/CSL2Intro5';
import { CSL2Intro6 } from '@/assets/images/CalmingSoothing/CSL2Intro6';
import { CSL2Intro7 } from '@/assets/images/CalmingSoothing/CSL2Intro7';
import { CSL2Intro8 } from '@/assets/images/CalmingSoothing/CSL2Intro8';
import { CSL2Intro9 } from '@/assets/images/CalmingSoothing/CSL2Intro9';
import { CSSenses } from '@/assets/images/CalmingSoothing/CSSenses';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { Art, Italic, Lesson, Pages, Paragraph, Title, inOrder } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { LinkButton } from '@/components/Common/Tap';
import { numberedTexts } from '@/locales/numberedTexts';
import { surface } from '@/theme';
import { calmingSoothingModule } from './CalmingSoothing';
import { KitLink } from './KitLink';
import { groundingKitIn, techniqueName } from './kits';

const words = numberedTexts('components_CalmingSoothing_CSLevel2_CSLevel2Data_');
/**
 * The five words of the picture, joined by commas, are handed to it as its spoken text.
 */
const senses = ([1, 2, 3, 4, 5] as const).map(numberedTexts('picture_CSSenses_')).join(', ');
/**
 * Taken from the shared module, so this level has the same colour and menu as the others.
 */
const { color, toMenu } = calmingSoothingModule;

/** Each is called here what it is called in the kit. */
const techniques = [
  { id: 'chair', picture: CSL2Intro3, title: techniqueName(2), how: words(14) },
  { id: 'fists', picture: CSL2Intro4, title: techniqueName(3), how: words(15) },
  { id: 'grass', picture: CSL2Intro5, title: techniqueName(4), how: words(16) },
  { id: 'eating', picture: CSL2Intro6, title: techniqueName(5), how: words(17) },
  { id: 'water', picture: CSL2Intro7, title: techniqueName(6), how: words(18) },
  { id: 'counting', picture: CSL2Intro8, title: techniqueName(8), how: words(19) },
];

/**
 * The order here is the order on screen. Breathing comes last although its name is number 7 and
 * counting is number 8.
 */
const pages = [
  {
    id: 'senses',
    content: (
      <>
        <Art of={CSL2Intro2} size="small" />
        <Title>{techniqueName(1)}</Title>
        <Paragraph>
          {words(5)} <Italic>{words(6)}</Italic>
        </Paragraph>
        <Art of={CSSenses} size="large" says={senses} />
      </>
    ),
  },
  ...techniques.map(({ id, how, ...lesson }) => ({ id, content: <Lesson {...lesson}>{how}</Lesson> })),
  {
    id: 'breath',
    content: (
      <>
        <Lesson picture={CSL2Intro9} title={techniqueName(7)}>
          {words(20)}
        </Lesson>
        <View style={surface.centred}>
          <LinkButton text={words(25)} onPress={() => router.jump(Scenes.MA_DEEPBREATHING, { source: 'CSLevel_2' })} />
        </View>
      </>
    ),
  },
];

/** Level two: ways back to the present moment. It ends in the kit. */
export const CSLevel2 = () => {
  // Progress comes from a hook, so it can be read only inside the component.
  const { levels, isDone } = useModule(calmingSoothingModule);
  // Built here because the kit link needs the saved responses of level two.
  const roots = (
    <>
      <KitLink name={words(21)} kit={groundingKitIn(levels.level2.responses)} />
      <Lesson picture={CSL2Intro1} title={words(1)}>
        {words(2)}
      </Lesson>
    </>
  );
  // Someone who has finished the level goes to the kit itself, and anyone else goes to the page
  // for editing it.
  const last = { jump: isDone('level2') ? Scenes.CS_LEVEL2_GROUNDING_KIT : Scenes.CS_LEVEL2_GROUNDING_KIT_EDIT };
  // The roots page must come first, as its id is also the start below.
  const steps = inOrder([{ id: 'roots', content: roots }, ...pages], { first: toMenu, last });
  // The restart flag is on only while the level is not done.
  return <Pages steps={steps} start="roots" color={color} leavesTo={toMenu} restarts={!isDone('level2')} />;
};
