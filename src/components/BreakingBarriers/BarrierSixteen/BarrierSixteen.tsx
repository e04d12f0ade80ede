/*
 * Introduces barrier sixteen, collects the activities through a dialog, and later closes the
 * barrier with a last text. The store holds what was typed, while the intro itself counts how many
 * activities have been confirmed since it opened. That count decides which rows are readable,
 * which activity the dialog asks for and when Next leads on.
 */
import { use, useState } from 'react';
import { BB16First } from '@/assets/images/BreakingBarriers/BarrierSixteen';
import { HtmlText } from '@/components/Common/HtmlText';
import { NumberedRows, inNumbers } from '@/components/Common/NumberedList';
import { Art } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { ShownContext } from '@/navigation/useScreenFrame';
import { BreakingBarrierTypes } from '@/state';
import { BarrierPages } from '../Pages/BarrierPages';
import { TextIntroComponent } from '../Pages/TextIntroComponent';
import { useCountedEnd } from '../useBarrierEnd';
import { ACTIVITIES, useActivities } from './activities';
import { BarrierActivityModal } from './BarrierActivityModal';

const intro = numberedTexts('components_BreakingBarriers_BarrierSixteen_BarrierSixteenIntro_data_');

/** On its second page, Next asks for one activity after the other before it leads on. */
export const BarrierSixteenIntro = () => {
  const { activities } = useActivities();
  // Begins at zero even when the store has activities from an earlier visit. Those stay hidden in
  // the list until they are confirmed again in the dialog.
  const [added, setAdded] = useState(0);
  const [isAsking, setAsking] = useState(false);
  const shown = use(ShownContext);

  // With two activities added, rows one and two show their text and the other three show "…". That
  // also hides the activity being typed, which is in the store before it is confirmed. The picture
  // leaves the second page after the first activity.
  const pages = [
    <>
      <Art of={BB16First} line={86} />
      <HtmlText html={intro(1)} />
    </>,
    <>
      {added === 0 && <Art of={BB16First} line={86} />}
      <HtmlText html={intro(2)} />
      <NumberedRows rows={inNumbers(activities.map((activity, at) => (at < added ? activity : '…')))} />
    </>,
  ];
  // Until all five are added, Next is a function that opens the dialog; after that it is a scene
  // to push. The dialog also waits for the screen to be shown, and as isAsking stays set
  // meanwhile, it comes back with the screen.
  return (
    <>
      <BarrierPages
        pages={pages}
        next={added < ACTIVITIES ? () => setAsking(true) : { push: Scenes.BARRIER_SIXTEEN_ACTIVITY }}
      />
      {isAsking && shown && (
        <BarrierActivityModal
          activityNumber={added + 1}
          onAdd={() => {
            // Activity numbers start at one, so a count of 0 asks for number 1. The fifth
            // confirmation makes the count 5, and Next then leads on.
            setAdded(added + 1);
            setAsking(false);
          }}
          onCancel={() => setAsking(false)}
        />
      )}
    </>
  );
};

export const BarrierSixteenThird = () => (
  <TextIntroComponent
    pages={[{ html: Translation('components_BreakingBarriers_BarrierSixteen_BarrierSixteenThird_data_1') }]}
    next={useCountedEnd(BreakingBarrierTypes.BARRIER_SIXTEEN)}
  />
);
