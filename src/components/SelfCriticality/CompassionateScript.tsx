import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Avatar } from '@/assets/images/SelfCriticality/Avatar';
import { NotesLines } from '@/assets/images/SelfCriticality/NotesLines';
import { RecentSituationThreeELements } from '@/assets/images/SelfCriticality/RecentSituationThreeELements';
import { SCACT1 } from '@/assets/images/SelfCriticality/SCACT1';
import { SCACT2 } from '@/assets/images/SelfCriticality/SCACT2';
import { SCACT3 } from '@/assets/images/SelfCriticality/SCACT3';
import { SelfCompassionateScript } from '@/assets/images/SelfCriticality/SelfCompassionateScript';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { EntryList, Note, newEntry, type Listing } from '@/components/Common/Journal';
import { Art, Bold, Field, Italic, Pages, Paragraph, PickOrType, Title, type Steps } from '@/components/Common/Pages';
import { useModule, useModuleGuard } from '@/components/Common/SelfHelp/useModule';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft, selfCriticality } from '@/state';
import { telemetryContext } from '@/telemetry';
import { inkOn, space, surface, text, Colors } from '@/theme';
import { selfCriticalityModule } from './SelfCriticality';

const words = numberedTexts('components_SelfCriticality_SCLevel2_SCLevel2Data_');
const suggested = numberedTexts('components_SelfCriticality_SelfCriticalityData_');
const LIMIT = 200;

/** The three lines of a script, one for each element of self-compassion, and the word that each begins with. */
const lines = [
  {
    id: 'mindfulness',
    picture: SCACT1,
    title: Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_2'),
    asks: words(12),
    options: [suggested(8), suggested(9), suggested(10)],
    begins: Translation('component_key_YES'),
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

type Line = (typeof lines)[number]['id'];
type Step = 'introduction' | 'saved' | 'situation' | Line | 'closing' | 'summary' | 'reading';
type ScriptTexts = Record<'situation' | Line, string>;
type Values = ScriptTexts & Listing;

const empty: ScriptTexts = { situation: '', mindfulness: '', humanity: '', kindness: '' };

/** The bar's home button asks nothing, and a half-written script must survive a slip of the thumb. */
const draft = createDraft(() => empty);

/** The last exercise of level two: a recent situation, answered by a line for each element. */
export const SCUnit5 = () => {
  useModuleGuard(selfCriticalityModule, { onLeave: draft.clear });
  const { levels, complete } = useModule(selfCriticalityModule);
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);
  const scripts = levels.level2.responses;
  const done = Translation('component_key_Done');

  const keep = ({ situation, mindfulness, humanity, kindness }: Values) => {
    telemetry.trackModule('SELF_CRITICALITY');
    const script = newEntry(scripts, [situation, mindfulness, humanity, kindness]);
    selfCriticality.creators.setResponse('level2', script)(dispatch);
    draft.clear();
    complete('level2');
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
      fromTop: true,
      content: (page) => (
        <>
          <Paragraph>{words(6)}</Paragraph>
          <EntryList
            page={page}
            journal={scripts}
            paper={NotesLines}
            empty={SelfCompassionateScript}
            order="latest"
            opens="reading"
          />
        </>
      ),
      buttons: [
        { text: done, way: { popTo: Scenes.SELFCRITICALITY }, quiet: true },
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
      content: ({ values: { situation, mindfulness, humanity, kindness } }) => (
        <Script texts={[situation, mindfulness, humanity, kindness]} />
      ),
      buttons: [{ text: done, way: ({ values }) => keep(values) }],
    },
    reading: {
      content: ({ values }) => <Script texts={values.opened} />,
      buttons: [{ text: done, way: { popTo: Scenes.SELFCRITICALITY } }],
    },
  };

  return (
    <Pages
      steps={steps}
      start="introduction"
      values={{ ...empty, opened: [] }}
      draft={draft}
      color={selfCriticalityModule.color}
    />
  );
};

const lineStep = (at: 0 | 1 | 2, previous: Step, next: Step): Steps<Step, Values>[Line] => {
  const { id, picture, title, asks, options } = lines[at];
  return {
    fromTop: true,
    content: (page) => (
      <>
        <Note paper={NotesLines} lines={2}>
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
    ready: (values) => values[id] !== '',
    previous: { step: previous },
    next: { step: next },
  };
};

/** A finished script, to be read slowly. */
const Script = ({ texts: [situation, ...answers] }: { texts: readonly string[] }) => (
  <>
    <Art of={Avatar} size="small" />
    <View style={[surface.card, styles.script]}>
      <Title>{Translation('components_SelfCriticality_SCLevel2_SCUnit5_SCUnit5_5')}</Title>
      <Paragraph>
        <Italic>{`"${situation}"`}</Italic>
      </Paragraph>
      {lines.map(({ id, begins }, at) => (
        <AppText key={id}>
          <AppText style={[text.bold, styles.begins]}>{begins}</AppText>
          {` ${answers[at]}`}
        </AppText>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  script: { gap: space.m, padding: space.l, borderTopWidth: 6, borderTopColor: selfCriticalityModule.color },
  begins: { color: inkOn(Colors.WHITE, selfCriticalityModule.color) },
});
