import { useDispatch, useSelector } from 'react-redux';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { HelpNow } from '@/components/Common/HelpNow';
import { Questionnaire, type Answers, type Given, type Question } from '@/components/Common/Questionnaire';
import { Translation } from '@/locales';
import { selfDiscovery, setLevel3HomeCompletedState, type RootState } from '@/state';
import { Themes } from '@/theme';
import { allStored, isComplete, questionnaires, toStored, type QuestionnaireName } from './questionnaires';

const { setResponse } = selfDiscovery.creators;

/**
 * One of the questionnaires on mood, anxiety and danger. Every answer is kept as soon as it is given, except that what
 * was once answered whole gives way only to another whole walk.
 */
export const SingleChoice = ({ name }: { name: QuestionnaireName }) => {
  const dispatch = useDispatch();
  const { questions, section, card } = questionnaires[name];
  const { responses } = useSelector((state: RootState) => state.selfDiscoveryState.level3);

  const keep = (question: Question, given: Given) => {
    if (isComplete(name, responses)) return;
    // The first answer begins the section anew: two walks left halfway must not pass for a whole one.
    const others = question.id === questions[0]?.id ? {} : responses[section];
    const answer = toStored(name, question.id, given);
    setResponse('level3', { [section]: { ...others, [question.id]: answer } })(dispatch);
  };

  const finish = (answers: Answers) => {
    setResponse('level3', { [section]: allStored(name, answers) })(dispatch);
    setLevel3HomeCompletedState(card, true)(dispatch);
    if (name === 'phq') {
      setResponse('level3', { SuicideSectionResponse: {} })(dispatch);
      // In place of the questions: whoever takes fright and goes back finds no answer to take back.
      if (Number(answers.quid9?.value) > 1) return router.replace(Scenes.SD_SUICIDE_ASSESMENT);
    }
    return router.popTo(Scenes.SD_LEVEL3);
  };

  return (
    <Questionnaire
      questions={questions}
      widget="choices"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      above={name === 'suicideRisk' && <HelpNow />}
      aboutTyping={Translation(
        'components_SelfDiscovery_Levels_ThirdLevel_SingleChoiceComponent_SingleChoiceComponent_2',
      )}
      onAnswer={keep}
      onEnd={finish}
      menu={Scenes.SD_LEVEL3}
    />
  );
};

/** How far daily life is disturbed. Only all five answers together replace those of an earlier walk. */
export const WSAS = () => {
  const dispatch = useDispatch();
  const { questions, card } = questionnaires.wsas;
  return (
    <Questionnaire
      questions={questions}
      widget="slider"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      onEnd={(answers) => {
        setResponse('level3', { WsasResponse: allStored('wsas', answers) })(dispatch);
        setLevel3HomeCompletedState(card, true)(dispatch);
        router.popTo(Scenes.SD_LEVEL3);
      }}
      menu={Scenes.SD_LEVEL3}
    />
  );
};
