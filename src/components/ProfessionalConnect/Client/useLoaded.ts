import { use, useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { APICaller } from '@/backend';
import { failure, type BackendCall, type Failure } from '@/backend/defineCall';
import { ShownContext } from '@/navigation/useScreenFrame';
import { outbox } from './outbox';

interface Answer<Value> {
  /** Which asking it answers. */
  round: number;
  value?: Value;
  failed?: Failure['reason'];
}

export interface Loaded<Value> extends Omit<Answer<Value>, 'round'> {
  isLoading: boolean;
  /** What was loaded before stays in sight meanwhile. */
  reload: () => void;
  /** For when somebody else has just loaded it. */
  show: (value: Value) => void;
}

/**
 * Something that the backend knows, asked for whenever its screen comes into sight or a message has arrived;
 * of two answers only the later one counts. With null for its input there is nothing to ask yet.
 */
export function useLoaded<Input, Value>(
  call: BackendCall<Input, Value>,
  input: NoInfer<Input> | null,
  inSight: 'always' | 'once' = 'always',
): Loaded<Value> {
  const shown = use(ShownContext);
  const [round, setRound] = useState(1);
  const [answer, setAnswer] = useState<Answer<Value>>({ round: 0 });
  const reload = () => setRound((before) => before + 1);

  const [wasShown, setWasShown] = useState(shown);
  if (shown !== wasShown) {
    setWasShown(shown);
    if (shown && inSight === 'always') reload();
  }

  useEffect(() => {
    if (!shown || inSight === 'once') return undefined;
    const watching = AppState.addEventListener('change', (state) => state === 'active' && reload());
    const stopWatching = outbox.get().arrivals.watch(reload);
    return () => {
      watching.remove();
      stopWatching();
    };
  }, [shown, inSight]);

  const ask = useEffectEvent((given: Input) => APICaller(call, given).catch(() => failure('failed')));
  useEffect(() => {
    if (input === null) return undefined;
    let isOvertaken = false;
    void ask(input).then((outcome) => {
      if (isOvertaken) return;
      setAnswer(({ value }) =>
        outcome.ok ? { round, value: outcome.value } : { round, value, failed: outcome.reason },
      );
    });
    return () => {
      isOvertaken = true;
    };
  }, [input, round]);

  const isLoading = input !== null && answer.round !== round;
  return {
    value: answer.value,
    failed: isLoading ? undefined : answer.failed,
    isLoading,
    reload,
    show: (value) => setAnswer({ round, value }),
  };
}

/** The value only while nothing speaks against it. */
export const fresh = <Value>({ value, isLoading, failed }: Loaded<Value>): Value | undefined =>
  isLoading || failed ? undefined : value;
