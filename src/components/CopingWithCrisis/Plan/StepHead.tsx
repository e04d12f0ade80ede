import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/components/Common/Gradient';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { AppText, Callable, Heading } from '@/components/Common/Text';
import { Colors, Themes, radius, space, surface, text } from '@/theme';

interface Props {
  progress: string;
  image: Drawing;
  question: string;
}

/** How far the plan has come and what it asks now; low, so that the first answers are in sight beneath it. */
export const StepHead = ({ progress, image, question }: Props) => (
  <Gradient down colors={[Themes.COPING_WITH_CRISIS.MAIN_COLOR, '#168AAD']} opacities={[0.3, 0.4]} style={styles.card}>
    <Picture of={image} screen="CreateCrisisPlan" style={styles.image} />
    <View style={surface.fill}>
      <AppText style={[text.small, styles.progress]}>{progress}</AppText>
      <Heading>
        <Callable>{question}</Callable>
      </Heading>
    </View>
  </Gradient>
);

const styles = StyleSheet.create({
  card: { ...surface.row, gap: space.m, padding: space.m, borderRadius: radius.l },
  image: { width: 64, height: 64 },
  progress: { color: Colors.GREY_24 },
});
