/*
 * Shows one report as a single page, whether it has just been earned or was kept from earlier.
 * ReportCard works out who is reading, whether help should be offered and what comes next; Report
 * lays out the heading, statement, disclaimer button and description. A report that completes its
 * level triggers the end of that level when the page is reached, and the closing message when the
 * user goes on.
 */
import { useDispatch, useSelector } from 'react-redux';
import { showAlert } from '@/state/alerts';
import { HelpNow } from '@/components/Common/HelpNow';
import { Pages } from '@/components/Common/Pages';
import { IconButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { type RootState } from '@/state';
import { Colors, Themes, inkOn, text } from '@/theme';
import { end, sayEnded } from './level';
import { levelCardsData } from './levelCards';
import { mayBeInDanger } from './ThirdLevel/questionnaires';
import type { ReportCardContent } from './reportPages';
import { ReportFrame } from './ReportFrame';

/** One page of a report of Self Discovery, fresh or out of My Space. */
export const ReportCard = (report: ReportCardContent) => {
  const dispatch = useDispatch();
  // next is either absent, a move to follow, or the complete marker that the level 1 questions put
  // in.
  const { level, next } = report;
  // What a therapist reads is somebody else's report, which neither speaks to them nor leads them anywhere.
  const isOwn = useSelector((state: RootState) => !state.currentApplicationState.isExpert);
  // A report kept from earlier may know nothing of the thoughts that the person has told of since.
  const urgent = useSelector((state: RootState) => mayBeInDanger(state.selfDiscoveryState.level3)) || report.urgent;

  // The check for undefined must come first, as the in operator throws on it.
  const isEnd = next !== undefined && 'complete' in next;

  return (
    <Pages
      start="report"
      color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      steps={{
        report: {
          // Only a completing report ends its level here; a reopened one without the marker
          // changes nothing.
          reached: () => isEnd && end(dispatch, level),
          content: (
            <>
              {isOwn && urgent && <HelpNow />}
              <Report {...report} isOwn={isOwn} />
            </>
          ),
          next: isEnd ? () => sayEnded(level) : next,
          fromTop: true,
        },
      }}
    />
  );
};

/**
 * Takes isOwn from the parent and leaves the links out of the frame when the report belongs to
 * somebody else. The disclaimer title defaults to an empty string because the button's label and
 * the alert both use it.
 */
const Report = ({
  statement,
  descriptionText,
  level,
  isDisclaimer,
  disclaimerTitle = '',
  disclaimerBody,
  isOwn,
}: ReportCardContent & { isOwn: boolean }) => {
  // The level's place among the cards, counted from 1: the first card has index 0 and gives 1. A
  // level without a card would give 0.
  const number = levelCardsData.findIndex((card) => card.level === level) + 1;
  // Four parts joined by spaces: a word, the level's number, a linking word and the total. The
  // total follows the list of cards, so adding a level changes the heading by itself.
  const header = [
    Translation('components_AppNavigator_AppNavigator_6'),
    number,
    Translation('components_SelfDiscovery_Levels_ThirdLevel_SingleChoiceComponent_SingleChoiceComponent_1'),
    levelCardsData.length,
  ].join(' ');
  return (
    <>
      <ReportFrame
        heading={header}
        statement={statement}
        withoutLinks={!isOwn}
        color={Themes.SELF_DISCOVERY.MAIN_COLOR}
      >
        {isDisclaimer && (
          <IconButton
            icon="info"
            label={disclaimerTitle}
            color={inkOn(Colors.WHITE, Themes.SELF_DISCOVERY.BAR_COLOR)}
            onPress={() => showAlert({ title: disclaimerTitle, message: disclaimerBody })}
          />
        )}
      </ReportFrame>
      {descriptionText !== '' && <AppText style={text.small}>{descriptionText}</AppText>}
    </>
  );
};
