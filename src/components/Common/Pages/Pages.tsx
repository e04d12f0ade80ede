import { Fragment, useEffect, useEffectEvent, useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { follow } from '@/navigation/router';
import type { Draft } from '@/state';
import { surface } from '@/theme';
import { KeyboardRoom } from '../Screen';
import { Shield } from '../Tap';
import { useReaderFollows } from '../useReaderFollows';
import { Footer } from './Footer';
import type { Move, Page, Steps, Values, Way } from './page';
import { StepScroll } from './StepScroll';
import { useLeaving, type Leaving } from './useLeaving';
import { useStep } from './useStep';
import { useStepsOnShow } from './useStepsOnShow';
import { useValues } from './useValues';

interface Props<Id extends string, V extends Values> extends Leaving {
  steps: Steps<Id, V>;
  /** Shown at first, and again whenever the open scene is handed inputs. */
  start: NoInfer<Id>;
  /** Keeps the fields that it names when the screen is left, for a text that would be painful to lose. */
  draft?: Draft<Partial<NoInfer<V>>>;
  /** The values are a list, a kit or a card as it is stored. The draft names only what is typed and not added to it yet. */
  edits?: true;
  color: string;
  /** Stands in place of the two round buttons. */
  footer?: (page: Page<V, Id>, press: { previous?: () => void; next?: () => void }) => ReactNode;
}

/** What the values are at first. A page may go without only if it can do without every one of them. */
type First<V> = Record<never, never> extends V ? { values?: NoInfer<V> } : { values: NoInfer<V> };

/**
 * A screen of steps. The table says what each step shows and where its buttons lead; what was typed stays
 * while the screen is open, whichever way the person walks.
 */
export const Pages = <Id extends string, V extends Values>({
  steps,
  start,
  values: first,
  draft,
  edits,
  color,
  footer,
  leavesTo,
  restarts,
}: Props<Id, V> & First<V>) => {
  const { step, visit, show } = useStep<Id>(start);
  const { values, setValues, store, beginAnew } = useValues<V>({ first: first as V, draft, edits });
  const forget = useLeaving({ leavesTo, restarts }, { step, start, first: first ?? {}, values, draft });
  useStepsOnShow(steps, show, setValues);
  const arrive = useEffectEvent((at: Id) => {
    steps[at].reached?.();
  });
  useEffect(() => arrive(step), [step]);
  const [pressed, count] = useState(0);
  const { top: paddingTop } = useSafeAreaInsets();
  const inSight = `${visit} ${step}`;

  const page = useMemo<Page<V, Id>>(
    () => ({
      step,
      values,
      color,
      set: (changed) => setValues((before) => ({ ...before, ...changed })),
      go: (move: Move<Id>) => ('step' in move ? show(move.step) : follow(move)),
      saved: (unsaved) => {
        forget(unsaved);
        beginAnew();
      },
    }),
    [step, values, color, show, setValues, forget, beginAnew],
  );

  const { content, previous, next, buttons = [], ready, ground, fromTop, scrollsItself, speaksItself } = steps[step];
  const top = useReaderFollows(inSight, speaksItself);
  const shown = typeof content === 'function' ? content(page) : content;
  const press = (way: Way<V, Id>) => () => {
    count(pressed + 1);
    const move = typeof way === 'function' ? store(() => way(page)) : way;
    if (move) page.go(move);
  };
  const presses = { previous: previous && press(previous), next: next && press(next) };

  return (
    <KeyboardRoom style={[surface.page, ground ? { backgroundColor: ground } : null, { paddingTop }]}>
      <View ref={top} />
      <Fragment key={inSight}>
        {scrollsItself ? (
          <View collapsable={false} style={surface.fill}>
            {shown}
          </View>
        ) : (
          <StepScroll fromTop={fromTop}>{shown}</StepScroll>
        )}
      </Fragment>
      {footer ? (
        footer(page, presses)
      ) : (
        <Footer
          {...presses}
          color={color}
          blocked={ready ? !ready(values) : false}
          buttons={buttons.map(({ way, ready: allowed, ...button }) => ({
            ...button,
            onPress: press(way),
            disabled: allowed ? !allowed(values) : false,
          }))}
        />
      )}
      <Shield after={`${step} ${pressed}`} />
    </KeyboardRoom>
  );
};
