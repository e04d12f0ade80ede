/*
 * Draws one kept thing as a row: a pressable picture with title and optional small line, and
 * beside it an optional link. The values come ready made in a `SavedItem`, and nothing here reads
 * the store. A press on the row goes through `follow`, while the link pushes its scene on the
 * router itself, so the two may lead to different places.
 */
import { StyleSheet, View } from 'react-native';
import { Picture, type Drawing } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { follow, router } from '@/navigation/router';
import type { PlainScene, SceneMove } from '@/navigation/sceneInputs';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { Colors, space, surface, text } from '@/theme';

export interface SavedItem {
  icon: Drawing;
  title: string;
  subtext?: string;
  /**
   * A move and not just a scene, since a report's row also has to hand over `inputs` with the
   * content to show.
   */
  destination: SceneMove;
  /** Where the link at the row's end leads: to the level that made the item. */
  actionTextGoto?: PlainScene;
}

/** One thing that the person has kept. The link stands beside the row's own button, so that a screen reader finds both. */
export const Cards = ({ icon, title, subtext, destination, actionTextGoto }: SavedItem) => {
  useScreenFrame({ source: 'src/components/MySpace/Cards' });
  // The visible words are the same on each row, so the link's label adds the title to tell one
  // link from the next.
  const actionText = Translation('components_MySpace_MySpace_4');
  return (
    <View style={styles.row}>
      <Tap
        aria-label={subtext ? `${title}, ${subtext}` : title}
        onPress={() => follow(destination)}
        style={styles.item}
      >
        <Picture of={icon} screen="Cards" line={24} style={styles.icon} />
        <View style={surface.fill}>
          <AppText>{title}</AppText>
          {!!subtext && <AppText style={text.small}>{subtext}</AppText>}
        </View>
      </Tap>
      {actionTextGoto && (
        <Tap
          role="link"
          aria-label={`${actionText}: ${title}`}
          onPress={() => router.push(actionTextGoto)}
          style={styles.link}
        >
          <AppText style={[text.small, styles.linkText]}>{actionText}</AppText>
        </Tap>
      )}
    </View>
  );
};

/**
 * The item takes the width that the link's fixed 52 leaves over, and `stretch` makes the link as
 * tall as the row, which gives the finger more to hit.
 */
const styles = StyleSheet.create({
  row: {
    ...surface.row,
    gap: space.xs,
    paddingBottom: space.s,
    borderBottomWidth: 1,
    borderBottomColor: Colors.WHISPER,
  },
  item: { ...surface.row, flex: 1, gap: space.s },
  icon: { width: 36, height: 36 },
  link: { width: 52, alignSelf: 'stretch' },
  linkText: { color: Colors.ROYAL_BLUE, textAlign: 'right', textDecorationLine: 'underline' },
});
