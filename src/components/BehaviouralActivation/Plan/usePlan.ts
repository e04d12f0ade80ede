import { useModule } from '@/components/Common/SelfHelp/useModule';
import { behaviouralActivationModule as module } from '../BehaviouralActivation';
import { activitiesOf, asStored, type Activity } from './activities';

/** The week's plan. It is made in level two and kept there, also when level three changes it. */
export const usePlan = () => {
  const { levels, change } = useModule(module);
  return {
    stored: activitiesOf(levels.level2.responses),
    save: (activities: readonly Activity[]) => change.replaceResponses('level2', asStored(activities)),
  };
};
