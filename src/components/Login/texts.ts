import { config } from '@/config';
import { LocaleLookup } from '@/locales';

/** Why the app asks people to sign in. */
export const NEED_TO_SIGN_IN_MODAL = {
  title: LocaleLookup('components_Login_data_1'),
  HTMLContent: LocaleLookup('components_Login_data_2'),
  linkText: LocaleLookup('components_Login_data_3'),
  linkURL: `${config.webSite}#privacy`,
};
