/*
 * Hands the slider outcome to the shared module report, together with this module and its picture.
 */
import { BAIcon1 } from '@/assets/images/BehaviouralActivation/icons';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { behaviouralActivationModule } from './BehaviouralActivation';

/**
 * The outcome is spread first, so the props written after it win over fields of the same name.
 */
export const ReportCardBehaviouralActivation = (outcome: SliderOutcome) => (
  <ModuleReport
    {...outcome}
    module={behaviouralActivationModule}
    picture={BAIcon1}
    descriptionText={undefined}
    unrecorded
  />
);
