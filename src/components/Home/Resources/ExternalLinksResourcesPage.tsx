/*
 * Shows the help lines, a disclaimer that opens as an alert, and then the outside links in titled
 * sections. Sections and links come from the links module, so a new one is added there and needs
 * no change here.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { showAlert } from '@/state/alerts';
import { HelpNow } from '@/components/Common/HelpNow';
import { openOutside } from '@/components/Common/openOutside';
import { ScrollPage } from '@/components/Common/Screen';
import { Tap } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { TileList } from '@/components/Common/TileList';
import { Colors, space, text } from '@/theme';
import { disclaimerContent, externalLinksContent } from './links';

/**
 * The start of the link picks the icon: tel:112 would get the phone, and a web address the
 * external-link arrow. Both kinds go through the same openOutside call. Each sec_id is a list key
 * and must be unique.
 */
export const ExternalLinksResourcesPage = () => (
  <ScrollPage contentContainerStyle={styles.page}>
    <HelpNow />
    <Tap
      aria-label={disclaimerContent.title}
      style={styles.disclaimer}
      onPress={() => showAlert({ title: disclaimerContent.title, message: disclaimerContent.description })}
    >
      <Icon name="info" size={20} color={Colors.DARK_GREY} />
      <AppText style={[text.small, styles.underlined]}>{disclaimerContent.title}</AppText>
    </Tap>
    {externalLinksContent.map(({ sec_id, section, links }) => (
      <View key={sec_id} style={styles.section}>
        <Heading>{section}</Heading>
        <TileList
          tiles={links.map(({ title, description, link }) => ({
            title,
            description,
            icon: link.startsWith('tel:') ? 'phone' : 'external-link',
            role: 'link',
            onPress: () => void openOutside(link),
          }))}
        />
      </View>
    ))}
  </ScrollPage>
);

/**
 * With alignSelf the disclaimer is only as wide as its content, so the empty space beside it does
 * not react to a tap.
 */
const styles = StyleSheet.create({
  page: { padding: space.l, paddingTop: space.m, gap: space.xl },
  disclaimer: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: space.s },
  underlined: { textDecorationLine: 'underline' },
  section: { gap: space.m },
});
