/*
 * Asks for a number of minutes, shows the bubbles for that time and then leads to the MA_UNIT7
 * scene. timedSteps builds the table of steps; this component supplies the first page, the reading
 * of the minutes, the game and the two ways out.
 */
import { StyleSheet, View } from 'react-native';
import { MAL2Intro2 } from '@/assets/images/ManagingAnger/MAL2Intro2';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Field, Lesson, Pages } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { space, surface } from '@/theme';
import { Bubbles } from './Bubbles';
import { managingAngerModule } from './ManagingAnger';
import { timedSteps } from './TimedExercise';
import { minutesIn } from './timing';

const words = numberedTexts('components_ManagingAnger_MALevel2_MAUnit6_BubblePop_');

/** Something light for the hands and the eyes, while the anger sinks. */
export const BubblePop = () => {
  // Called when the time has run its course. The way out by skipping does not call it.
  const { count } = useModule(managingAngerModule);

  const steps = timedSteps<{ minutes: string }>({
    // The same text stands beside the field and serves as its label.
    setUp: (page) => (
      <>
        <Lesson picture={MAL2Intro2} title={words(5)}>
          {Translation('components_ManagingAnger_MALevel2_MALevel2Data_9')}
        </Lesson>
        <View style={styles.row}>
          <View style={styles.field}>
            <Field page={page} name="minutes" numeric label={words(3)} />
          </View>
          <AppText>{words(3)}</AppText>
        </View>
      </>
    ),
    // The field holds text, which becomes a number only here. That is why the first value '01' and
    // the later '1' are both strings.
    minutes: ({ minutes }) => minutesIn(minutes),
    refusal: words(4),
    afresh: { minutes: '1' },
    // The game takes no notice of the second it could be handed.
    running: () => <Bubbles />,
    skip: { push: Scenes.MA_UNIT7 },
    // Skipping pushes the next scene and leaves this one underneath; finishing replaces it.
    done: () => {
      count();
      // No way back may uncover a game that is over.
      return { replace: Scenes.MA_UNIT7 };
    },
  });

  return <Pages steps={steps} start="setUp" values={{ minutes: '01' }} color={managingAngerModule.color} />;
};

const styles = StyleSheet.create({
  row: { ...surface.row, justifyContent: 'center', gap: space.m },
  field: { width: 80 },
});
