/*
 * Shows a slider outcome in the shared report for the worry module; the outcome's fields, spread
 * last, win.
 */
import { MWL1Summary } from '@/assets/images/ManagingWorry/MWL1Summary';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { managingWorryModule } from './ManagingWorry';

export const ReportCardManagingWorry = (outcome: SliderOutcome) => (
  <ModuleReport module={managingWorryModule} picture={MWL1Summary} {...outcome} />
);
