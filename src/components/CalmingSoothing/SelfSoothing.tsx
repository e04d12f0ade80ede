/*
 * Runs level three as one set of pages: the lessons, then the kit editor with a side page for
 * self-talk statements, then the cautions. The stored kit fills the first values, and both editors
 * change their own half of them, ways or statements. Saving on the kit page writes both halves,
 * ends the level and goes on to the first caution. The level is therefore already ended while the
 * cautions are read, and the Done button on the last of them counts and leads to the menu.
 */
import { pickedTexts, picksOf, type Picks } from '@/components/Common/ChoiceList';
import { tellAndLeave } from '@/components/Common/Levels';
import { Pages, inOrder, type Page, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { LinkButton } from '@/components/Common/Tap';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { calmingSoothingModule } from './CalmingSoothing';
import { ENOUGH, KitEditor } from './KitEditor';
import { selfSoothingData, selfSoothingStatementData, soothingKitIn } from './kits';
import { cautions, lessons } from './soothingPages';
import { asResponses, type Kit } from '@/state/storedKit';

const words = numberedTexts('components_CalmingSoothing_CSLevel3_CSLevel3Data_');
const { color, toMenu } = calmingSoothingModule;
const done = Translation('component_key_Done');
/**
 * Relies on self-talk being the first entry of selfSoothingData. The kit page puts this entry back
 * in front of slice(1), so a new order in that list would hang the statements link on the wrong
 * choice.
 */
const selfTalk = selfSoothingData[0]!;

type Values = Record<'ways' | 'statements', Picks>;
/**
 * Turns stored texts back into picks, each half against its own list of options. It is the
 * counterpart of the two pickedTexts calls in save, so the lists have to match there and here.
 */
const picksIn = ({ ways, statements }: Kit): Values => ({
  ways: picksOf(selfSoothingData, ways),
  statements: picksOf(selfSoothingStatementData, statements),
});
const draft = createDraft((): Partial<Values> => ({}), 'soothingKit');

/** Level three: ways to comfort oneself, a kit of them, and what a kit is not for. */
export const CSLevel3 = () => {
  const { levels, change, isDone, end, count } = useModule(calmingSoothingModule);
  const stored = soothingKitIn(levels.level3.responses);

  // Both halves are written in one response, so statements picked on the side page are stored only
  // when Done is pressed on the kit page. The go to the first caution waits in the callback of the
  // message.
  const save = ({ values, saved, go }: Page<Values>) => {
    change.setResponse(
      'level3',
      asResponses({
        ways: pickedTexts(selfSoothingData, values.ways),
        statements: pickedTexts(selfSoothingStatementData, values.statements),
      }),
    );
    saved();
    end('level3');
    tellAndLeave(
      {
        title: Translation('components_CalmingSoothing_CSLevel2_CSUnit2GroundingKitEdit_CSUnit2GroundingKitEdit_1'),
        message: Translation('components_CalmingSoothing_CSLevel3_CSUnit3_CSLevel3_1'),
      },
      () => go({ step: cautions[0]!.id }),
    );
  };

  // Counts first, then returns the menu as the way to go, since a button's way may be a function
  // as well as a fixed target.
  const finish = () => {
    count();
    return toMenu;
  };

  // All pages share one object, so the ids of lessons and cautions must differ from each other and
  // from 'kit' and 'statements'; a repeated id would silently replace the earlier page.
  const steps: Steps<string, Values> = {
    ...inOrder<string, Values>(lessons(stored), { first: toMenu, last: { step: 'kit' } }),
    kit: {
      fromTop: true,
      // The link to the statements shows only while self-talk is among the chosen ways. It is
      // worked out from the current values, so it comes and goes with that choice, while the
      // statements already picked stay in their own half.
      content: ({ values, set, go }) => {
        const under = values.ways.chosen.includes(selfTalk.key) && (
          <LinkButton
            aside
            text={Translation('component_key_VIEW_STATEMENTS')}
            onPress={() => go({ step: 'statements' })}
          />
        );
        return (
          <KitEditor
            title={words(57)}
            asks={words(58)}
            options={[{ ...selfTalk, under }, ...selfSoothingData.slice(1)]}
            picks={values.ways}
            onChange={(ways) => set({ ways })}
          />
        );
      },
      buttons: [
        { text: done, ready: (values) => pickedTexts(selfSoothingData, values.ways).length >= ENOUGH, way: save },
      ],
    },
    statements: {
      fromTop: true,
      // No minimum is asked for here: Done has no ready test and just returns to the kit page,
      // where only the ways count towards ENOUGH.
      content: ({ values, set }) => (
        <KitEditor
          title={words(73)}
          asks={words(74)}
          options={selfSoothingStatementData}
          picks={values.statements}
          onChange={(statements) => set({ statements })}
        />
      ),
      buttons: [{ text: done, way: { step: 'kit' } }],
    },
    ...inOrder<string, Values>(
      [...cautions.slice(0, -1), { ...cautions.at(-1)!, previous: undefined, buttons: [{ text: done, way: finish }] }],
      { first: { step: 'kit' } },
    ),
  };

  return (
    <Pages
      steps={steps}
      start="comfort"
      values={picksIn(stored)}
      draft={draft}
      edits
      color={color}
      leavesTo={toMenu}
      restarts={!isDone('level3')}
    />
  );
};
