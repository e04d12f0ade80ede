import { defineCall, failure, type BackendCall } from '@/backend/defineCall';
import { paths } from '@/backend/protocol';
import { isId, isText } from '@/backend/shapes';
import { hasFigures } from '@/components/Common/Text/readNumbers';
import { inReadersLanguage } from '@/locales/inReadersLanguage';
import type { HelplineCity, HelplineGroup, HelplineService } from '@/state/helplines';
import { isRecord } from '@/state/layOver';

const recordsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isRecord) : []);
const textIn = (value: unknown) => (isText(value) ? value : '');

const serviceIn = (service: Record<string, unknown>): HelplineService => ({
  hospitalName: textIn(service.hospitalName),
  timings: textIn(service.timings),
  timingsExtraInfo: textIn(service.timingsExtraInfo),
  phoneNumber: [service.phoneNumber]
    .flat()
    .filter(isId)
    .map(String)
    .filter((number) => number.trim()),
});

/** All that can be read of a list: a number that somebody needs is not held back because another row is broken. */
const groupsIn = (list: unknown): HelplineGroup[] =>
  (Array.isArray(list) ? list : []).map((versions) =>
    recordsIn(versions).map(({ lang, city, numberList }) => ({
      lang: textIn(lang),
      city: textIn(city),
      numberList: recordsIn(numberList).map(serviceIn),
    })),
  );

const hasNumber = ({ numberList }: HelplineCity) => numberList.some(({ phoneNumber }) => phoneNumber.some(hasFigures));

/** Only a list that somebody could call from may take the place of the stored one. */
export function usableList(reply: unknown): HelplineGroup[] | undefined {
  const groups = groupsIn(reply);
  return groups.flat().some(hasNumber) ? groups : undefined;
}

const ask = defineCall({ method: 'GET', path: paths.helplines, takeBare: usableList });

/** A refusal counts as any other failure: nobody is signed out while they are looking for a number. */
export const getHelplineNumbers: BackendCall<void, HelplineGroup[]> = async (token) => {
  const outcome = await ask(token);
  return !outcome.ok && outcome.reason === 'refused' ? failure('failed') : outcome;
};

/** Each city once, in the reader's language if it has one. */
export const citiesOf = (stored: unknown): HelplineCity[] =>
  groupsIn(stored)
    .flatMap((versions) => inReadersLanguage(versions.filter(hasNumber)) ?? [])
    .filter(({ city }, at, all) => !city || all.findIndex((other) => other.city === city) === at);
