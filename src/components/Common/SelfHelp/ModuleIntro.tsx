/*
 * Leads through a module's intro pages to a question about how well the module fits, and keeps the
 * outcome in that module's slice. An answer either passes the intro or opens the quit dialog,
 * which the back key can open as well. From the dialog the person goes on, which passes the intro
 * too, or leaves the module.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { cameByLink, leaveModule } from '@/navigation/back';
import { moveLater } from '@/navigation/router';
import { useBackKey } from '@/navigation/useScene';
import { Translation } from '@/locales';
import type { RootState } from '@/state';
import { Colors, inkOn, radius, space, surface } from '@/theme';
import { CallNote } from '../CallNote';
import { numbered } from '../ChoiceList';
import { AlertModal } from '../Dialog';
import { Pages, PickOne, inOrder, type PageWith } from '../Pages';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Heading } from '../Text';
import type { SelfHelpModule } from './module';

type Rating = { answer?: string };

/** Shows what the module is about and asks how much of it the person knows from themselves. */
export const ModuleIntro = ({ module }: { module: SelfHelpModule }) => {
  const { color, intro, creators } = module;
  const dispatch = useDispatch();
  const isAsking = useSelector((tree: RootState) => tree[module.state].showBackButtonModal);
  useScreenFrame({ source: 'src/components/Common/SelfHelp/ModuleIntro', page: intro.page, visited: true });

  // Memoised because the back key's callback depends on `ask`: it changes only with the module's
  // creators or the dispatch.
  const { ask, pass } = useMemo(
    () => ({
      ask: (shown: boolean) => creators.setShowBackButtonModal(shown)(dispatch),
      pass: () => creators.setShowMainIntro(false)(dispatch),
    }),
    [creators, dispatch],
  );

  useBackKey(
    useCallback(() => {
      if (intro.backKey === 'asks') ask(true);
      // 'asks' gives true once the dialog is requested, 'stays' gives true only if no link led
      // here, and 'leaves' gives false, so the key goes back as usual.
      return intro.backKey === 'asks' || (intro.backKey === 'stays' && !cameByLink());
    }, [intro, ask]),
  );

  // The ids are the pages' places as text, so the start "0" is the first intro page, and a module
  // needs at least one.
  const steps = inOrder<string, Rating>(
    [
      ...intro.pages.map((content, at) => ({
        id: String(at),
        content: (
          <>
            {at === 0 && module.callFirst && <CallNote>{module.callFirst}</CallNote>}
            {content}
          </>
        ),
      })),
      {
        id: 'question',
        content: (page) => <Question page={page} of={module} />,
        ready: ({ answer }) => answer !== undefined,
        // Answers are stored counting from 1, but `quitsAt` counts from 0: with the usual 3,
        // answer "4" opens the dialog, and "1" to "3" pass the intro.
        next: ({ values: { answer } }) => (answer === String(intro.quitsAt + 1) ? ask(true) : pass()),
      },
    ],
    {},
  );

  return (
    <>
      <Pages steps={steps} start="0" color={color} />
      <AlertModal
        isVisible={isAsking}
        title={intro.quit.title}
        message={Translation('component_key_THIS_SECTION_MAY_NOT_BE_OF_RELEVANCE_TO_YOU_DO_YOU_STILL_WANT_TO_PROCEED')}
        buttonsArray={[
          {
            text: intro.quit.goOn,
            // The dialog's flag lives in the store, so it has to be cleared here and would not
            // vanish with the screen.
            onPress: () => {
              ask(false);
              pass();
            },
          },
          {
            text: intro.quit.leave,
            // Leaving does not pass the intro: `showMainIntro` stays as it was.
            onPress: () => {
              ask(false);
              moveLater(leaveModule);
            },
          },
        ]}
      />
    </>
  );
};

/**
 * `PickOne` is bound to the page's `answer`, the value that the step's `ready` and `next` read.
 */
const Question = ({ page, of: { color, intro } }: { page: PageWith<Rating>; of: SelfHelpModule }) => (
  <View style={[surface.card, styles.card]}>
    <View style={[styles.header, { backgroundColor: color }]}>
      <Heading style={{ color: inkOn(color, Colors.GREY_24) }}>{intro.question}</Heading>
    </View>
    <View style={styles.answers}>
      <PickOne page={page} name="answer" label={intro.question} options={numbered(intro.answers)} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 0 },
  header: { borderTopLeftRadius: radius.m, borderTopRightRadius: radius.m, padding: space.m },
  answers: { padding: space.m },
});
