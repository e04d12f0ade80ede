/*
 * Shows the stored helplines by city and lets the person call one. The store stands in the middle:
 * `useRefresh` asks for a newer list and writes it there, and the selector reads it back through
 * `citiesOf`, so an old list stays on view while the call runs or when it fails. A tap on a
 * service either calls its single number or, with several, puts it in `chosen`, which opens a
 * sheet with a row for each number.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Announced } from '@/components/Common/Announced';
import { HelpNow } from '@/components/Common/HelpNow';
import { HtmlText } from '@/components/Common/HtmlText';
import { ScrollPage } from '@/components/Common/Screen';
import { Sheet } from '@/components/Common/Sheet';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { useRefresh } from '@/components/Common/useRefresh';
import { LocaleLookup, Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { copingWithCrisis, LEVEL_DONE, setCCReportMySpace, type RootState } from '@/state';
import { setHelplineNumbers, type HelplineService } from '@/state/helplines';
import { Colors, Themes, space, surface, text } from '@/theme';
import { CallRow, NumberRow, caller } from '../CallRow';
import { citiesOf, getHelplineNumbers } from './list';

const words = numberedTexts('components_CopingWithCrisis_Levels_CCFirstLevel_CCFirstLevel_');

/** Every helpline. Two numbers stand on top whatever becomes of the list, and no dialog ever covers them unasked. */
export const CCFirstLevel = () => {
  const dispatch = useDispatch();
  const stored = useSelector((state: RootState) => state.helplineNumberContent.response);
  // `citiesOf` walks and rebuilds the whole list, so it runs again only when the stored list
  // changes, not when a sheet opens or closes.
  const cities = useMemo(() => citiesOf(stored), [stored]);
  // The call takes no input, hence `undefined`. The reply goes to the store and not to the state
  // of this screen, so it is of use even if the screen was left before it came.
  const { freshness, tryAgain } = useRefresh(getHelplineNumbers, undefined, (list) =>
    setHelplineNumbers(list)(dispatch),
  );
  // Holds the service itself and not its place in the list: a newer list may arrive while the
  // sheet is open, and the numbers in it must not change to those of another row.
  const [chosen, choose] = useState<HelplineService>();

  // Opening the screen is enough to finish the first level and unlock the second; nobody has to
  // call a number for it.
  useEffect(() => {
    copingWithCrisis.creators.setProgressValue('cclevel1', LEVEL_DONE)(dispatch);
    copingWithCrisis.creators.setLockedState('cclevel2', false)(dispatch);
    setCCReportMySpace('cclevel1', { timeofUpdate: new Date().toISOString() })(dispatch);
  }, [dispatch]);

  // Judged by what can be shown, not by what is stored: a stored list without a usable number
  // counts as empty too.
  const isEmpty = cities.length === 0;
  const isLoading = freshness === 'loading';
  // Loading comes first, then emptiness. A failed call with cities on view gives text 3 below
  // them; with none it gives text 4. While loading, the notice shows only if there are no cities,
  // and without the button.
  const news = words(isLoading ? 6 : isEmpty ? 4 : 3);
  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <HelpNow />
      <HtmlText html={LocaleLookup('components_CopingWithCrisis_Levels_CCFirstLevel_data_55')} />
      {cities.map(({ city, numberList }, at) => (
        <View key={at} style={styles.city}>
          {city !== '' && <Heading>{city}</Heading>}
          {numberList.map((service, at) => (
            <Service key={at} service={service} onChoose={() => choose(service)} />
          ))}
        </View>
      ))}
      {(isEmpty || freshness === 'failed') && (
        <Announced says={isLoading ? undefined : news} style={styles.notice}>
          <AppText style={[text.small, text.centred]}>{news}</AppText>
          {!isLoading && (
            <TextButton
              outlined
              text={Translation('components_Home_ResourceModal_retry')}
              color={Themes.COPING_WITH_CRISIS.DEEP_COLOR}
              onPress={tryAgain}
            />
          )}
        </Announced>
      )}
      {chosen && (
        <Sheet title={chosen.hospitalName} onClose={() => choose(undefined)}>
          {chosen.phoneNumber.map((number, at) => (
            <NumberRow key={at} number={number} />
          ))}
        </Sheet>
      )}
    </ScrollPage>
  );
};

/** One number is called at once; of several, the person picks. */
const Service = ({ service, onChoose }: { service: HelplineService; onChoose: () => void }) => {
  const { hospitalName, timings, timingsExtraInfo, phoneNumber } = service;
  // An empty `timings` makes its line an empty string, which the filter below drops, so no label
  // is left standing without hours.
  const lines =
    hospitalName === 'Tele-MANAS'
      ? [timingsExtraInfo, timings]
      : [timings && `${words(2)} - ${timings}`, timingsExtraInfo];
  // With ['14416', '1291'] a tap opens the sheet, with ['14416'] it calls. A single text without
  // figures gets no `onCall`, and so no button.
  return (
    <CallRow
      whom={hospitalName || phoneNumber.join(', ')}
      onCall={phoneNumber.length > 1 ? onChoose : caller(phoneNumber[0] ?? '')}
    >
      {hospitalName !== '' && <AppText style={text.bold}>{hospitalName}</AppText>}
      {phoneNumber.map((number, at) => (
        <AppText key={at}>{number}</AppText>
      ))}
      {lines.filter(Boolean).map((line, at) => (
        <AppText key={at} style={text.small}>
          {line}
        </AppText>
      ))}
    </CallRow>
  );
};

const styles = StyleSheet.create({
  page: { ...surface.padded, gap: space.m },
  city: { gap: space.s, paddingTop: space.m, borderTopWidth: 1, borderTopColor: Colors.LIGHT_GREY },
  notice: { alignItems: 'center', gap: space.s },
});
