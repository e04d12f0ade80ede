import { defineCall, failure, type BackendCall } from '@/backend/defineCall';
import { paths } from '@/backend/protocol';
import { isText, listOf, recordOf } from '@/backend/shapes';
import { numberIn } from '@/components/Common/Text/callNumbers';
import { inReadersLanguage } from '@/locales/inReadersLanguage';
import type { HelplineCity, HelplineGroup, HelplineService } from '@/state/helplines';

const isGroup = listOf(
  recordOf<HelplineCity>({
    lang: isText,
    city: isText,
    numberList: listOf(
      recordOf<HelplineService>({
        hospitalName: isText,
        timings: isText,
        timingsExtraInfo: isText,
        phoneNumber: listOf(isText),
      }),
    ),
  }),
);

const hasNumber = ({ numberList }: HelplineCity) => numberList.some(({ phoneNumber }) => phoneNumber.some(numberIn));

/** Only a list that somebody could call from may take the place of the stored one. */
export const usableList = (reply: unknown): HelplineGroup[] | undefined =>
  listOf(isGroup)(reply) && reply.flat().some(hasNumber) ? reply : undefined;

const ask = defineCall({ method: 'GET', path: paths.helplines, takeBare: usableList });

/** A refusal counts as any other failure: nobody is signed out while they are looking for a number. */
export const getHelplineNumbers: BackendCall<void, HelplineGroup[]> = async (token) => {
  const outcome = await ask(token);
  return !outcome.ok && outcome.reason === 'refused' ? failure('failed') : outcome;
};

/** Each city once, in the reader's language if it has one. A stored list may be older than the check above. */
export const citiesOf = (groups: readonly unknown[]): HelplineCity[] =>
  groups
    .filter(isGroup)
    .flatMap((versions) => inReadersLanguage(versions.filter(hasNumber)) ?? [])
    .filter(({ city }, at, all) => all.findIndex((other) => other.city === city) === at);
