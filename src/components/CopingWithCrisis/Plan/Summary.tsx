/*
 * Shows the stored plan as four accordions: calming steps, safety steps, words to oneself, and
 * contacts with the messages for them. The plan comes from the store through `usePlan`, and the
 * functions of `record` turn its numbers into texts, so this screen keeps no copy of its own. Its
 * button files a report and moves on to the ending.
 */
import { useDispatch } from 'react-redux';
import { CrisisPlan1 } from '@/assets/images/CopingWithCrisis/CrisisPlan1';
import { CrisisPlan2 } from '@/assets/images/CopingWithCrisis/CrisisPlan2';
import { CrisisPlan3 } from '@/assets/images/CopingWithCrisis/CrisisPlan3';
import { CrisisPlan4 } from '@/assets/images/CopingWithCrisis/CrisisPlan4';
import { Accordion } from '@/components/Common/Accordion';
import { HelpNow } from '@/components/Common/HelpNow';
import { Items, Pages, Title } from '@/components/Common/Pages';
import { AppText, Callable } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { showAlert } from '@/state/alerts';
import { PosterComponents, setCCReportMySpace } from '@/state/copingWithCrisis';
import { Themes, text } from '@/theme';
import { ContactRow } from '../CallRow';
import { chosenTexts, contactsOf } from './record';
import { calming, messages, safety, selfTalk } from './steps';
import { usePlan } from './usePlan';

const TEXTS = 'components_CopingWithCrisis_Levels_CCThirdLevel_CrisisResponsePlan';
const cards = numberedTexts(`${TEXTS}_data_`);
const words = numberedTexts(`${TEXTS}_CrisisResponsePlan_`);
const color = Themes.COPING_WITH_CRISIS.MAIN_COLOR;

/**
 * Takes only the length out of the list. One item gives "1" and `one`; three give "3" and `other`,
 * and so does an empty list, which reads "0" and `other`.
 */
const counted = ({ length }: readonly string[], one: string, other: string) =>
  `${length} ${length === 1 ? one : other}`;

/** Words to say, to oneself or to somebody else. */
const Sayings = ({ texts }: { texts: readonly string[] }) =>
  texts.map((saying, at) => (
    <AppText key={at} style={[text.italic, text.centred]}>
      <Callable>{saying}</Callable>
    </AppText>
  ));

/** The whole plan: at the end of making it, and whenever it is needed afterwards. */
export const CrisisResponsePlan = () => {
  const dispatch = useDispatch();
  const { plan } = usePlan();
  // Worked out again on each render from the stored numbers: the app's choices come first, in list
  // order, then the person's own words. Blank or unchosen ones are already gone, so the counts in
  // the summaries match the items shown.
  const calms = chosenTexts(plan, calming);
  const protects = chosenTexts(plan, safety);
  const contacts = contactsOf(plan);

  const content = (
    <>
      <HelpNow />
      <Title>{words(9)}</Title>
      <Accordion icon={CrisisPlan1} title={cards(10)} summary={counted(calms, words(1), words(2))}>
        <Items items={calms} color={color} />
      </Accordion>
      <Accordion icon={CrisisPlan2} title={cards(12)} summary={counted(protects, words(3), words(4))}>
        <Items items={protects} color={color} />
      </Accordion>
      <Accordion icon={CrisisPlan3} title={cards(14)} summary={cards(15)}>
        <Sayings texts={chosenTexts(plan, selfTalk)} />
      </Accordion>
      <Accordion
        icon={CrisisPlan4}
        title={cards(16)}
        summary={contacts.length === 1 ? words(5) : `${contacts.length} ${words(6)}`}
      >
        {contacts.map((contact, at) => (
          <ContactRow key={at} words={contact} />
        ))}
        <Sayings texts={chosenTexts(plan, messages)} />
      </Accordion>
    </>
  );

  // Writes nothing of the plan itself, because `usePlan` has put each change into the store as it
  // was made. What it files is a report for level three, stamped with the moment of the press in
  // UTC. The returned move takes `Pages` to the ending, where the level is marked done.
  const save = () => {
    showAlert({ title: words(7) });
    setCCReportMySpace('cclevel3', {
      timeofUpdate: new Date().toISOString(),
      reportType: PosterComponents.CRISIS_PLAN,
    })(dispatch);
    return { push: Scenes.COPING_CRISIS_ENDING };
  };

  return (
    <Pages
      steps={{ plan: { fromTop: true, content, buttons: [{ text: words(8), way: save }] } }}
      start="plan"
      color={color}
    />
  );
};
