/*
 * Lets a self-discovery report be opened from two places: ReportBox in a message it came with, and
 * ReportOffer beside a draft it may go along with. ReportOffer keeps no tick of its own:
 * isAttached comes from the caller, and a tap asks attach for the opposite.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { LinkButton, Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Colors, radius, space, surface, text } from '@/theme';
import { showSelfDiscoveryReport } from '../Client/report';
import { ACCENT } from '../look';
import { reportText, sharingText } from '../texts';

/** A report that came with a message. */
export const ReportBox = ({ report }: { report: string }) => (
  <View style={styles.box}>
    <AppText style={text.small}>{reportText(4)}</AppText>
    <LinkButton aside text={reportText(5)} onPress={() => showSelfDiscoveryReport(report)} />
  </View>
);

/**
 * The first three names match what useOutgoing returns, so NoteBox can spread its whole result in
 * here. For a therapist report is undefined there, and nothing is drawn.
 */
interface OfferProps {
  report: string | undefined;
  isAttached: boolean;
  attach: (wanted: boolean) => void;
  label?: string;
}

/** For whoever has a report: the box that lets it go along, and a look at it first. */
export const ReportOffer = ({ report, isAttached, attach, label = sharingText(5) }: OfferProps) =>
  report ? (
    <View>
      <Tap
        role="checkbox"
        aria-label={label}
        aria-checked={isAttached}
        onPress={() => attach(!isAttached)}
        style={styles.tick}
      >
        <Icon name={isAttached ? 'square-check' : 'square'} size={28} color={isAttached ? ACCENT : Colors.GREY_24} />
        <AppText style={surface.fill}>{label}</AppText>
      </Tap>
      <LinkButton aside text={sharingText(4)} onPress={() => showSelfDiscoveryReport(report)} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: { backgroundColor: Colors.WHITE, borderRadius: radius.s, paddingHorizontal: space.s, paddingTop: space.s },
  tick: { ...surface.row, gap: space.s },
});
