import { useEffect, useState } from 'react';
import { cacheAuthToken, checkAppVersion } from '@/backend';
import { AlertModal } from '@/components/Common/Dialog';
import { HelpNow } from '@/components/Common/HelpNow';
import { openOutside } from '@/components/Common/openOutside';
import { config } from '@/config';
import { Translation } from '@/locales';

/**
 * Whether the backend takes this version no more. Nobody asked for this check, so without a network or an
 * answer it stays silent, and it signs nobody out.
 */
const isOutdated = async (): Promise<boolean> => {
  const token = await cacheAuthToken();
  const reply = token.ok && (await checkAppVersion(token.value, config.appVersion));
  return reply && reply.ok && !reply.value.isValidappVersion;
};

/** The one notice that cannot be closed: an app that the backend refuses would lose what is written in it. */
const Prompt = () => (
  <AlertModal
    isVisible
    title={Translation('components_Home_Home_outdated_1')}
    message={Translation('components_Home_Home_outdated_2')}
    buttonsArray={[
      { text: Translation('components_Home_Home_outdated_3'), onPress: () => void openOutside(config.storePage) },
    ]}
  >
    <HelpNow />
  </AlertModal>
);

export const OutdatedPrompt = () => {
  const [outdated, setOutdated] = useState(false);
  useEffect(() => {
    isOutdated().then(setOutdated, () => {});
  }, []);
  return outdated ? <Prompt /> : null;
};
