/*
 * Lets the person write down whom to call, as the part of the plan between the choices and the
 * messages. The fields have no state of their own: what is typed goes straight into the plan, and
 * the plan comes back as their value. So there is no saving step, and leaving early loses nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CrisisPlan4 } from '@/assets/images/CopingWithCrisis/CrisisPlan4';
import { HtmlText } from '@/components/Common/HtmlText';
import { Pages } from '@/components/Common/Pages';
import { AppText, AppTextInput } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { ContactListTypes } from '@/state/copingWithCrisis';
import { Themes, space, text } from '@/theme';
import { contactsOf } from './record';
import { StepHead } from './StepHead';
import { words } from './steps';
import { usePlan } from './usePlan';

const own = numberedTexts(
  'components_CopingWithCrisis_Levels_CCThirdLevel_CreateCrisisPlan_CreateCrisisContact_CreateCrisisContact_',
);

/**
 * Must have a key for each entry of `ContactListTypes`, which also sets the order of the fields.
 */
const labels = { CRISIS_CONTACT_ONE: own(3), CRISIS_CONTACT_TWO: own(1), CRISIS_CONTACT_THREE: own(2) };

/** Up to three people to call. The fields show what the plan holds: nobody is written over unseen. */
export const CreateCrisisContact = () => {
  const { plan, change } = usePlan();
  const [isTouched, setTouched] = useState(false);

  const content = (
    <>
      <StepHead image={CrisisPlan4} progress={words(1)} question={words(2)} />
      <HtmlText html={words(36)} />
      {ContactListTypes.map((contact) => (
        <View key={contact} style={styles.field}>
          <AppText style={text.bold}>{labels[contact]}</AppText>
          <AppTextInput
            label={labels[contact]}
            placeholder={own(4)}
            autoCorrect={false}
            accent={Themes.COPING_WITH_CRISIS.DEEP_COLOR}
            value={plan.crisisStoreContact[contact]?.answer ?? ''}
            onChange={(answer) => {
              setTouched(true);
              // Takes the contacts from the plan handed in and replaces one. Without the spread,
              // typing in one field would drop the other two.
              change(({ crisisStoreContact }) => ({
                crisisStoreContact: { ...crisisStoreContact, [contact]: { answer } },
              }));
            }}
          />
        </View>
      ))}
    </>
  );
  // Someone who empties the only field may still go on, since `isTouched` stays true. Untouched,
  // the page needs a contact in the plan already.
  const ready = () => isTouched || contactsOf(plan).length > 0;
  return (
    <Pages
      steps={{ contacts: { fromTop: true, content, ready, next: { push: Scenes.COPING_CRISIS_THIRD_MESSAGE } } }}
      start="contacts"
      color={Themes.COPING_WITH_CRISIS.MAIN_COLOR}
    />
  );
};

const styles = StyleSheet.create({ field: { gap: space.xs } });
