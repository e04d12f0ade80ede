/*
 * Puts the numbers to call between two texts on a single page and leads on from there to the
 * suicideRisk questions. ThirdLevel hands over `reason` when it sends somebody back for missing
 * answers, and it then stands as the last paragraph.
 */
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { HelpNow } from '@/components/Common/HelpNow';
import { Pages, Paragraph } from '@/components/Common/Pages';
import { LocaleLookup } from '@/locales';
import { Themes } from '@/theme';

/** For somebody who told of dark thoughts: where to call, and why four more questions follow. */
export const SuicideRiskAssesment = ({ reason }: { reason?: string }) => {
  const content = (
    <>
      <Paragraph align="left">
        {LocaleLookup('components_SelfDiscovery_Levels_ThirdLevel_SuicideRiskAssesment_data_1')}
      </Paragraph>
      <HelpNow others />
      <Paragraph align="left">
        {LocaleLookup('components_SelfDiscovery_Levels_ThirdLevel_SuicideRiskAssesment_data_2')}
      </Paragraph>
      {reason && <Paragraph align="left">{reason}</Paragraph>}
    </>
  );
  // The move to the questions hangs on this page, so the numbers are seen before the first of
  // them.
  const next = { push: Scenes.SD_SINGLE_CHOICE_COMPONENT, inputs: { name: 'suicideRisk' } } as const;
  return (
    <Pages start="help" color={Themes.SELF_DISCOVERY.MAIN_COLOR} steps={{ help: { content, next, fromTop: true } }} />
  );
};
