/*
 * Guides the person through building a ladder of fears and planning its first rung. The texts are
 * kept by place in the page values and as a list in the store, and `ladderOf` makes a full list
 * from either. The steps are linked by hand because the way forks at the intro: to the summary if
 * the level is done, otherwise to building. The ladder is stored only by `finish`, at the closing
 * step; until then `build`, `review` and `plan` work on the page values.
 */
import { BAL31, BAL32, BAL33, BAL34, BAL35 } from '@/assets/images/BehaviouralActivation/icons';
import { MAL3Screen0, MAL3Screen1, MAL3Screen2 } from '@/assets/images/ManagingAnxiety/fears';
import { OwnDocument } from '@/components/Common/DocumentView';
import {
  Art,
  Beside,
  Bold,
  Field,
  Italic,
  Pages,
  Panel,
  Paragraph,
  Title,
  type Answers,
  type Page,
  type Steps,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { SheetLink } from '@/components/Common/Sheet';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { replaceVariableWithWords } from '@/locales/placeholders';
import { createDraft } from '@/state';
import { showAlert } from '@/state/alerts';
import { LIMIT, Ladder, LadderFields, PLAN, bands, hasEnoughRungs } from './Ladder';
import { managingAnxietyModule as module } from './ManagingAnxiety';

const words = numberedTexts('components_ManagingAnxiety_MXLevel3_MXLevel3Data_');
const own = numberedTexts('components_ManagingAnxiety_MXLevel3_MXUnit6_MXLevel3_');
const { color, toMenu } = module;

/**
 * The way through is intro, build, review, guide, plan, closing. `summary` stands beside it and
 * leads back into `build`.
 */
type Step = 'intro' | 'build' | 'review' | 'guide' | 'plan' | 'closing' | 'summary';

const draft = createDraft((): Answers => ({}), 'fearLadder');

/** The texts by their places, of which none is missing. */
const ladderOf = (texts: Readonly<Record<number, string | undefined>>) =>
  Array.from({ length: PLAN + 1 }, (_, at) => texts[at] ?? '');

const tips = ([21, 22, 23, 24] as const).map((tip) => <Panel key={tip}>{words(tip)}</Panel>);

/**
 * Each pair is a heading and the text that follows it, by their numbers in `own`.
 */
const secrets = (
  [
    [6, 7],
    [8, 9],
    [10, 11],
    [12, 13],
    [14, 15],
    [16, 17],
  ] as const
).map(([heading, secret]) => (
  <Panel key={heading}>
    <Paragraph align="left">
      <Bold>{own(heading)}</Bold> {own(secret)}
    </Paragraph>
  </Panel>
));

/**
 * The texts also serve as React keys in the closing step, so no two of them may be the same.
 */
const forTheWay = [
  { picture: BAL31, says: words(14) },
  { picture: BAL32, says: words(15) },
  { picture: BAL33, says: words(16) },
  { picture: BAL34, says: words(17) },
  { picture: BAL35, says: words(18) },
];

/**
 * Shown both in the intro and beside the guide.
 */
const onlyWhatIsSafe = (
  <Panel>
    <Paragraph align="left">{words(25)}</Paragraph>
  </Panel>
);

/**
 * The names come from `bands`, so the message follows when a band is renamed or moved.
 */
const tooFewRungs = {
  title: own(3),
  message: replaceVariableWithWords(
    own(4),
    '<Some message>',
    bands.map(({ name }) => name),
  ),
};

/** Level three: a ladder of fears, and a plan for its first rung. */
export const MXLevel3 = () => {
  // `levels` gives the stored ladder, `change` and `end` write, and `isDone` decides where the
  // intro leads.
  const { levels, change, isDone, end } = useModule(module);
  const answer = levels.level3.responses[0]?.answer;
  // Anything but a list counts as nothing stored and gives eleven empty texts, so the code below
  // need not ask whether a ladder exists.
  const stored = ladderOf(Array.isArray(answer) ? answer : []);

  // Stores the ladder, ends the level, reports the values as saved, and only then hands back the
  // way to the menu. `ladderOf` fills the gaps first: texts at 0 and 3 alone become a list of
  // eleven with empty texts in the other places, so the plan is stored at its own place whatever
  // was left out.
  const finish = ({ values, saved }: Page<Answers, Step>) => {
    change.setResponse('level3', { 0: { answer: ladderOf(values), prev: null, next: null } });
    end('level3');
    saved();
    return toMenu;
  };

  // Made anew on each render, since the intro depends on `isDone` and the summary on what is
  // stored.
  const steps: Steps<Step, Answers> = {
    intro: {
      content: (
        <>
          <Art of={MAL3Screen0} />
          <Paragraph>{words(1)}</Paragraph>
          {onlyWhatIsSafe}
        </>
      ),
      previous: toMenu,
      next: isDone('level3') ? { step: 'summary' } : { step: 'build' },
    },
    build: {
      fromTop: true,
      content: (page) => (
        <>
          <Paragraph align="left">
            <Bold>{words(2)}</Bold> {words(3)} <Italic>{words(4)}</Italic>
          </Paragraph>
          <SheetLink text={words(5)} title={words(5)}>
            {tips}
          </SheetLink>
          <LadderFields page={page} />
        </>
      ),
      previous: { step: 'intro' },
      // Checked on pressing rather than through `ready`, so that the person is told what is
      // lacking. With two mild rungs and one moderate the alert comes; a second moderate one opens
      // the review.
      next: ({ values }) => (hasEnoughRungs(ladderOf(values)) ? { step: 'review' } : showAlert(tooFewRungs)),
    },
    review: {
      fromTop: true,
      // Drawn from the page values, so it shows the ladder as just written, before anything is
      // stored.
      content: ({ values }) => (
        <>
          <Paragraph align="left">
            <Bold>{words(6)}</Bold> {words(7)}
          </Paragraph>
          <SheetLink text={words(8)} title={words(8)}>
            {secrets}
          </SheetLink>
          <Ladder numbered ladder={ladderOf(values)} />
        </>
      ),
      previous: { step: 'build' },
      next: { step: 'guide' },
    },
    guide: {
      content: (
        <>
          <Title align="left">{words(9)}</Title>
          <Paragraph align="left">{words(10)}</Paragraph>
          <SheetLink tall text={words(11)} title={words(11)}>
            <OwnDocument name="ManagingAnxietyFacingtheFear" title={words(11)} />
          </SheetLink>
          {onlyWhatIsSafe}
        </>
      ),
      previous: { step: 'review' },
      next: { step: 'plan' },
    },
    plan: {
      content: (page) => (
        <>
          <Art of={MAL3Screen1} />
          <Paragraph>{words(12)}</Paragraph>
          <Field
            page={page}
            name={String(PLAN)}
            label={words(12)}
            placeholder={Translation('component_key_START_TYPING')}
            limit={LIMIT}
          />
        </>
      ),
      previous: { step: 'guide' },
      // The plan is compared with the empty text, not tested for being there. That works because
      // the values start with a text at each place, an empty one where nothing was stored.
      ready: (values) => values[PLAN] !== '',
      next: { step: 'closing' },
    },
    closing: {
      content: (
        <>
          <Art of={MAL3Screen2} />
          <Paragraph>{words(13)}</Paragraph>
          {forTheWay.map(({ picture, says }) => (
            <Beside key={says} of={picture}>
              {says}
            </Beside>
          ))}
        </>
      ),
      buttons: [{ text: Translation('component_key_Done'), way: finish }],
    },
    summary: {
      fromTop: true,
      // What is not saved must not pass for it: that waits in the fields.
      content: (
        <>
          <Paragraph>{words(19)}</Paragraph>
          <Ladder ladder={stored} />
        </>
      ),
      previous: { step: 'intro' },
      next: { step: 'build' },
      buttons: [{ text: Translation('component_key_ADD'), way: { step: 'build' }, quiet: true }],
    },
  };

  // `entries` pairs each text with its place, so the values get the keys 0 to 10, the same names
  // that the fields use.
  return (
    <Pages
      steps={steps}
      start="intro"
      values={Object.fromEntries(stored.entries())}
      draft={draft}
      edits
      color={color}
    />
  );
};
