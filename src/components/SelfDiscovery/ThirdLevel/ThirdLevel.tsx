/*
 * Shows the home of level three as a chain of cards, each opening once the one before it is
 * completed. The state of the cards and the answers both come from the store; an effect brings the
 * flags up to date, and a press leads to an explanation, a questionnaire or the result. The flags
 * decide what can be pressed, but the result is checked against the answers themselves.
 */
import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow } from '@/navigation/router';
import type { SceneMove } from '@/navigation/sceneInputs';
import { showAlert } from '@/state/alerts';
import { HelpNow } from '@/components/Common/HelpNow';
import { ScrollPage } from '@/components/Common/Screen';
import { AppText } from '@/components/Common/Text';
import { LocaleLookup, Translation } from '@/locales';
import { arrangeString } from '@/locales/placeholders';
import {
  HomeTypes,
  setLevel3HomeLockedState,
  setLevel3HomeRestartStatus,
  type Level3Card,
  type RootState,
} from '@/state';
import { telemetryContext } from '@/telemetry';
import { space } from '@/theme';
import { CardView, cardTexts } from './CardView';
import { chainOf } from './homeType';
import { firstUnfinished, mayBeInDanger, questionnaires, type QuestionnaireName } from './questionnaires';
import { AnswersDisagree } from './report';
import { SeverityReport } from './severityReport';

const scenes: Record<QuestionnaireName, SceneMove> = {
  phq: { push: Scenes.SD_SINGLE_CHOICE_COMPONENT, inputs: { name: 'phq' } },
  gad: { push: Scenes.SD_SINGLE_CHOICE_COMPONENT, inputs: { name: 'gad' } },
  wsas: { push: Scenes.SD_WSAS },
  suicideRisk: { push: Scenes.SD_SUICIDE_ASSESMENT },
};

/**
 * The low card opens phq alone, though suicideRisk completes the same card. `result` has no entry,
 * so it must be ruled out before a lookup.
 */
const behindCard = { lowCard: 'phq', anxiousCard: 'gad', functioningCard: 'wsas' } as const;

const tell = (message: string) =>
  showAlert({ title: Translation('components_SelfDiscovery_Levels_ThirdLevel_Home_Home_2'), message });

/** The questionnaires that fit the person's stories, one after the other, and then the result. */
export const ThirdLevel = () => {
  const dispatch = useDispatch();
  const telemetry = use(telemetryContext);
  const { homeState, responses } = useSelector((state: RootState) => state.selfDiscoveryState.level3);
  // Without a chosen type the full chain is shown: chainOf has no entry for TYPE3 and falls back
  // to all four cards.
  const homeType = homeState.homeTypeChosen ?? HomeTypes.TYPE3;
  const chain = chainOf(homeType);

  useEffect(() => telemetry.trackModule('SELF_DISCOVERY'), [telemetry]);

  // Each dispatch may change homeState and run this again; the checks on `locked` and `toRestart`
  // end that, as a card already in its state is passed over. Nothing is locked here, only opened.
  useEffect(() => {
    chain.forEach((card, at) => {
      // Undefined for the first card, which therefore opens without a condition. In the full chain
      // the result waits for functioningCard.
      const before = chain[at - 1];
      const { locked, completed, toRestart } = homeState[card];
      if (locked && (!before || homeState[before].completed)) setLevel3HomeLockedState(card, false)(dispatch);
      if (completed && !toRestart) setLevel3HomeRestartStatus(card, true)(dispatch);
    });
  }, [dispatch, chain, homeState]);

  /** A result from half the answers could call a danger small, so what is missing is asked first. */
  const showResult = () => {
    // With a 2 on quid9 and only three answers on danger, this gives suicideRisk, even if every
    // card is marked completed.
    const missing = firstUnfinished(responses, chain);
    if (missing) return askFor(missing);
    try {
      return SeverityReport(responses, homeType, telemetry, dispatch);
    } catch (error) {
      // SeverityReport works out both pages before its first dispatch, so nothing has been stored
      // when this error arrives. Other errors are passed on.
      if (!(error instanceof AnswersDisagree)) throw error;
      return tell(error.message);
    }
  };

  const askFor = (missing: QuestionnaireName) => {
    const reason = arrangeString(
      Translation('components_SelfDiscovery_Levels_ThirdLevel_Home_Home_5'),
      `'${cardTexts[questionnaires[missing].card].title}'`,
    );
    // Here the reason travels with the page instead of standing in an alert, so no alert of ours
    // lies over the numbers to call.
    if (missing === 'suicideRisk') return follow({ push: Scenes.SD_SUICIDE_ASSESMENT, inputs: { reason } });
    follow(scenes[missing]);
    return tell(reason);
  };

  const explain = (card: Level3Card, before: Level3Card | undefined) =>
    tell(
      card === 'result' || !before
        ? Translation('components_SelfDiscovery_Levels_ThirdLevel_Home_Home_4')
        : arrangeString(
            Translation('components_SelfDiscovery_Levels_ThirdLevel_Home_Home_3'),
            `'${cardTexts[before].title}'`,
          ),
    );

  // The lock is checked first, so a closed result card explains itself and never reaches
  // showResult.
  const press = (card: Level3Card, before: Level3Card | undefined) => {
    if (homeState[card].locked) explain(card, before);
    else if (card === 'result') showResult();
    else follow(scenes[behindCard[card]]);
  };

  return (
    <ScrollPage contentContainerStyle={styles.page}>
      {mayBeInDanger({ responses, homeState }) && <HelpNow others />}
      <AppText>{LocaleLookup('components_SelfDiscovery_Levels_ThirdLevel_Home_data_15')}</AppText>
      {chain.map((card, at) => (
        <CardView
          key={card}
          card={card}
          locked={homeState[card].locked}
          again={homeState[card].toRestart}
          onPress={() => press(card, chain[at - 1])}
        />
      ))}
    </ScrollPage>
  );
};

const styles = StyleSheet.create({ page: { padding: space.l, gap: space.m } });
