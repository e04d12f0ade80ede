import { Translation } from '@/locales';
import { Panel, Paragraph } from './Pages';
import { TextButton } from './Tap';

/** Stands for a list that could not be fetched, while nothing is stored that could be shown in its place. */
export const NotHereYet = ({ text, onTryAgain }: { text: string; onTryAgain: () => void }) => (
  <Panel>
    <Paragraph>{text}</Paragraph>
    <TextButton text={Translation('components_Home_ResourceModal_retry')} onPress={onTryAgain} />
  </Panel>
);
