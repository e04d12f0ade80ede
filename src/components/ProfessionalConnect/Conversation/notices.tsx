import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { openOutside } from '@/components/Common/openOutside';
import { LinkButton } from '@/components/Common/Tap';
import { AppText, Callable } from '@/components/Common/Text';
import { config } from '@/config';
import { Translation } from '@/locales';
import { documentFile } from '@/locales/documentFile';
import { Colors, radius, space, surface, text } from '@/theme';
import { look } from '../look';
import { recordText } from '../texts';

export const Notice = ({ children }: { children: string }) => (
  <View style={look.notice}>
    <AppText>{children}</AppText>
  </View>
);

/** Stands wherever a member writes, records or waits. */
export const NotForEmergencies = () => (
  <View style={styles.box}>
    <Icon name="phone" size={20} color={Colors.GREY_24} />
    <AppText style={[text.small, surface.fill, { color: Colors.GREY_24 }]}>
      <Callable>{Translation('connect_not_for_emergencies')}</Callable>
    </AppText>
  </View>
);

const SCOPE = 'ProfessionalConnectScope';

/** In English, unless another of its files is named. */
export const openScope = (file = `${SCOPE}.pdf`): void => void openOutside(`${config.contentHost}/resources/${file}`);

export const ScopeLink = () => <LinkButton text={recordText(10)} onPress={() => openScope(documentFile(SCOPE))} />;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: space.s,
    backgroundColor: Colors.MISTY_ROSE,
    borderRadius: radius.m,
    padding: space.s + space.xs,
  },
});
