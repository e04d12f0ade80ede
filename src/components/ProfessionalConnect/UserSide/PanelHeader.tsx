/*
 * Draws the band at the top of a member's chat, with a picture of the panel, a title and, if
 * wanted, a way to reload. Whoever passes no `onReload` gets no button: `MemberChat` leaves it out
 * before the first message, when there is nothing to fetch, and the video page has none either.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { Pelorin_Panel } from '@/assets/images/ProfessionalConnect/Pelorin_Panel';
import { Picture } from '@/components/Common/Picture';
import { Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, space, surface, text } from '@/theme';
import { ACCENT } from '../look';

/** With whom a member speaks. */
export const PanelHeader = ({ onReload }: { onReload?: () => void }) => (
  <View style={styles.band}>
    <Picture of={Pelorin_Panel} screen="UserChatWithExpert" line={405} style={styles.panel} />
    <Heading style={[text.subheading, surface.fill]}>
      {Translation('components_ProfessionalConnect_UserSide_UserChatWithExpert_data_1')}
    </Heading>
    {onReload && (
      <Tap onPress={onReload} style={styles.reload}>
        <Icon name="replay" size={20} color={ACCENT} />
        <AppText style={text.small}>{Translation('connect_reload')}</AppText>
      </Tap>
    )}
  </View>
);

/**
 * The shared row style is spread first, so an entry written after it would win over the same one
 * in `surface.row`.
 */
const styles = StyleSheet.create({
  band: {
    ...surface.row,
    gap: space.s,
    backgroundColor: Colors.ALICE_BLUE,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  panel: { width: 57, height: 42 },
  reload: { ...surface.row, gap: space.xs },
});
