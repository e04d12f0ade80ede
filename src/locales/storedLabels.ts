/*
 * Turns the fixed English words and scene names that are kept as data into text for the screen. A
 * label goes through one map to a locale key, and `Translation` turns that key into words at the
 * moment of the call, so the map holds keys and no finished text. `nameOf` builds on
 * `storedLabel`: it prefers an entry's own key and otherwise tries two labels in turn. Nothing
 * here throws on an unknown label; the result is then an empty string, which callers have to
 * expect. The left side of each pair is data to be matched and the right side names the text to
 * show.
 */
import { Translation, type LocaleKey } from './index';

/**
 * The tree keeps English labels: answers, names, sections. This says which text shows each of them in the
 * language of the day.
 */
const contentMap: ReadonlyMap<string, LocaleKey> = new Map<string, LocaleKey>([
  // Features, modules and their levels
  ['Self-Help', 'components_Home_ExploreCard_ExploreCard_4'],
  ['Breaking Barriers', 'components_DrawerContent_DrawerContent_14'],
  ['Little Acts', 'components_LittleActs_LittleActsIntro_LittleActsIntro_4'],
  ['selfCriticality', 'component_key_SELF_CRITICALITY'],
  ['managingWorry', 'component_key_MASTERING_WORRY'],
  ['behaviouralactivation', 'component_key_BEHAVIOURAL_ACTIVATION'],
  ['managingAnger', 'component_key_MASTERING_ANGER'],
  ['managinganxiety', 'component_key_MANAGING_SOCIAL_ANIXETY'],
  ['negativeThoughts', 'component_key_MANAGING_NEGATIVE_THOUGHTS'],
  ['calmingsoothing', 'component_key_CALMING_SOOTHING'],
  ['Helpline Numbers', 'components_Home_data_18'],
  ['Understanding Crisis States', 'components_Home_data_19'],
  ['Crisis Response Plan', 'components_CopingWithCrisis_Levels_Menu_data_5'],
  ['copingCrisisThirdIntro', 'components_Home_data_20'],
  ['sdLevel1', 'components_SelfDiscovery_Levels_Menu_data_2'],
  ['sdLevel2', 'components_SelfDiscovery_Levels_Menu_data_3'],
  ['sdLevel3', 'components_SelfDiscovery_Levels_Menu_data_5'],
  ['Inner Critic', 'components_Home_data_43'],
  ['Three Elements', 'components_Home_data_44'],
  ['Inner Friend', 'components_Home_data_45'],
  ['Why Bother', 'components_Home_data_46'],
  ['Aware & Empowered', 'components_Home_data_31'],
  ['Quick Relief', 'components_Home_data_32'],
  ['Thinking Cap', 'components_MySpace_MySpace_25'],
  ['Observe & Challenge', 'components_Home_data_34'],
  ['Test Beliefs', 'components_Home_data_35'],
  ['Grounding Techniques', 'components_Home_data_47'],
  ['Face the Fears', 'components_MySpace_MySpace_27'],
  ['Self-Soothing', 'components_Home_data_48'],
  ['My worry pattern', 'components_MySpace_MySpace_28'],
  ['Worry by the clock', 'components_MySpace_MySpace_11'],
  ['Managing worry', 'components_MySpace_MySpace_29'],
  ['Why Activation?', 'components_Home_data_37'],
  ['Uplifting Action Plan?', 'components_MySpace_MySpace_19'],
  ['Stay Uplifted', 'components_Home_data_39'],
  ['Thought Traps', 'components_Home_data_40'],
  ['Thought Jar', 'components_Home_data_41'],
  ['Thought Twister', 'components_Home_data_42'],

  // Sections of the home page
  ['Our suggestions for you', 'components_Home_data_49'],
  ['Self Discovery', 'components_Home_data_50'],
  ['My Self Discovery', 'components_Home_data_51'],
  ['Breaking Barriers to seek help', 'components_Home_data_52'],
  ['My Barriers to seek professional help', 'components_Home_data_53'],
  ['Coping With Crisis', 'components_Home_data_54'],
  ['Coping with Crisis', 'components_Home_data_54'],
  ['My Self-Help Toolkit', 'components_Home_data_56'],
  ['My Coping with Crisis', 'components_Home_data_55'],

  // What the suggested features say of themselves
  ['<p><b>Is it a passing phase or something more?</b></p>', 'components_Home_data_170'],
  ['<p><b>Overcome hurdles to seek professional help</b></p>', 'components_Home_data_171'],
  ['<p><b>Create a plan to manage an emotional crisis.</b></p>', 'components_Home_data_172'],
  [
    '<p>"7 tools" <b>to help practice and strengthen skills to manage emotions and cope with distress.</b></p>',
    'components_Home_data_173',
  ],

  // How severe
  ['no significant', 'components_SelfDiscovery_Report_NONE'],
  ['no', 'components_SelfDiscovery_Report_NO_INTERFERENCE'],
  ['minimal', 'components_SelfDiscovery_Report_MINIMAL'],
  ['mild', 'components_SelfDiscovery_Report_MILD'],
  ['moderate', 'components_SelfDiscovery_Report_MODERATE'],
  ['moderately severe', 'components_SelfDiscovery_Report_MODERATELY_SEVERE'],
  ['severe', 'components_SelfDiscovery_Report_SEVERE'],

  // Answers on scales
  ['not at all similar', 'component_key_NOT_AT_ALL_SIMILAR'],
  ['slightly similar', 'component_key_SLIGHTLY_SIMILAR'],
  ['somewhat similar', 'component_key_SOMEWHAT_SIMILAR'],
  ['very similar', 'component_key_VERY_SIMILAR'],
  ['a week', 'component_key_A_WEEK'],
  ['few weeks', 'component_key_FEW_WEEKS'],
  ['few months', 'component_key_FEW_MONTHS'],
  ['a year', 'component_key_A_YEAR'],
  ['more than a year', 'component_key_MORE_THAN_A_YEAR'],
  ['Rarely', 'component_key_RARELY'],
  ['Sometimes', 'component_key_SOMETIMES'],
  ['Often', 'component_key_OFTEN'],
  ['Very often', 'component_key_VERY_OFTEN'],
  ['not confident at all', 'component_key_NOT_CONFIDENT_AT_ALL'],
  ['slightly confident', 'component_key_SLIGHTLY_CONFIDENT'],
  ['fairly confident', 'component_key_FAIRLY_CONFIDENT'],
  ['very confident', 'component_key_VERY_CONFIDENT'],
  ['hardly', 'components_BreakingBarriers_BarrierFeedback_data_2'],
  ['a little bit', 'components_BreakingBarriers_BarrierFeedback_data_3'],
  ['quite a bit', 'components_BreakingBarriers_BarrierFeedback_data_4'],
  ['a lot', 'components_BreakingBarriers_BarrierFeedback_data_5'],
  ['0', 'components_key_ZERO'],
  ['1', 'components_key_ONE'],
  ['2', 'components_key_TWO'],
  ['3', 'components_key_THREE'],
  ['4', 'components_key_FOUR'],
  ['5', 'components_key_FIVE'],
  ['6', 'components_key_SIX'],
  ['7', 'components_key_SEVEN'],
  ['8', 'components_key_EIGHT'],
  ['none of the time', 'components_key_NONE_OF_THE_ITME'],
  ['a little of the time', 'components_key_A_LITTILE_OF_THE_TIME'],
  ['some of the time', 'components_key_SOME_OF_THE_TIME'],
  ['most of the time', 'components_key_MOST_OF_THE_TIME'],
  ['almost all of the time', 'components_key_ALMOST_ALL_OF_THE_TIME'],
  ['not at all typical of me', 'components_key_NOT_AT_ALL_TYPICAL'],
  ['very typical of me', 'components_key_MW_ALWAYS'],
  ['Almost never', 'components_key_ALMOST_NEVER'],
  ['Almost always', 'components_key_ALMOST_ALWAYS'],
  ['Easy', 'components_BehaviouralActivation_BALevel2_BALevel2Data_51'],
  ['Medium', 'components_BehaviouralActivation_BALevel2_BALevel2Data_52'],
  ['Hard', 'components_BehaviouralActivation_BALevel2_BALevel2Data_53'],
  ['Quite Hard', 'components_BehaviouralActivation_BALevel2_BALevel2Data_54'],
  ['Not\nApplicable', 'components_BehaviouralActivation_BALevel2_BALevel2Data_60'],
  ['Mastery Oriented', 'component_key_MASTERY_ORIENTED'],
  ['Pleasurable', 'component_key_PLEASURABLE'],
  ['Meaningful', 'component_key_MEANINGFUL'],
  ['A little done', 'components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_3'],
  ['Mostly done', 'components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_4'],
  ['All done', 'components_BehaviouralActivation_BALevel3_BAUnit6_BAUnit6_5'],

  // People
  ['Prefer not to say', 'components_ProfessionalConnect_UserSide_LandingPage_SessionWindow_data_62'],
  ['male', 'components_ProfessionalConnect_UserSide_LandingPage_SessionWindow_data_28'],
  ['female', 'components_ProfessionalConnect_UserSide_LandingPage_SessionWindow_data_16'],
  ['Other', 'components_ManagingAnger_MALevel1_MAUnit4_AngerIceberg_1'],

  // Things to choose from
  ['The Five Senses', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_1'],
  ['Chair Focus', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_2'],
  ['Fist Power', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_3'],
  ['Grass Walk', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_4'],
  ['Mindful Eating', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_5'],
  ['Cool Water Calm', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_6'],
  ['Deep Breathing', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_7'],
  ['Counting', 'components_CalmingSoothing_CSLevel2_CSUnit2_dataGrounding_8'],
  [
    'Talked to myself in soothing way when anxious.',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_19',
  ],
  [
    'Patted myself for starting something I was postponing.',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_20',
  ],
  [
    'Resisted temptation to eat something unhealthy.',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_21',
  ],
  [
    'Controlled losing temper if someone did not meet my standards.',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_22',
  ],
  ['Spoke calmly even when frustrated.', 'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_23'],
  [
    'Helped a stranger in a small and unexpected way',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_24',
  ],
  [
    'Wholeheartedly appreciated someone’s behaviour',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_25',
  ],
  [
    'Remembered little good moments/things that happened in the day',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_26',
  ],
  [
    'Stopped myself from judging someone as a person',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_27',
  ],
  [
    'Decided to let go of a grudge I was holding and freed myself.',
    'components_LittleActs_LittleActsProgress_LittleActsProgress_Data_28',
  ],
]);

/** A stored label in the language of the day; one that nobody knows shows nothing. */
export const storedLabel = (label: string): string => {
  // The match is exact: case, spaces, punctuation and line breaks all count. That is why 'Coping
  // With Crisis' and 'Coping with Crisis' both have a row, leading to the same key, and why
  // 'Not\nApplicable' is found only with its line break. Scale answers are found as strings, from
  // '0' to '8'; the number 3 would miss where '3' hits. Rewording a left side cuts off labels
  // already kept in the former words, so a new wording needs a row of its own beside the old one.
  // If a label stood in two rows, the later row would win.
  const key = contentMap.get(label);
  // The empty string for a miss is what lets `nameOf` go on with `||`. For an entry without a name
  // whose `goto` has no row and whose `componentKey` is 'managingWorry', the first lookup gives ''
  // and the second gives the text of component_key_MASTERING_WORRY. With `goto` 'sdLevel1' the
  // first lookup already yields a text, and `componentKey` is not looked up. Handing back the
  // label itself here would end that chain at the first step and put a raw scene name on the
  // screen. Where both lookups miss, the name is empty.
  return key ? Translation(key) : '';
};

/** The name of a level, barrier or module: its own text, or the one that the map knows by its scene or its key. */
export const nameOf = (entry: { goto: string; componentKey: string; name?: LocaleKey }): string =>
  entry.name ? Translation(entry.name) : storedLabel(entry.goto) || storedLabel(entry.componentKey);
