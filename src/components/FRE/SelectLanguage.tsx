import { useEffect } from 'react';
import { logScreen } from '@/platform/crashLog';
import { LanguageChoice } from './LanguageChoice';

interface Props {
  onDone: (locale: string) => Promise<void>;
}

/** The first screen of a new phone. It shows before the texts and the state are there, and needs neither. */
export const SelectLanguage = ({ onDone }: Props) => {
  useEffect(() => logScreen('src/components/FRE/SelectLanguage'), []);
  return <LanguageChoice screen="SelectLanguage" onDone={onDone} />;
};
