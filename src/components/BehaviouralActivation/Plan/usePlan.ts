import { useState } from 'react';
import { useStore } from 'react-redux';
import { useModule } from '@/components/Common/SelfHelp/useModule';
import { knownNow, storeCopy, type RootState } from '@/state';
import { behaviouralActivationModule as module } from '../BehaviouralActivation';
import { activitiesOf, asStored, type Activity } from './activities';

/** The week's plan. It is made in level two and kept there, also when level three changes it. */
export const usePlan = () => {
  const { levels, change } = useModule(module);
  const { getState } = useStore<RootState>();
  const [known, setKnown] = useState(knownNow);
  return {
    stored: activitiesOf(levels.level2.responses),
    /** Gives the plan as it is then: another phone may have added to it. */
    save: (activities: readonly Activity[]): Activity[] => {
      storeCopy(known, () => change.replaceResponses('level2', asStored(activities)));
      setKnown(knownNow());
      return activitiesOf(getState()[module.state].level2.responses);
    },
  };
};
