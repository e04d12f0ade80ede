/*
 * Lets somebody put together a kit of grounding techniques and look at it later, on two pages that
 * lead to each other. The editor starts from the ways stored in level two's responses; its save
 * writes the picked texts back there, ends the level and passes on to the viewing page. The
 * viewing page reads the same responses through groundingKitIn and offers a link back to the
 * editor. Both moves go through tellAndLeave, which gets the jump as a callback along with a
 * message.
 */
import { CSL2Selection } from '@/assets/images/CalmingSoothing/CSL2Selection';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow, router } from '@/navigation/router';
import { useBackKey } from '@/navigation/useScene';
import { pickedTexts, picksOf, type Picks } from '@/components/Common/ChoiceList';
import { tellAndLeave } from '@/components/Common/Levels';
import { Art, Items, Pages, Paragraph, Title, type Page, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { LinkButton } from '@/components/Common/Tap';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { calmingSoothingModule } from './CalmingSoothing';
import { ENOUGH, KitEditor } from './KitEditor';
import { groundingData, groundingKitIn } from './kits';
import { asResponses } from '@/state/storedKit';

const words = numberedTexts('components_CalmingSoothing_CSLevel2_CSLevel2Data_');
const alertWords = numberedTexts('components_CalmingSoothing_CSLevel2_CSUnit2_CSLevel2_');
const { color, toMenu } = calmingSoothingModule;
const done = Translation('component_key_Done');

/**
 * Made once for the module and not inside the component, so it doesn't depend on one mounting of
 * the editor. It starts empty; the stored kit reaches the page through values instead.
 */
const draft = createDraft((): Partial<Picks> => ({}), 'groundingKit');

/** Saving the kit completes level two. */
export const CSUnit2GroundingKitEdit = () => {
  const { levels, change, end } = useModule(calmingSoothingModule);

  // Hangs on the Done button, whose ready test wants at least three picked texts. The response is
  // set before the level is ended, and the jump comes last, because the page it leads to reads the
  // kit from that response.
  const save = ({ values, saved }: Page<Picks>) => {
    change.setResponse('level2', asResponses({ ways: pickedTexts(groundingData, values), statements: [] }));
    saved();
    end('level2');
    tellAndLeave(
      {
        title: Translation('components_CalmingSoothing_CSLevel2_CSUnit2GroundingKitEdit_CSUnit2GroundingKitEdit_1'),
        message: alertWords(2),
      },
      () => router.jump(Scenes.CS_LEVEL2_GROUNDING_KIT),
    );
  };

  const steps: Steps<string, Picks> = {
    editor: {
      fromTop: true,
      content: ({ values, set }) => (
        <KitEditor title={words(21)} asks={words(22)} options={groundingData} picks={values} onChange={set} />
      ),
      buttons: [{ text: done, ready: (values) => pickedTexts(groundingData, values).length >= ENOUGH, way: save }],
    },
  };

  return (
    <Pages
      steps={steps}
      start="editor"
      values={picksOf(groundingData, groundingKitIn(levels.level2.responses).ways)}
      draft={draft}
      edits
      color={color}
      leavesTo={toMenu}
    />
  );
};

const edit = () =>
  tellAndLeave({ title: alertWords(3), message: alertWords(4) }, () =>
    router.jump(Scenes.CS_LEVEL2_GROUNDING_KIT_EDIT),
  );

/**
 * Gives the back key the same way out as the Done button. By React Native's convention, true from
 * a back handler says the press is dealt with, so the default step back doesn't follow.
 */
const leave = () => {
  follow(toMenu);
  return true;
};

/** The kit to look at, in a bad moment too. */
export const CSUnit2GroundingKit = () => {
  useBackKey(leave);
  // An empty list is a valid state here: the paragraph then takes its 'empty' text instead of
  // 'begin', and the edit link stands there either way.
  const { ways } = groundingKitIn(useModule(calmingSoothingModule).levels.level2.responses);
  const content = (
    <>
      <LinkButton aside text={Translation('component_key_EDIT')} onPress={edit} />
      <Art of={CSL2Selection} size="small" />
      <Title>{words(21)}</Title>
      <Paragraph>
        {Translation(`components_CalmingSoothing_CSLevel2_CSUnit2GroundingKit_${ways.length > 0 ? 'begin' : 'empty'}`)}
      </Paragraph>
      <Items items={ways} color={color} />
    </>
  );
  return (
    <Pages
      steps={{ kit: { fromTop: true, content, buttons: [{ text: done, way: toMenu }] } }}
      start="kit"
      color={color}
    />
  );
};
