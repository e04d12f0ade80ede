/*
 * Shows a resource in a sheet over the page: a quiz as MythFact, anything else as the document its
 * file names.
 */
import { OwnDocument } from '@/components/Common/DocumentView';
import { Sheet } from '@/components/Common/Sheet';
import { Translation } from '@/locales';
import { MythFact } from './MythFact';
import type { ShownResource } from './useOpenResource';

export const ResourceModal = ({ resource, onClose }: { resource: ShownResource; onClose: () => void }) => {
  const isQuiz = resource.type === 'Myth or Fact';
  // A quiz has no title field, so all quizzes share one; the statement itself is shown inside.
  const title = isQuiz ? Translation('components_Home_ResourceCard_ResourceCard_1') : resource.title;
  return (
    <Sheet tall title={title} onClose={onClose}>
      {isQuiz ? <MythFact {...resource} /> : <OwnDocument name={resource.file} title={title} />}
    </Sheet>
  );
};
