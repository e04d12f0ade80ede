/*
 * Lets the user choose the first and last day, the hour and the length of worry time. The form
 * starts from what level two already holds, gathers changes in a plan, and writes them back field
 * by field when the button is pressed. A dialog then offers the way to the journal or closes again
 * over the form. Days and times are text in the plan and become dates only for showing them and
 * for limiting the pickers.
 */
import { useState } from 'react';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { moveLater, router } from '@/navigation/router';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { AlertModalBig } from '@/components/Common/Dialog';
import { dateText, dayOf, readDay } from '@/components/Common/Journal/entries';
import { MomentBox } from '@/components/Common/MomentBox';
import { Bold, Pages, Paragraph, type Page, type PageWith, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { languageShown, Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { createDraft } from '@/state';
import { words } from './levelTwo';
import { managingWorryModule } from './ManagingWorry';
import { dayText, earliestEnd, endOf, isComplete, readTime, timeText, timeValues, type WorryTime } from './worryTime';

const own = numberedTexts('components_ManagingWorry_MWLevel2_MWUnit4_WorryByTheClock_WorryByTheClock_');
const { color, toMenu } = managingWorryModule;
/**
 * Only the text is translated. The key stays the same in every language, and it is the key that
 * ends up in the plan.
 */
const durations = timeValues.map((key) => ({ key, text: key.replace('min', Translation('component_key_MIN')) }));

/**
 * The extra flag marks a start day picked in this form. It affects the earliest end day and is not
 * written back by keep.
 */
type Plan = WorryTime & { isStartNew?: boolean };

/**
 * Starts empty, because the stored choices reach Pages through its values.
 */
const draft = createDraft((): Partial<Plan> => ({}));

/**
 * Without a day this gives undefined, so the box has no text of its own to show.
 */
const inWords = (day?: Date) => day && dayOf(dateText(day), languageShown());
const onTheClock = (time?: Date) => time?.toLocaleTimeString(languageShown(), { hour: 'numeric', minute: '2-digit' });

/**
 * Draws the form from the plan and sends each pick back through set as text. The limits are
 * functions, so they are worked out when called and follow the current start day. The list of
 * lengths works with arrays, hence the single duration is wrapped going in and unpacked coming
 * out.
 */
const Choices = ({ page: { values, set } }: { page: PageWith<Plan> }) => (
  <>
    <Paragraph align="left">
      <Bold>{words(13)}</Bold> {words(14)}
    </Paragraph>
    <MomentBox
      mode="date"
      label={own(5)}
      placeholder={own(1)}
      shown={inWords(readDay(values.startDate))}
      earliest={() => new Date()}
      color={color}
      onPick={(day) => set({ startDate: dayText(day), isStartNew: true })}
    />
    <MomentBox
      mode="date"
      label={own(7)}
      placeholder={own(1)}
      shown={inWords(endOf(values))}
      earliest={() => earliestEnd(values.startDate, values.isStartNew ?? false)}
      color={color}
      onPick={(day) => set({ endDate: dayText(day) })}
    />
    <MomentBox
      mode="time"
      label={own(8)}
      placeholder={own(10)}
      shown={onTheClock(readTime(values.time))}
      color={color}
      onPick={(time) => set({ time: timeText(time) })}
    />
    <Paragraph align="left">{words(16)}</Paragraph>
    <ChoiceList
      look="pill"
      required
      label={words(16)}
      color={color}
      options={durations}
      chosen={[values.duration]}
      onChange={([duration]) => set({ duration })}
    />
    <Paragraph align="left">{words(17)}</Paragraph>
  </>
);

/** The days, the hour and the length of worry time. Nothing is scheduled from them. */
export const WorryByTheClock = () => {
  const { levels, change, count } = useModule(managingWorryModule);
  const { startDate, endDate, time, duration } = levels.level2;
  const [isSet, setSet] = useState(false);

  // Writes the four choices to the module before the dialog opens. An empty time is replaced by
  // the text that the time box also has as its placeholder.
  const keep = ({ values: plan, saved }: Page<Plan, 'plan'>) => {
    change.setStartDateValue(plan.startDate);
    change.setEndDateValue(plan.endDate);
    change.setTimeValue(plan.time || own(10));
    change.setDurationValue(plan.duration);
    saved();
    setSet(true);
  };
  // Closes the dialog before the move is handed to moveLater. The count is made only on this way,
  // not when the user closes the dialog and stays.
  const toJournal = () => {
    setSet(false);
    count();
    moveLater(() => router.replace(Scenes.MW_WORRY_JOURNAL));
  };

  const steps: Steps<'plan', Plan> = {
    plan: {
      fromTop: true,
      content: (page) => <Choices page={page} />,
      buttons: [{ text: Translation('component_key_SET_TIME'), ready: isComplete, way: keep }],
    },
  };

  // The dialog stands beside the pages, not inside the step, and depends on isSet alone; the form
  // stays mounted below it.
  return (
    <>
      <Pages
        steps={steps}
        start="plan"
        values={{ startDate, endDate, time, duration }}
        draft={draft}
        edits
        color={color}
        leavesTo={toMenu}
      />
      <AlertModalBig
        isVisible={isSet}
        title={own(2)}
        message={own(12)}
        buttonsArray={[
          { text: own(3), onPress: toJournal },
          { text: own(4), onPress: () => setSet(false) },
        ]}
      />
    </>
  );
};
