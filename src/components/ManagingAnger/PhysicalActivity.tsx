/*
 * Shows a suggestion to get moving, then asks for a resolve in writing before it opens the way to
 * deep breathing. The text lives in the values of Pages alone, as neither a draft nor a journal is
 * involved.
 */
import { MAL2PhysicalActivity } from '@/assets/images/ManagingAnger/MAL2PhysicalActivity';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Field, Lesson, Pages, type Steps } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { managingAngerModule } from './ManagingAnger';

const words = numberedTexts('components_ManagingAnger_MALevel2_MALevel2Data_');
const { color, toMenu } = managingAngerModule;

const steps: Steps<'moving' | 'resolve', { activity: string }> = {
  moving: {
    content: <Lesson picture={MAL2PhysicalActivity}>{words(11)}</Lesson>,
    previous: toMenu,
    next: { step: 'resolve' },
  },
  resolve: {
    // The name ties the field to values.activity, the same value that the button checks.
    content: (page) => (
      <>
        <Lesson picture={MAL2PhysicalActivity}>{words(12)}</Lesson>
        <Field page={page} name="activity" tells={15} rows={2} />
      </>
    ),
    buttons: [
      {
        text: Translation('component_key_Done'),
        // Only an empty text holds the button back; no least length is asked. The breathing scene
        // is pushed, so a way back from it can return to this page.
        ready: ({ activity }) => activity !== '',
        way: { push: Scenes.MA_DEEPBREATHING },
      },
    ],
  },
};

/** Putting the resolve into words is the exercise; the words are not kept. */
export const MAUnit7 = () => <Pages steps={steps} start="moving" values={{ activity: '' }} color={color} />;
