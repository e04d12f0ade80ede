/*
 * Takes one worry in writing, puts it in the journal for level two and then lists what that
 * journal holds, latest first. The typed note lives in the page values until the button of the
 * first step hands it over, and both steps work on the same journal object. Reaching the list ends
 * the level, and the button there goes to the menu or reports the end, depending on whether the
 * level was done before.
 */
import { MWL2Intro2 } from '@/assets/images/ManagingWorry/MWL2Intro2';
import { Day, EntryList, useJournal, type Listing } from '@/components/Common/Journal';
import { Art, Bold, Field, Pages, Paragraph, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { noteDraft, words } from './levelTwo';
import { managingWorryModule } from './ManagingWorry';

const { color, toMenu } = managingWorryModule;
const placeholder = Translation('components_ManagingWorry_MWLevel2_MWUnit5_WorryJournal_1');
const done = Translation('component_key_Done');
const empty = { note: '' };

/** One new worry, and then all that were written. */
export const WorryJournal = () => {
  const { isDone, wasDone, end, sayEnded } = useModule(managingWorryModule);
  const journal = useJournal(managingWorryModule, 'level2');

  const steps: Steps<'write' | 'notes', typeof empty & Listing> = {
    write: {
      fromTop: true,
      content: (page) => (
        <>
          <Art of={MWL2Intro2} size="small" />
          <Day />
          <Paragraph align="left">{words(18)}</Paragraph>
          <Field page={page} name="note" limit={200} tells="count" placeholder={placeholder} rows={5} />
        </>
      ),
      buttons: [
        {
          text: done,
          // An empty note passes once the journal holds an entry, so old worries can be read
          // without writing a new one.
          ready: ({ note }) => note !== '' || journal.size > 0,
          way: ({ values, set, saved }) => {
            if (values.note) journal.add([values.note]);
            // Emptied after the note is in the journal, so a second press on coming back doesn't
            // add the same worry again.
            set(empty);
            saved();
            return { step: 'notes' };
          },
        },
      ],
    },
    notes: {
      // Once the level is done, isDone answers first and end isn't called again.
      reached: () => isDone('level2') || end('level2'),
      scrollsItself: true,
      content: (page) => (
        <EntryList page={page} journal={journal} order="latest">
          <Paragraph align="left">
            {words(20)} <Bold>{words(21)}</Bold>
          </Paragraph>
          <Paragraph align="left">{words(22)}</Paragraph>
        </EntryList>
      ),
      buttons: [{ text: done, way: wasDone('level2') ? toMenu : () => sayEnded('level2') }],
    },
  };

  return <Pages steps={steps} start="write" values={empty} draft={noteDraft} color={color} leavesTo={toMenu} />;
};
