/*
 * Shows a slider outcome in the shared report for the anxiety module; its fixed props follow the
 * spread and win.
 */
import { MAIcon1 } from '@/assets/images/ManagingAnxiety/icons';
import { ModuleReport, type SliderOutcome } from '@/components/Common/SelfHelp/ModuleReport';
import { managingAnxietyModule } from './ManagingAnxiety';

export const ReportCardManagingAnxiety = (outcome: SliderOutcome) => (
  <ModuleReport {...outcome} module={managingAnxietyModule} picture={MAIcon1} descriptionText={undefined} unrecorded />
);
