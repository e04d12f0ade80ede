/*
 * Leads from an introduction through three questions to a card, and after saving on to closing
 * words, tips and the next scene. Someone who already has a card is shown it first, and editing it
 * enters the same three questions. The answers gather in the page values, and the Save button on
 * the card step writes them to level three's responses. Text still being typed is carried
 * separately, beside the lists of finished items.
 */
import { BAL31, BAL32, BAL33, BAL34, BAL35, BAL36, BAL37 } from '@/assets/images/BehaviouralActivation/icons';
import { BAL3HappyIcon, BAL3Screen0 } from '@/assets/images/BehaviouralActivation/stayMotivated';
import { BAL1Screen8 } from '@/assets/images/BehaviouralActivation/whyActivation';
import {
  Art,
  Band,
  Beside,
  Field,
  OwnItems,
  Lesson,
  Pages,
  Panel,
  Paragraph,
  Title,
  type Steps,
} from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { arrangeString } from '@/locales/placeholders';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { createDraft } from '@/state';
import { behaviouralActivationModule as module } from './BehaviouralActivation';
import { PepTalkCard, asStored, cardOf, type Card } from './PepTalkCard';

const words = numberedTexts('components_BehaviouralActivation_BALevel3_BALevel3Data_');
const own = numberedTexts('components_BehaviouralActivation_BALevel3_BAUnit5_BALevel3_');
const { color, toMenu } = module;

type Step = 'intro' | 'goal' | 'reasons' | 'cheers' | 'card' | 'saved' | 'closing' | 'tips';
/**
 * `reasons` and `cheers` hold items already added, while `reason` and `cheer` hold the text still
 * in their fields. `OwnItems` gets each pair by these names, through `name` and `typing`.
 */
type Values = Card & { reason: string; cheer: string };

/**
 * Gives each field a value, so that on a first visit `reasons.length` and `cheers.length` can be
 * read before anything is entered.
 */
const blank: Values = { goal: '', reasons: [], cheers: [], reason: '', cheer: '' };
/**
 * The type is partial because a draft need not hold the whole card. A fresh one has just the two
 * typed texts, the same two that are handed over after a save.
 */
const draft = createDraft((): Partial<Values> => ({ reason: '', cheer: '' }), 'pepTalk');

const tips = [
  { picture: BAL31, says: words(3) },
  { picture: BAL32, says: words(4) },
  { picture: BAL33, says: words(5) },
  { picture: BAL34, says: words(6) },
  { picture: BAL35, says: words(7) },
  { picture: BAL36, says: words(8) },
  { picture: BAL37, says: words(9) },
];

/**
 * The shared top of the three question steps. Just the question and its help text differ; the
 * title is the same on each.
 */
const asking = (question: string, help: string) => (
  <>
    <Title>{words(10)}</Title>
    <Band color={color}>{question}</Band>
    <Paragraph align="left">{help}</Paragraph>
  </>
);
/**
 * Spread into all three inputs, so one change to the limit or the placeholder reaches the goal,
 * the reasons and the cheers alike.
 */
const look = { limit: 200, placeholder: own(1) };

/** Level three opens with a card in the person's own words, for the days on which nothing seems worth doing. */
export const BALevel3 = () => {
  const { levels, change } = useModule(module);
  // Having no card must give null or undefined here: the introduction tests for it, `??` puts
  // `blank` in its place, and spreading it adds nothing to the starting values.
  const saved = cardOf(levels.level3.responses[0]);

  const steps: Steps<Step, Values> = {
    intro: {
      content: <Lesson picture={BAL3Screen0}>{words(1)}</Lesson>,
      previous: toMenu,
      next: { step: saved ? 'saved' : 'goal' },
    },
    goal: {
      fromTop: true,
      content: (page) => (
        <>
          {asking(words(11), words(14))}
          <Field page={page} name="goal" label={words(11)} {...look} />
        </>
      ),
      previous: { step: 'intro' },
      next: { step: 'reasons' },
    },
    reasons: {
      fromTop: true,
      content: (page) => (
        <>
          {asking(words(12), words(15))}
          <OwnItems page={page} name="reasons" typing="reason" label={words(12)} {...look} />
        </>
      ),
      previous: { step: 'goal' },
      // Counts added items, so text that is still in the field and not in the list does not open
      // the way on.
      ready: ({ reasons }) => reasons.length > 0,
      next: { step: 'cheers' },
    },
    cheers: {
      fromTop: true,
      content: (page) => (
        <>
          {asking(words(13), words(16))}
          <OwnItems page={page} name="cheers" typing="cheer" label={words(13)} {...look} />
        </>
      ),
      previous: { step: 'reasons' },
      // Together with the same rule for reasons, this keeps a person going forward from reaching
      // the card with an empty list.
      ready: ({ cheers }) => cheers.length > 0,
      next: { step: 'card' },
    },
    card: {
      // Shows the page values, which may already differ from the stored card until Save is
      // pressed.
      content: ({ values }) => <PepTalkCard card={values} />,
      buttons: [
        {
          text: Translation('component_key_SAVE'),
          // The page's own `saved` is renamed here, because that name already stands for the
          // stored card in the component.
          way: ({ values, saved: kept }) => {
            // Key 0 is the one that `cardOf` is given above, so the two places must change
            // together.
            change.setResponse('level3', { 0: asStored(values) });
            // An item that was typed and not added waits in its field for the next visit.
            kept({ reason: values.reason, cheer: values.cheer });
            return { step: 'closing' };
          },
        },
      ],
    },
    saved: {
      // The introduction leads here just when a card exists; `blank` covers the case that the type
      // still allows.
      content: ({ go }) => (
        <>
          <PepTalkCard card={saved ?? blank} onEdit={() => go({ step: 'goal' })} />
          <Paragraph>{arrangeString(own(2), Translation('component_key_EDIT'))}</Paragraph>
        </>
      ),
    },
    closing: {
      content: (
        <>
          <Art of={BAL1Screen8} size="large" />
          <Paragraph>{words(21)}</Paragraph>
        </>
      ),
      previous: { step: 'card' },
      next: { step: 'tips' },
    },
    tips: {
      content: (
        <>
          <Art of={BAL3HappyIcon} size="small" />
          <Panel>
            <Title>{words(2)}</Title>
            {tips.map(({ picture, says }) => (
              <Beside key={says} of={picture}>
                {says}
              </Beside>
            ))}
          </Panel>
        </>
      ),
      previous: { step: 'closing' },
      next: { push: Scenes.BA_UNIT6 },
    },
  };

  // The stored card is laid over `blank`, so its fields win and those it lacks keep their empty
  // values.
  return <Pages steps={steps} start="intro" values={{ ...blank, ...saved }} draft={draft} edits color={color} />;
};
