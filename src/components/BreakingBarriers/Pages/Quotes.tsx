/*
 * Puts a title, a quote and a picture on one card and leaves the way on to BarrierPages.
 */
import { StyleSheet, View } from 'react-native';
import { Art, Panel, Title } from '@/components/Common/Pages';
import type { Drawing } from '@/components/Common/Picture';
import { AppText, Callable } from '@/components/Common/Text';
import { Colors, Themes, space, text } from '@/theme';
import { BarrierPages, type Onward } from './BarrierPages';

/**
 * Whatever is not drawn here, next and onExit, travels on untouched in the rest object.
 */
interface Props extends Onward {
  title: string;
  quote: string;
  picture: Drawing;
}

/** A few words to take along, on a card. */
export const Quotes = ({ title, quote, picture, ...onward }: Props) => {
  const card = (
    <Panel color={Colors.WHITE_SMOKE}>
      <Title align="left">{title}</Title>
      <View style={styles.quote}>
        <AppText style={text.subheading}>
          <Callable>{quote}</Callable>
        </AppText>
      </View>
      <Art of={picture} line={31} />
    </Panel>
  );
  // The single card is also the last page, so one press of Next runs onExit, if given, and then
  // takes next.
  return <BarrierPages {...onward} pages={[card]} />;
};

const styles = StyleSheet.create({
  quote: {
    borderLeftWidth: 4,
    borderLeftColor: Themes.BREAKING_BARRIERS.MAIN_COLOR,
    paddingLeft: space.m,
    marginVertical: space.s,
  },
});
