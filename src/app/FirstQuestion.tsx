/*
 * Shows the language choice while the main screen loads behind it, then puts that screen in its
 * place.
 */
import { useEffect, useRef, useState, type ComponentType } from 'react';
import { SelectLanguage } from '@/components/FRE/SelectLanguage';
import { failing } from './CatchAll';
import { loadMain } from './loadMain';
import { Window } from './Window';

/** A new person is asked for the language at once; the app loads while they choose. */
export const FirstQuestion = () => {
  const main = useRef<Promise<ComponentType>>(null);
  const [Main, setMain] = useState<ComponentType>();

  useEffect(() => {
    main.current = loadMain();
    // React calls a function given to a state setter, so the component is wrapped in one.
    main.current.catch((error: unknown) => setMain(() => failing(error)));
  }, []);

  const done = async (locale: string) => {
    const loaded = await main.current!;
    const { chooseLanguage } = await import('@/components/FRE/chooseLanguage');
    // The choice is carried through before the main screen first renders.
    await chooseLanguage(locale);
    setMain(() => loaded);
  };

  if (Main) return <Main />;
  return (
    <Window>
      <SelectLanguage onDone={done} />
    </Window>
  );
};
