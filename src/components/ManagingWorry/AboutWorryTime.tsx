/*
 * Explains worry time on two screens, first how it works and then its goal, and ends with a jump
 * to the scene where the time is set. The screens take no input, so the steps are built once,
 * outside the component. What depends on the user's progress is read in the component and handed
 * to Pages beside them.
 */
import { StyleSheet } from 'react-native';
import { MWBullet1, MWBullet2, MWBullet3 } from '@/assets/images/ManagingWorry/MWBullets';
import { MWL2Intro1 } from '@/assets/images/ManagingWorry/MWL2Intro1';
import { MWL2Intro2 } from '@/assets/images/ManagingWorry/MWL2Intro2';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Gradient } from '@/components/Common/Gradient';
import { Art, Beside, Bold, Pages, Paragraph, Title, type Steps } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { radius, space } from '@/theme';
import { words } from './levelTwo';
import { managingWorryModule } from './ManagingWorry';

const { color, toMenu } = managingWorryModule;

const styles = StyleSheet.create({ goal: { borderRadius: radius.m, padding: space.m, gap: space.xs } });

/**
 * The two names in the type are the only ones a next or previous may point to. The texts are
 * looked up once, when the module loads, and not at each render.
 */
const steps: Steps<'how' | 'goal'> = {
  how: {
    content: (
      <>
        <Art of={MWL2Intro1} />
        <Paragraph>
          {words(1)} <Bold>{words(5)}</Bold>
        </Paragraph>
        <Beside of={MWBullet1}>{words(6)}</Beside>
        <Beside of={MWBullet2}>{words(7)}</Beside>
        <Beside of={MWBullet3}>{words(8)}</Beside>
      </>
    ),
    previous: toMenu,
    next: { step: 'goal' },
  },
  goal: {
    content: (
      <>
        <Art of={MWL2Intro2} size="small" />
        <Paragraph>
          {words(9)} <Bold>{words(10)}</Bold>
        </Paragraph>
        <Gradient colors={['#FCB300', '#E6EA36']} stops={[0, 0.9]} style={styles.goal}>
          <Title>{Translation('component_key_GOAL')}</Title>
          <Paragraph>{words(11)}</Paragraph>
        </Gradient>
        <Paragraph>{words(12)}</Paragraph>
      </>
    ),
    buttons: [{ text: Translation('component_key_LETS_START'), way: { jump: Scenes.MW_WORRY_BY_THE_CLOCK } }],
  },
};

/** Level two begins with what worry time is, and what it is not for. */
export const MWLevel2 = () => {
  // As long as level two is not done, restarts is true; once it is done, the flag turns false.
  const { isDone } = useModule(managingWorryModule);
  return <Pages steps={steps} start="how" color={color} leavesTo={toMenu} restarts={!isDone('level2')} />;
};
