/*
 * Shows the page where thoughts are written down and listed, kept in the journal under 'level2',
 * which the level three page also reads. Typing goes into the page's values and through jarDraft;
 * the add button joins starter and thought into one text and gives it to the journal. The list
 * below works on that same journal, with removal put behind a question for some entries. Leaving
 * by the other button needs at least one entry.
 */
import { Keyboard } from 'react-native';
import { NTLevel2Icon } from '@/assets/images/NegativeThoughts/NTLevel2Icon';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { EntryList, useJournal, type Entry, type Listing } from '@/components/Common/Journal';
import { Beside, Field, Pages, Select, type Steps } from '@/components/Common/Pages';
import { AppText, Callable } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { showAlert } from '@/state/alerts';
import { text } from '@/theme';
import { jarDraft, starters, thoughtOf, unwritten } from './jar';
import { negativeThoughtsModule } from './NegativeThoughts';
import { isUntwisted } from './untwisting';

const words = numberedTexts('components_NegativeThoughts_NTLevel2_NTUnit5_ThoughtJar_');
const prompt = Translation('components_NegativeThoughts_NTLevel2_NTLevel2Data_4');

type Values = typeof unwritten & Listing;

/** The person's own thoughts go in here; level three takes them out again. */
export const ThoughtJar = () => {
  const journal = useJournal(negativeThoughtsModule, 'level2');

  /** A thought is soon written again, but not what level three made of it. */
  const remove = (entry: Entry) => {
    // An entry without a trap goes at once. For an untwisted one the alert comes first, and the
    // journal is touched only from the YES button, so NO leaves everything as it was.
    if (!isUntwisted(entry)) return journal.remove(entry);
    showAlert({
      title: words(12),
      buttons: [
        { text: Translation('component_key_YES'), onPress: () => journal.remove(entry) },
        { text: Translation('component_key_NO') },
      ],
    });
  };

  const steps: Steps<'jar', Values> = {
    jar: {
      scrollsItself: true,
      // The spread comes first and the guarded remove after it, so that the list calls the version
      // above and not the journal's own.
      content: (page) => (
        <EntryList page={page} journal={{ ...journal, remove }} order="latest" noteOf={thoughtOf} removable>
          <AppText style={text.small}>
            <Callable>{words(11)}</Callable>
          </AppText>
          <Beside of={NTLevel2Icon}>{prompt}</Beside>
          <Select page={page} name="starter" label={words(1)} options={starters} />
          <Field
            page={page}
            name="thought"
            limit={100}
            tells="count"
            rows={3}
            placeholder={Translation('component_key_START_TYPING')}
          />
        </EntryList>
      ),
      buttons: [
        {
          text: Translation('component_key_Done'),
          quiet: true,
          ready: () => journal.size > 0,
          way: { jump: Scenes.NT_REPORT_CARD, inputs: { statement: 'ThoughtJar' } },
        },
        {
          text: words(13),
          ready: ({ thought }) => thought !== '',
          way: ({ values: { starter, thought }, set }) => {
            journal.add([`${starter} ${thought}`]);
            set({ thought: '' });
            // The keyboard would hide the thought that has just gone in.
            Keyboard.dismiss();
          },
        },
      ],
    },
  };

  return <Pages steps={steps} start="jar" values={unwritten} draft={jarDraft} color={negativeThoughtsModule.color} />;
};
