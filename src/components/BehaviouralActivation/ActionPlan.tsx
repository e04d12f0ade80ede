/*
 * Sets up two screens on the same PlanWizard, one for the end of level two and one for the end of
 * level three. Each hands the wizard its own draft, way back, wording and closing page, and two
 * callbacks: `onEnd` records the level through the module, `onDone` takes care of the parting
 * message.
 */
import { tellAndLeave } from '@/components/Common/Levels';
import { Bold, Italic, Paragraph } from '@/components/Common/Pages';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { follow } from '@/navigation/router';
import { createDraft } from '@/state';
import { behaviouralActivationModule as module } from './BehaviouralActivation';
import { nothingUnsaved } from './Plan/NewActivity';
import { PlanWizard } from './Plan/PlanWizard';
import { words } from './Plan/texts';

/**
 * Made once at load, outside the components, so that a screen that mounts again finds the same
 * draft. The two names keep the first plan's unsaved entries apart from the later one's.
 */
const firstDraft = createDraft(nothingUnsaved, 'firstActivities');
const laterDraft = createDraft(nothingUnsaved, 'laterActivities');

/** The first plan, which ends level two. */
export const UpliftingActionPlan = () => {
  const { end, sayEnded } = useModule(module);
  return (
    <PlanWizard
      guided
      draft={firstDraft}
      back={{ popTo: Scenes.BA_LEVEL2 }}
      reviewHeading={Translation('components_BehaviouralActivation_BALevel2_BAUnit4_BAUpliftingActionPlan_9')}
      makePlan={Translation('components_BehaviouralActivation_BALevel2_BAUnit4_BAUpliftingActionPlan_2')}
      closing={
        <>
          <Paragraph>{words(27)}</Paragraph>
          <Paragraph>{words(28)}</Paragraph>
        </>
      }
      onEnd={() => end('level2', { counts: true })}
      onDone={() => sayEnded('level2')}
    />
  );
};

/**
 * Cards count from zero, so index 2 is the third one; the assertion needs the module to keep at
 * least three levels.
 */
const lastLevelDone = {
  title: Translation('component_key_LEVEL_COMPLETED'),
  message: `${module.cards[2]!.text} ${Translation('components_BehaviouralActivation_BALevel3_BAUnit7_BAUnit7_2')}`,
};

/** The same plan after a week with it: now anything may go in or out. This ends level three. */
export const BAUnit7 = () => {
  // `sayEnded` is not taken here: this screen shows a message of its own, and leaves for the
  // module's menu.
  const { end } = useModule(module);
  return (
    <PlanWizard
      draft={laterDraft}
      back={{ popTo: Scenes.BA_LEVEL3 }}
      reviewHeading={Translation('component_key_ACTIVITY_LISTING')}
      makePlan={Translation('component_key_CREATE_PLAN')}
      closing={
        <>
          <Paragraph>{words(68)}</Paragraph>
          <Paragraph>
            <Bold>
              <Italic>{words(69)}</Italic>
            </Bold>
          </Paragraph>
          <Paragraph>{words(70)}</Paragraph>
        </>
      }
      onEnd={() => end('level3')}
      onDone={() => tellAndLeave(lastLevelDone, () => follow(module.toMenu))}
    />
  );
};
