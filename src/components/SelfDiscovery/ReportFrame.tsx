/*
 * Draws a bordered card with a seal and heading in its top row and an HTML statement below. It
 * holds no state: everything shown comes from the props, and the caller's children join the
 * heading's row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReportCircle } from '@/assets/images/SelfDiscovery/ReportCircle';
import { HtmlText } from '@/components/Common/HtmlText';
import { Picture } from '@/components/Common/Picture';
import { AppText } from '@/components/Common/Text';
import { radius, space, surface, text } from '@/theme';

interface Props {
  heading: string;
  /**
   * Rendered through HtmlText, so it may carry markup, such as the list that combinedReport
   * builds.
   */
  statement: string;
  /**
   * Colours only the border; the heading keeps its own style.
   */
  color: string;
  /**
   * Passed on to HtmlText unchanged, undefined when left out.
   */
  withoutLinks?: boolean;
  /** Stands beside the heading. */
  children?: ReactNode;
}

/** The words of a report under its seal. */
export const ReportFrame = ({ heading, statement, color, withoutLinks, children }: Props) => (
  <View style={[styles.card, { borderColor: color }]}>
    <View style={styles.head}>
      <Picture of={ReportCircle} screen="Common/SD/Levels/ReportCard" line={56} style={styles.circle} />
      <AppText role="heading" style={[text.subheading, surface.fill]}>
        {heading}
      </AppText>
      {children}
    </View>
    <HtmlText html={statement} withoutLinks={withoutLinks} />
  </View>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1.5, borderRadius: radius.l, padding: space.m, gap: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  circle: { width: 56, height: 56 },
});
