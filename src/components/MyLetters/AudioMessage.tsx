/*
 * Shows a pressable bar for a letter's recording and, once it is pressed, a player sheet over it.
 * One flag decides whether the sheet exists at all, and the sheet's own closing sets it back. The
 * colours come from the look of the letter, adjusted to the ground they stand on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Volume } from '@/assets/images/MyLetters/letters';
import { TrackSheet, privateTrack } from '@/components/Common/Audio';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, inkOn, radius, space, surface, text } from '@/theme';
import type { Look } from './looks';

/**
 * The caption may be missing, null or empty; all three lead to the general listening text.
 */
interface Props {
  address: string;
  caption?: string | null;
  look: Look;
}

/** The recording under a letter. Nothing is fetched until it is pressed, and closing the player ends the sound. */
export const AudioMessage = ({ address, caption, look }: Props) => {
  // While this is false the sheet isn't rendered, so privateTrack isn't called for the address
  // either.
  const [isOpen, setOpen] = useState(false);
  // Serves as the caption when there is none, and otherwise comes before the caption in the spoken
  // label, as in "listen: caption".
  const listen = Translation('components_MyLetters_MyLetters_1');
  // The look's colour as ink for a white ground. It colours the play icon on its white disc and is
  // also the ground of the player.
  const deep = inkOn(Colors.WHITE, look.color);
  return (
    <>
      <Tap aria-label={caption ? `${listen}: ${caption}` : listen} onPress={() => setOpen(true)} style={styles.bar}>
        <View style={[surface.centred, { backgroundColor: look.panel }]}>
          <Picture of={look.listener} screen="Myletters" line={137} style={styles.listener} />
        </View>
        <View style={[styles.message, { backgroundColor: look.color }]}>
          <View style={styles.play}>
            <Icon name="play" size={24} color={deep} />
          </View>
          <View style={styles.caption}>
            <AppText style={[text.small, text.italic, { color: inkOn(look.color, Colors.GREY_24) }]}>
              {caption || listen}
            </AppText>
            <Picture of={Volume} screen="AudioUtilities" line={221} style={styles.volume} />
          </View>
        </View>
      </Tap>
      {isOpen && (
        <TrackSheet
          title={caption || listen}
          track={privateTrack(address)}
          ground={deep}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
};

/**
 * The negative margin lets the bar reach a little further out on both sides than its container
 * would. Hiding the overflow is what cuts the two coloured halves to the rounded corners.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginHorizontal: -space.s, borderRadius: radius.l, overflow: 'hidden' },
  listener: { width: 64, height: 64, margin: space.xs },
  message: { ...surface.row, flex: 1, gap: space.s + space.xs, padding: space.s + space.xs },
  play: { ...surface.centred, width: 44, height: 44, borderRadius: radius.round, backgroundColor: Colors.WHITE },
  caption: { flex: 1, gap: space.xs },
  volume: { width: 96, height: 20 },
});
