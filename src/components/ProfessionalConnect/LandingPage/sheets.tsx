/*
 * Holds the two sheets that the session window can open, one on the limits of the service and one
 * with common questions. Their words come from numbered texts, so the numbers here decide what is
 * shown and in which order. Neither keeps state; closing is left to the caller through onClose.
 */
import { StyleSheet, View } from 'react-native';
import { PcLimitationsSvg } from '@/assets/images/ProfessionalConnect/PcLimitationsSvg';
import { HtmlText } from '@/components/Common/HtmlText';
import { Art } from '@/components/Common/Pages';
import { Sheet } from '@/components/Common/Sheet';
import { AppText, Heading } from '@/components/Common/Text';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { ProfessionalConnectTelemetryPageTime as Timers } from '@/telemetry/names';
import { Colors, space, text } from '@/theme';
import { NotForEmergencies, ScopeLink } from '../Conversation/notices';
import { firstNoteText, sessionData, windowText } from '../texts';

/**
 * Numbers of texts for windowText. The labels 10 and 12 are the same for both kinds and so stand
 * in the sheet itself: the first block reads 9, 10, 11, 12, 13 and the second 14, 10, 15, 12, 16.
 */
const kinds = [
  { heading: 9, sent: 11, got: 13 },
  { heading: 14, sent: 15, got: 16 },
] as const;

/**
 * The heading number doubles as the key of each block, so no two kinds may share one.
 */
export const LimitsSheet = ({ onClose }: { onClose: () => void }) => (
  <Sheet title={windowText(4)} onClose={onClose}>
    <Art of={PcLimitationsSvg} size="small" line={163} />
    <HtmlText html={windowText(5)} />
    <NotForEmergencies />
    {kinds.map(({ heading, sent, got }) => (
      <View key={heading}>
        <Heading>{windowText(heading)}</Heading>
        <AppText style={text.bold}>{windowText(10)}</AppText>
        <AppText>{windowText(sent)}</AppText>
        <AppText style={text.bold}>{windowText(12)}</AppText>
        <AppText>{windowText(got)}</AppText>
      </View>
    ))}
    <ScopeLink />
  </Sheet>
);

/**
 * Looked up once, when the module loads, and not each time the sheet opens. The order of the
 * numbers is the order of the questions.
 */
const frequentlyAskedQuestions = ([36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 47, 48, 49] as const).map(sessionData);

/**
 * Uses the text itself as the key, which needs every question to differ from the others.
 */
export const QuestionsSheet = ({ onClose }: { onClose: () => void }) => {
  // Has a page name of its own, apart from that of the window beneath. The window mounts this
  // sheet only while it is open, so the frame lasts just as long.
  useScreenFrame({
    source: 'src/components/ProfessionalConnect/LandingPage/sheets',
    page: Timers.PROFESSIONALCONNECT_NOTE_SHARING_SEND_NOTE_FAQ_MODAL_TIME,
  });
  return (
    <Sheet title={firstNoteText(3)} onClose={onClose}>
      {frequentlyAskedQuestions.map((html) => (
        <View key={html} style={styles.question}>
          <HtmlText html={html} />
        </View>
      ))}
    </Sheet>
  );
};

const styles = StyleSheet.create({
  question: { borderBottomWidth: 1, borderBottomColor: Colors.FRENCH_PASS, paddingBottom: space.m },
});
