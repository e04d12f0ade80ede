import { useSelector } from 'react-redux';
import { HelpNow } from '@/components/Common/HelpNow';
import { Translation } from '@/locales';
import type { RootState } from '@/state';
import { mayBeInDanger } from './ThirdLevel/questionnaires';
import { ReportFrame } from './ReportFrame';

/** What the third level found, for another feature's page. Where to call stands above it as on its own card. */
export const FirstReport = ({ color }: { color: string }) => {
  const { firstPageReport, level3, savedPostersMySpace } = useSelector((state: RootState) => state.selfDiscoveryState);
  const wasUrgent = savedPostersMySpace.level3.some(
    ({ reportContent }) => reportContent.urgent && reportContent.statement === firstPageReport,
  );
  return (
    <>
      {(wasUrgent || mayBeInDanger(level3)) && <HelpNow />}
      <ReportFrame
        heading={Translation('components_AppNavigator_AppNavigator_83')}
        statement={firstPageReport}
        color={color}
      />
    </>
  );
};
