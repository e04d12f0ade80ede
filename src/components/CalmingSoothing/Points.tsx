import { StyleSheet, View } from 'react-native';
import { Panel, Title } from '@/components/Common/Pages';
import { AppText } from '@/components/Common/Text';
import { Colors, space, surface, text } from '@/theme';

/** A few points under their heading, each behind its numeral. */
export const Points = ({ heading, points }: { heading: string; points: readonly string[] }) => (
  <Panel color={Colors.WHITE_SMOKE}>
    <Title>{heading}</Title>
    <View role="list" style={styles.list}>
      {points.map((point, at) => (
        <View key={point} role="listitem" style={styles.row}>
          <View style={styles.numeral}>
            <AppText style={text.button}>{at + 1}</AppText>
          </View>
          <AppText style={surface.fill}>{point}</AppText>
        </View>
      ))}
    </View>
  </Panel>
);

const styles = StyleSheet.create({
  list: { gap: space.s },
  row: { ...surface.row, gap: space.m },
  numeral: { ...surface.centred, width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.TURQUOISE },
});
