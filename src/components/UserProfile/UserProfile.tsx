/*
 * Asks a person for name, gender, age and place, either on a page of its own or in a sheet over
 * another page. Both wrap the same ProfileForm and differ in what they hand it as the way on. The
 * form lays the person's changes over the profile read from the backend and shows the two as one.
 * Saving sends only the changes, puts the merged answer into the store, and moves on once the
 * person has confirmed the message.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { userProfileImage } from '@/assets/images/UserProfile/userProfileImage';
import { APICaller, getUserInfo } from '@/backend';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { useIsInSight } from '@/navigation/useScene';
import { Translation } from '@/locales';
import { storedLabel } from '@/locales/storedLabels';
import { setSaveUserDemographicInfo, setUserInfo, type RootState } from '@/state';
import { Colors, space, surface, text } from '@/theme';
import { showAlert } from '@/state/alerts';
import { ChoiceList } from '@/components/Common/ChoiceList';
import { HelpNow } from '@/components/Common/HelpNow';
import { Picture } from '@/components/Common/Picture';
import { ScrollPage } from '@/components/Common/Screen';
import { Sheet } from '@/components/Common/Sheet';
import { TextButton } from '@/components/Common/Tap';
import { AppText, AppTextInput, Heading } from '@/components/Common/Text';
import { AgeData, GenderData } from './choices';
import { profileOf, saveProfile, type Profile } from './saveProfile';

const CHIP = '#CF9FFF';

/** Some stored labels begin small, as words within a sentence. */
const capital = (words: string): string => words.charAt(0).toUpperCase() + words.slice(1);

/** A few facts about the person. The form stands in the drawer, and by itself when it is due. */
export const UserProfile = ({ onDone }: { onDone?: () => void }) => (
  <ScrollPage contentContainerStyle={styles.page}>
    {/* As the first screen it stands where the home page's numbers would. */}
    {onDone && <HelpNow />}
    <View style={styles.head}>
      <View style={surface.fill}>
        <Heading>{Translation('component_key_ABOUT_YOURSELF')}</Heading>
        <AppText style={[text.small, text.italic]}>
          {Translation('components_Common_UserProfile_UserProfile_3')}
        </AppText>
      </View>
      <Picture of={userProfileImage} screen="UserProfile" line={109} style={styles.picture} />
    </View>
    <ProfileForm goOn={onDone ?? (() => router.jump(Scenes.HOME))} />
  </ScrollPage>
);

/** The same form over another page. */
export const ProfileSheet = ({ intro, onClose }: { intro: string; onClose: () => void }) => (
  <Sheet title={Translation('component_key_ABOUT_YOURSELF')} onClose={onClose}>
    <AppText style={text.small}>{intro}</AppText>
    <ProfileForm goOn={onClose} />
  </Sheet>
);

/**
 * Knows nothing of the page or sheet around it: `goOn` is the only way out. It runs after a
 * confirmed save, or when the person chooses to leave a failed one.
 */
const ProfileForm = ({ goOn }: { goOn: () => void }) => {
  const dispatch = useDispatch();
  const userInfo = useSelector((state: RootState) => state.currentUserState.loginState.userInfo);
  // Stays empty until the backend answers, and for good if that fails. The form can be used all
  // the same.
  const [stored, setStored] = useState<Profile>({});
  // Kept apart from `stored` for two reasons: a late answer cannot overwrite what was entered
  // meanwhile, and saving can send the changes alone.
  const [touched, setTouched] = useState<Profile>({});
  // The later spread wins. If "18-25" is chosen before the backend answers with "25-40", the form
  // goes on showing "18-25".
  const profile = { ...stored, ...touched };
  // A function, not a value, so that it can be asked again after a wait, when the person may have
  // gone elsewhere.
  const isInSight = useIsInSight();
  // Builds on the state before it, not on the last render, so two changes in quick succession are
  // both kept.
  const change = (part: Profile) => setTouched((before) => ({ ...before, ...part }));

  // Lets the profile be asked for once per form, even where React runs the effect of a mount
  // twice, as its strict mode does in development.
  const asked = useRef(false);
  useEffect(() => {
    if (asked.current) return;
    asked.current = true;
    // A failed answer is passed over without a message, and the fields stay blank.
    void APICaller(getUserInfo, undefined).then((reply) => reply.ok && setStored(profileOf(reply.value)));
  }, []);

  const save = async () => {
    // Looks at the merged profile, so an age and gender stored earlier are enough. Name and place
    // may stay empty.
    if (!profile.age || !profile.gender) {
      showAlert({
        title: Translation('components_Common_UserProfile_UserProfile_10'),
        message: Translation('components_Common_UserProfile_UserProfile_11'),
      });
      return;
    }
    // Sends `touched`, not `profile`: saveProfile reads the record afresh and lays these changes
    // over it. Sending the merged form would also write back fields that the person never changed.
    const reply = await APICaller(saveProfile, touched);
    if (reply.ok) {
      // The answer holds only the fields of the form, so it is spread over the user's other data.
      // This happens before the message, and the store is up to date even if nobody confirms it.
      setUserInfo({ ...userInfo, ...reply.value })(dispatch);
      // Runs when the button is pressed, which can be long after the save. By then the form may be
      // out of sight, and going on would pull the person away from another page.
      const saved = () => {
        setSaveUserDemographicInfo(true)(dispatch);
        if (isInSight()) goOn();
      };
      showAlert({
        title: Translation('components_Common_UserProfile_UserProfile_1'),
        message: Translation('components_Common_UserProfile_UserProfile_9'),
        buttons: [{ text: Translation('component_key_OKAY'), onPress: saved }],
      });
    } else if (!isInSight()) {
      // What was typed has gone with the form.
      showAlert({ title: Translation('components_Common_UserProfile_NotSaved_1') });
    } else {
      // The form is still there with its changes. The first button has no action of its own, so
      // the person can try again; the second goes on without saving.
      showAlert({
        title: Translation('components_Common_UserProfile_NotSaved_1'),
        message: Translation('components_Common_UserProfile_NotSaved_2'),
        buttons: [
          { text: Translation('components_Common_UserProfile_NotSaved_3') },
          { text: Translation('components_Common_UserProfile_NotSaved_4'), onPress: goOn },
        ],
      });
    }
  };

  // Text fields get '' for a missing value, as profileOf gives null for a person without a name.
  // The lists work with arrays even for a single choice, so the value is wrapped on the way in and
  // the first entry taken on the way out.
  return (
    <View style={styles.form}>
      <Label>{Translation('component_key_NAME')}</Label>
      <AppTextInput
        label={Translation('component_key_NAME')}
        placeholder={Translation('components_Common_UserProfile_UserProfile_7')}
        value={profile.userName ?? ''}
        onChange={(userName) => change({ userName })}
        accent={Colors.MEDIUM_ORCHID}
      />
      <AppText style={[text.small, text.italic]}>{Translation('components_Common_UserProfile_UserProfile_4')}</AppText>
      <Label>{Translation('component_key_GENDER')}</Label>
      <ChoiceList
        look="pill"
        required
        color={CHIP}
        label={Translation('component_key_GENDER')}
        options={GenderData.map((key) => ({ key, text: capital(storedLabel(key)) }))}
        chosen={profile.gender ? [profile.gender] : []}
        onChange={([gender]) => change({ gender })}
      />
      <Label>{Translation('component_key_AGE')}</Label>
      <ChoiceList
        look="pill"
        required
        color={CHIP}
        label={Translation('component_key_AGE')}
        options={AgeData.map((key) => ({ key, text: key }))}
        chosen={profile.age ? [profile.age] : []}
        onChange={([age]) => change({ age })}
      />
      <Label>{Translation('components_Common_UserProfile_UserProfile_8')}</Label>
      <AppTextInput
        label={Translation('components_Common_UserProfile_UserProfile_8')}
        placeholder={Translation('components_Common_UserProfile_UserProfile_8')}
        value={profile.location ?? ''}
        onChange={(location) => change({ location })}
        accent={Colors.MEDIUM_ORCHID}
      />
      <TextButton
        text={Translation('component_key_SAVE')}
        color={Colors.MEDIUM_ORCHID}
        onPress={save}
        style={styles.save}
      />
    </View>
  );
};

const Label = ({ children }: { children: string }) => (
  <AppText style={[text.subheading, styles.label]}>{children}</AppText>
);

/**
 * The components above use these styles only when they render, after the module has run to its
 * end.
 */
const styles = StyleSheet.create({
  page: { padding: space.l, gap: space.s },
  form: { gap: space.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  picture: { width: 92, height: 92 },
  label: { marginTop: space.s },
  save: { marginTop: space.l },
});
