/*
 * Asks whether and how often to be reminded, and turns the answers into push notifications.
 * ReminderQuestions writes both answers into the page values, isAnswered tells when they are
 * complete, and remind schedules the notifications and gives back one string to keep.
 * earlierChoice goes the other way, from the kept string to the two answers, so the two functions
 * must agree on what an empty string means.
 */
import { SelfCompassionateScript } from '@/assets/images/SelfCriticality/SelfCompassionateScript';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { showAlert } from '@/state/alerts';
import type { Choice } from '@/components/Common/ChoiceList';
import { Art, Bold, Paragraph, PickOne, type PageWith } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { schedulePushNotification } from '@/platform/push';
import { JournalValues } from '@/state';

const words = numberedTexts('components_SelfCriticality_SCLevel3_SCLevel3Data_');
const { YES, NO, YES_ONCE, YES_TWICE } = JournalValues;

/** The two answers, as the tree keeps them. */
export type ReminderChoice = { again?: string; times?: string };

const again: readonly Choice[] = [
  { key: YES, text: Translation('component_key_YES') },
  { key: NO, text: Translation('component_key_NO') },
];

const times: readonly Choice[] = [
  { key: YES_ONCE, text: Translation('components_SelfCriticality_SCLevel3_Reminder_1') },
  { key: YES_TWICE, text: Translation('components_SelfCriticality_SCLevel3_Reminder_2') },
  { key: NO, text: Translation('component_key_NO') },
];

/** How many days ahead each choice reminds. */
const remindsAfter: Readonly<Record<string, readonly number[]>> = { [YES_ONCE]: [3], [YES_TWICE]: [2, 5] };
/**
 * Milliseconds in a day: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;

/**
 * An empty string stands for no reminder; anything else is taken as the key of the second answer.
 */
export const earlierChoice = (reminder: string): ReminderChoice =>
  reminder ? { again: YES, times: reminder } : { again: NO };

/**
 * NO settles both questions, while YES alone is incomplete: { again: YES } gives false until times
 * is chosen as well.
 */
export const isAnswered = ({ again: wants, times: often }: ReminderChoice): boolean =>
  wants === NO || (!!wants && !!often);

/** Sets the reminders and gives what the tree may keep: a phone that refuses them leaves nothing to count on. */
export const remind = async (choice: ReminderChoice): Promise<string> => {
  // A times value left over from before the person switched to NO is ignored.
  const reminder = choice.again === YES ? (choice.times ?? '') : '';
  const message = Translation('components_SelfCriticality_SCLevel3_SCUnit6_SCLevel3_6');
  // YES_TWICE runs this twice, for 2 and 5 days from now. A key without an entry, such as NO,
  // schedules nothing and is returned as it is.
  for (const days of remindsAfter[reminder] ?? []) {
    const isSet = await schedulePushNotification(message, new Date(Date.now() + days * DAY), Scenes.SC_LEVEL3);
    // Requests go out one after another, and the first refusal ends the loop with an alert and an
    // empty result.
    if (isSet) continue;
    showAlert({ title: Translation('components_SelfCriticality_SCLevel3_Reminder_3') });
    return '';
  }
  return reminder;
};

export const ReminderQuestions = ({ page }: { page: PageWith<ReminderChoice> }) => (
  <>
    <Art of={SelfCompassionateScript} size="small" />
    <Paragraph>
      <Bold>{words(21)}</Bold>
      {words(22)}
    </Paragraph>
    <PickOne page={page} name="again" options={again} />
    {page.values.again === YES && (
      <>
        <Paragraph>{words(23)}</Paragraph>
        <PickOne page={page} name="times" options={times} />
      </>
    )}
  </>
);
