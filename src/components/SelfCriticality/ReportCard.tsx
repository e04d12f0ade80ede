/*
 * Binds the shared module report to this module and its slider picture, passing the outcome's
 * props on as they come.
 */
import { SliderIllustration } from '@/assets/images/SelfHelp/SliderIllustration';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { selfCriticalityModule } from './SelfCriticality';

export const ReportCardSelfCriticality = (outcome: SliderOutcome) => (
  <ModuleReport module={selfCriticalityModule} picture={SliderIllustration} {...outcome} />
);
