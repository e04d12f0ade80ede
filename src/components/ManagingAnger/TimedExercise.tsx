import { use, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MAL2Rested } from '@/assets/images/ManagingAnger/MAL2Rested';
import { ShownContext } from '@/navigation/useScreenFrame';
import { Lesson, type Steps, type Values, type Way } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { useSteady } from '@/components/Common/useSteady';
import { Translation } from '@/locales';
import { useScreenAwake } from '@/platform/keepAwake';
import { showAlert } from '@/state/alerts';
import { Colors, radius, space, text } from '@/theme';
import { timeLeft } from './timing';

export type Phase = 'setUp' | 'running' | 'finished';

interface Exercise<V extends Values, Id extends string> {
  /** What it is about, and where the minutes are chosen. */
  setUp: Steps<Id, V>[Id]['content'];
  /** Nothing, as long as the choice is no good. */
  minutes: (values: V) => number | undefined;
  /** What Start says then, and what it puts in the place of that choice. */
  refusal: string;
  afresh?: Partial<V>;
  /** What is on the screen, so many whole seconds after the start. */
  running: (second: number) => ReactNode;
  speaksItself?: true;
  skip: Way<V, Id>;
  done: Way<V, Id>;
}

/** The three steps of an exercise that runs for some minutes. */
export const timedSteps = <V extends Values, Id extends string = never>({
  setUp,
  minutes,
  refusal,
  afresh = {},
  running,
  speaksItself,
  skip,
  done,
}: Exercise<V, Id | Phase>): Record<Phase, Steps<Id | Phase, V>[Phase]> => ({
  setUp: {
    content: setUp,
    buttons: [
      { text: Translation('component_key_SKIP'), way: skip, quiet: true },
      {
        text: Translation('component_key_START'),
        way: ({ values, set }) => {
          if (minutes(values)) return { step: 'running' };
          set(afresh);
          return showAlert({ title: refusal });
        },
      },
    ],
  },
  running: {
    scrollsItself: true,
    speaksItself,
    content: ({ values, go }) => (
      <Countdown minutes={minutes(values) ?? 1} onEnd={() => go({ step: 'finished' })}>
        {running}
      </Countdown>
    ),
  },
  finished: {
    content: <Lesson picture={MAL2Rested}>{Translation('components_ManagingAnger_MALevel2_MALevel2Data_10')}</Lesson>,
    buttons: [
      {
        text: Translation('component_key_PLAY_AGAIN'),
        quiet: true,
        way: ({ set }) => {
          set(afresh);
          return { step: 'setUp' };
        },
      },
      { text: Translation('component_key_Done'), way: done },
    ],
  },
});

/** Whole seconds since the start, read off the clock: timers come late on a busy phone, and not at all on a locked one. */
const useSeconds = (): number => {
  const [second, setSecond] = useState(0);
  useEffect(() => {
    let last = Date.now();
    let passed = 0;
    const look = () => {
      const now = Date.now();
      // A clock that is put back must not make the exercise longer.
      passed += Math.max(now - last, 0);
      last = now;
      setSecond(Math.floor(passed / 1000));
      timer = setTimeout(look, 1000 - (passed % 1000));
    };
    let timer = setTimeout(look, 1000);
    return () => clearTimeout(timer);
  }, []);
  return second;
};

interface CountdownProps {
  minutes: number;
  onEnd: () => void;
  children: (second: number) => ReactNode;
}

const Countdown = ({ minutes, onEnd, children }: CountdownProps) => {
  useScreenAwake(use(ShownContext));
  const second = useSeconds();
  // 0:00 stands for a second like any other time.
  const isOver = second > minutes * 60;
  const end = useSteady(onEnd);
  useEffect(() => {
    if (isOver) end();
  }, [isOver, end]);
  const shown = Math.min(second, minutes * 60);
  return (
    <View style={styles.stage}>
      <AppText role="timer" style={[text.subheading, styles.clock]}>
        {timeLeft(minutes, shown)}
      </AppText>
      {children(shown)}
    </View>
  );
};

const styles = StyleSheet.create({
  // The splash of a bubble at the edge would make the page wider.
  stage: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: space.m,
    overflow: 'hidden',
  },
  clock: {
    minWidth: 96,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    paddingVertical: space.s,
    borderRadius: radius.l,
    backgroundColor: Colors.WHITE_SMOKE,
  },
});
