/*
 * Gives the conversation pages their notices and the way to the scope document. ScopeLink gets its
 * file name from documentFile, and openScope puts it under the resources of the content host and
 * opens it outside the app.
 */
import { View } from 'react-native';
import { CallNote } from '@/components/Common/CallNote';
import { openOutside } from '@/components/Common/openOutside';
import { LinkButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { config } from '@/config';
import { Translation } from '@/locales';
import { documentFile } from '@/locales/documentFile';
import { look } from '../look';
import { recordText } from '../texts';

export const Notice = ({ children }: { children: string }) => (
  <View style={look.notice}>
    <AppText>{children}</AppText>
  </View>
);

/** Stands wherever a member writes, records or waits. */
export const NotForEmergencies = () => <CallNote>{Translation('connect_not_for_emergencies')}</CallNote>;

const SCOPE = 'ProfessionalConnectScope';

/** In English, unless another of its files is named. */
export const openScope = (file = `${SCOPE}.pdf`): void => void openOutside(`${config.contentHost}/resources/${file}`);

/**
 * The file name is worked out at the press and not when the link is drawn.
 */
export const ScopeLink = () => <LinkButton text={recordText(10)} onPress={() => openScope(documentFile(SCOPE))} />;
