/*
 * Guides a person through writing a self-compassionate script and lets them reread earlier ones.
 * The steps run from the introduction through the saved scripts to a situation, then one line for
 * each element, a closing page and a summary whose button stores the result. The lines table
 * drives both the writing steps and the finished script, and its order is also the order in which
 * answers are stored. Unsaved text lives in a draft, while finished scripts go to the level's
 * journal.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/assets/images/SelfCriticality/Avatar';
import { RecentSituationThreeELements } from '@/assets/images/SelfCriticality/RecentSituationThreeELements';
import { SCACT1 } from '@/assets/images/SelfCriticality/SCACT1';
import { SCACT2 } from '@/assets/images/SelfCriticality/SCACT2';
import { SCACT3 } from '@/assets/images/SelfCriticality/SCACT3';
import { SelfCompassionateScript } from '@/assets/images/SelfCriticality/SelfCompassionateScript';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { EntryList, Note, useJournal, type Listing } from '@/components/Common/Journal';
import { Art, Bold, Field, Italic, Pages, Paragraph, PickOrType, Title, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { inTodaysWords } from '@/locales/storedChoices';
import { createDraft } from '@/state';
import { inkOn, space, surface, text, Colors } from '@/theme';
import { selfCriticalityModule } from './SelfCriticality';

/**
 * Two separate number series: words holds the level's own texts, suggested the ready-made answers
 * offered for each line. The same number means different texts in the two.
 */
const words = numberedTexts('components_SelfCriticality_SCLevel2_SCLevel2Data_');
const suggested = numberedTexts('components_SelfCriticality_SelfCriticalityData_');
const { color, toMenu } = selfCriticalityModule;
const LIMIT = 200;

/** The three lines of a script, one for each element of self-compassion, and the sentence that leads to each. */
const lines = [
  {
    id: 'mindfulness',
    picture: SCACT1,
    title: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_2'),
    asks: words(12),
    options: [suggested(8), suggested(9), suggested(10)],
    begins: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_8'),
  },
  {
    id: 'humanity',
    picture: SCACT2,
    title: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_3'),
    asks: words(13),
    options: [suggested(11), suggested(12), suggested(13)],
    begins: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_6'),
  },
  {
    id: 'kindness',
    picture: SCACT3,
    title: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_4'),
    asks: words(14),
    options: [suggested(14), suggested(15), suggested(16)],
    begins: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_7'),
  },
] as const;

/**
 * Taken from the ids in lines, which the const assertion keeps as literals. Each id serves as the
 * name of a step and as the name of the value typed there, so renaming one touches steps,
 * ScriptTexts, empty and drafts already stored.
 */
type Line = (typeof lines)[number]['id'];
type Step = 'introduction' | 'saved' | 'situation' | Line | 'closing' | 'summary' | 'reading';
type ScriptTexts = Record<'situation' | Line, string>;
/**
 * Listing adds the entry opened from the list of saved scripts, which the reading step shows. It
 * is not part of the draft.
 */
type Values = ScriptTexts & Listing;

/**
 * The empty string marks an unanswered field, and the ready checks below compare against it. The
 * same object starts the draft and the page values, so it must name every text of a script.
 */
const empty: ScriptTexts = { situation: '', mindfulness: '', humanity: '', kindness: '' };

/** The bar's home button asks nothing, and a half-written script must survive a slip of the thumb. */
const draft = createDraft(() => empty, 'compassionateScript');

/** The last exercise of level two: a recent situation, answered by a line for each element. */
export const SCUnit5 = () => {
  const { end, sayEnded, count } = useModule(selfCriticalityModule);
  const scripts = useJournal(selfCriticalityModule, 'level2');
  const done = Translation('component_key_Done');

  // The journal keeps bare texts without names, so their position is their meaning: situation
  // first, then the answers in the order of lines. Changing this order would put the answers in
  // scripts already stored under the wrong headings.
  const keep = ({ situation, mindfulness, humanity, kindness }: Values, saved: () => void) => {
    scripts.add([situation, mindfulness, humanity, kindness]);
    saved();
    end('level2', { counts: true });
    sayEnded('level2');
  };

  // Rereading a script adds nothing to the journal. It calls count and then returns the way to the
  // menu, which the button follows.
  const closeScript = () => {
    count();
    return toMenu;
  };

  const steps: Steps<Step, Values> = {
    introduction: {
      content: (
        <>
          <Art of={SelfCompassionateScript} />
          <Title>{`${words(1)} ${words(2)}`}</Title>
          <Paragraph>{words(3)}</Paragraph>
        </>
      ),
      previous: { popTo: Scenes.SC_LEVEL2 },
      next: { step: 'saved' },
    },
    saved: {
      scrollsItself: true,
      // Choosing an entry leads to the step named in opens, and that step finds the entry in
      // values.opened.
      content: (page) => (
        <EntryList page={page} journal={scripts} empty={SelfCompassionateScript} order="latest" opens="reading">
          <Paragraph>{words(6)}</Paragraph>
        </EntryList>
      ),
      buttons: [
        { text: done, way: toMenu, quiet: true },
        { text: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_1'), way: { step: 'situation' } },
      ],
    },
    situation: {
      content: (page) => (
        <>
          <Art of={RecentSituationThreeELements} />
          <Paragraph>{words(4)}</Paragraph>
          <Field
            page={page}
            name="situation"
            limit={LIMIT}
            tells="count"
            placeholder={Translation('component_key_START_TYPING')}
          />
        </>
      ),
      // The situation is quoted at the top of the three line steps that follow, so the way on
      // stays shut while it is empty.
      ready: ({ situation }) => situation !== '',
      previous: { step: 'introduction' },
      next: { step: 'mindfulness' },
    },
    mindfulness: lineStep(0, 'situation', 'humanity'),
    humanity: lineStep(1, 'mindfulness', 'kindness'),
    kindness: lineStep(2, 'humanity', 'closing'),
    closing: {
      content: (
        <>
          <Art of={SelfCompassionateScript} size="large" />
          <Paragraph>{words(5)}</Paragraph>
        </>
      ),
      previous: { step: 'kindness' },
      next: { step: 'summary' },
    },
    summary: {
      // Builds the list in the same order as keep, so the summary looks just as the stored script
      // will when reopened. Script takes the first text as the situation and matches the rest to
      // lines by index: from ['s', 'm', 'h', 'k'], the humanity line at index 1 reads 'h'.
      content: ({ values: { situation, mindfulness, humanity, kindness } }) => (
        <Script texts={[situation, mindfulness, humanity, kindness]} />
      ),
      buttons: [{ text: done, way: ({ values, saved }) => keep(values, saved) }],
    },
    reading: {
      // With no opened entry the list is empty, and Script falls back to empty strings instead of
      // failing.
      content: ({ values }) => <Script texts={values.opened?.texts ?? []} />,
      buttons: [{ text: done, way: closeScript }],
    },
  };

  return <Pages steps={steps} start="introduction" values={empty} draft={draft} color={color} leavesTo={toMenu} />;
};

/**
 * Builds the writing step for one entry of lines. With at 1 it shows the picture, question and
 * options of humanity, between mindfulness and kindness. As a const declared below SCUnit5 it can
 * be called there only because steps is built during rendering, after the module has loaded;
 * moving steps to the top level above this line would throw.
 */
const lineStep = (at: 0 | 1 | 2, previous: Step, next: Step): Steps<Step, Values>[Line] => {
  const { id, picture, title, asks, options } = lines[at];
  return {
    fromTop: true,
    content: (page) => (
      <>
        <Note color={color} lines={2}>
          {page.values.situation}
        </Note>
        <Art of={picture} size="small" />
        <Title>{title}</Title>
        <Paragraph>
          <Bold>{asks}</Bold>
        </Paragraph>
        <Paragraph>{words(11)}</Paragraph>
        <PickOrType
          page={page}
          name={id}
          options={options}
          limit={LIMIT}
          placeholder={Translation('component_key_TYPE_YOUR_OWN')}
        />
      </>
    ),
    // Works because the id of a line is also the name of its value, the one that PickOrType above
    // fills in.
    ready: (values) => values[id] !== '',
    previous: { step: previous },
    next: { step: next },
  };
};

/** A finished script, to be read slowly. */
const Script = ({ texts: [situation = '', ...answers] }: { texts: readonly string[] }) => (
  <>
    <Art of={Avatar} size="small" />
    <View style={[surface.card, styles.script]}>
      <Title>{Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_5')}</Title>
      <Paragraph>
        <Italic>{`"${situation}"`}</Italic>
      </Paragraph>
      {lines.map(({ id, begins, options }, at) => (
        <AppText key={id}>
          <AppText style={[text.bold, styles.begins]}>{begins}</AppText>
          {`\n${inTodaysWords([answers[at] ?? ''], options)[0]}`}
        </AppText>
      ))}
    </View>
  </>
);

/**
 * The border takes the module's colour as it is, while the opening words pass it through inkOn
 * together with white before using it as a text colour.
 */
const styles = StyleSheet.create({
  script: { gap: space.m, padding: space.l, borderTopWidth: 6, borderTopColor: color },
  begins: { color: inkOn(Colors.WHITE, color) },
});
