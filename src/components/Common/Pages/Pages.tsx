import { useMemo, useState, type ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { follow } from '@/components/AppNavigator/router';
import { space, surface } from '@/theme';
import { FAB } from '../FAB';
import { PageContext, type Move, type Page, type Steps, type Values, type Way } from './page';

interface Props<Id extends string, V extends Values> {
  steps: Steps<Id, V>;
  start: Id;
  values?: V;
  color: string;
  iconColor?: string;
  /** Stands in place of the two round buttons. */
  footer?: (page: Page<V, Id>, press: { previous?: () => void; next?: () => void }) => ReactNode;
}

/**
 * A screen of steps. The table says what each step shows and where its buttons lead; what was typed stays
 * while the screen is open, whichever way the person walks.
 */
export const Pages = <Id extends string, V extends Values>({ steps, start, values: first, color, iconColor, footer }: Props<Id, V>) => {
  const [step, show] = useState<Id>(start);
  const [values, setValues] = useState((first ?? {}) as V);
  const insets = useSafeAreaInsets();

  const page = useMemo<Page<V, Id>>(
    () => ({
      step,
      values,
      color,
      set: (changed) => setValues((before) => ({ ...before, ...changed })),
      go: (move: Move<Id>) => ('step' in move ? show(move.step) : follow(move)),
    }),
    [step, values, color],
  );

  const { content, previous, next, ready, ground, fromTop } = steps[step];
  const press = (way?: Way<V, Id>) =>
    way &&
    (() => {
      const move = typeof way === 'function' ? way(page) : way;
      if (move) page.go(move);
    });
  const presses = { previous: press(previous), next: press(next) };
  const blocked = ready ? !ready(values) : false;

  return (
    <PageContext value={page as unknown as Page}>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={[surface.page, ground ? { backgroundColor: ground } : null]}
      >
        <ScrollView
          key={step}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, fromTop && styles.fromTop]}
        >
          {typeof content === 'function' ? content(page) : content}
        </ScrollView>
        {footer ? (
          footer(page, presses)
        ) : (
          <View style={[styles.footer, { paddingBottom: insets.bottom + space.m }]}>
            {presses.previous ? (
              <FAB reverseIcon color={color} iconColor={iconColor} onPress={presses.previous} />
            ) : (
              <View />
            )}
            {presses.next && <FAB color={color} iconColor={iconColor} disabled={blocked} onPress={presses.next} />}
          </View>
        )}
      </KeyboardAvoidingView>
    </PageContext>
  );
};

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    paddingVertical: space.l,
    gap: space.m,
  },
  fromTop: { justifyContent: 'flex-start' },
  footer: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: space.l, paddingTop: space.s },
});
