/*
 * Shows the shared module report with this module and its picture, handing the slider outcome on
 * as props.
 */
import { CSIcon1 } from '@/assets/images/CalmingSoothing/CSIcon1';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { calmingSoothingModule } from './CalmingSoothing';

export const ReportCardCalmingSoothing = (outcome: SliderOutcome) => (
  <ModuleReport module={calmingSoothingModule} picture={CSIcon1} {...outcome} />
);
