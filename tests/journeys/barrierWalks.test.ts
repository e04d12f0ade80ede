/*
 * Leads a person through each barrier in the table `walks` and checks what is left behind. A walk
 * names its scenes in order; the loop waits for a scene, then does what is listed for it, which
 * has to lead to the next. After the last stop the closing scene, the stored slice and the usage
 * counter are compared with the walk. The steps go by scene names and button labels, so a page
 * added to a barrier, or taken out of it, needs the same change in its `way`.
 */
import { BreakingBarrierTypes as Barriers, type BreakingBarrierType } from '../../src/state/breakingBarriers';
import { addActivities, answerSupportCards, filmsSeen, nameCircles, sliceOf } from './barriers';
import { expect, journey } from './journey';
import type { Phone } from './Phone';

/** A scene on the way, and what the person does there to leave it: press Next so many times, or something more. */
type Stop = readonly [scene: string, does: number | ((phone: Phone) => Promise<void>)];

/**
 * The way is script and expectation in one: a scene left out, or one Next too many, makes the walk
 * fail at the following stop.
 */
interface Walk {
  barrier: BreakingBarrierType;
  /**
   * The type demands at least one stop, because the test opens the app at `way[0][0]`. A scene may
   * stand here twice, as `barrierCrossword` does, when the person comes back to it.
   */
  way: readonly [Stop, ...Stop[]];
  /** How often the usage statistics count it on the way. */
  counted: number;
  /**
   * Set where the way ends at `barrierFeedback`; without it the walk has to end at
   * `barrierQuestion1`.
   */
  feedback?: true;
}

/**
 * `['barrierOneSecond', 5]` means five presses of Next on that scene, after which
 * `barrierFeedback` has to appear. Functions stand where something else leads on, such as the back
 * key or a named choice. Barriers eight and thirteen are counted twice on their way, the others
 * once.
 */
const walks: readonly Walk[] = [
  {
    barrier: Barriers.BARRIER_ONE,
    way: [
      ['barrierOneFirst', 3],
      ['barrierOneSecond', 5],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_TWO,
    way: [
      ['barrierTwoFirst', 1],
      ['barrierTwoSecond', 1],
    ],
    counted: 1,
  },
  {
    barrier: Barriers.BARRIER_THREE,
    way: [
      ['barrierThirdFirst', 1],
      ['barrierThirdVideo', 1],
      ['barrierThirdThree', (phone) => phone.pressBackKey()],
      ['barrierThirdFirst', 3],
    ],
    counted: 1,
  },
  {
    barrier: Barriers.BARRIER_FOUR,
    way: [
      ['barrierFour', 1],
      ['barrierFourVideo', 1],
      ['barrierFourThird', 1],
      ['barrierFourFear', (phone) => phone.press('What I fear')],
      ['barrierFourNegativeRoute', (phone) => phone.pressBackKey()],
      ['barrierFourFear', (phone) => phone.press('What could get better')],
      ['barrierFourPositiveRoute', (phone) => phone.pressBackKey()],
      ['barrierFourFear', 1],
      ['barrierFourQuotes', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_FIVE,
    way: [
      ['barrierFiveIntro', 1],
      ['barrierCrossword', 1],
      ['barrierFivePostNegative', 1],
      ['barrierCrossword', 1],
      ['barrierRethinkMentalHealth', 1],
      ['barrierFivePreChat', 2],
      ['barrierFiveChat', 1],
      ['barrierFivePostChat', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_SIX,
    way: [
      ['barrierSix', 1],
      ['barrierSixSupportIntroNo', 3],
      ['barrierSixSocialCircle', nameCircles],
      ['barrierSixSupportStart', 1],
      ['barrierSixSupportInput', (phone) => answerSupportCards(phone, 'It is not your fault.')],
      ['barrierSixSupportScriptLandingPage', 1],
      ['barrierPoster', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_SEVEN,
    way: [
      ['barrierSevenFirst', 2],
      ['barrierPushStart', 1],
      ['barrierSevenPushStartIntro', 1],
      ['barrierSevenVignette', 2],
      ['barrierSevenMotivating', 1],
      ['barrierSevenGEM', 1],
      ['barrierSevenMotivating', 1],
      ['barrierSevenEnding', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_EIGHT,
    way: [
      ['barrierEightFirst', 1],
      ['barrierEightSecond', 1],
      ['barrierEightThird', 2],
    ],
    counted: 2,
  },
  {
    barrier: Barriers.BARRIER_NINE,
    way: [
      ['barrierNineChat', 1],
      ['barrierNineTips', 1],
      ['barrierNineThird', 1],
    ],
    counted: 1,
  },
  {
    barrier: Barriers.BARRIER_TEN,
    way: [
      ['barrierTen', 1],
      ['barrierTenMultiChoice', (phone) => phone.press(/^How long/).then(() => phone.goOn())],
      ['barrierTenThird', 1],
      ['barrierTenTipsAdd', 1],
      ['barrierTenTips', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_ELEVEN,
    way: [
      ['barrierEleven', 2],
      ['barrierElevenSecond', 1],
    ],
    counted: 1,
  },
  {
    barrier: Barriers.BARRIER_TWELVE,
    way: [
      ['barrierTwelveFirst', 2],
      ['barrierTwelveSecond', 1],
    ],
    counted: 1,
    feedback: true,
  },
  {
    barrier: Barriers.BARRIER_THIRTEEN,
    way: [
      ['barrierThirteenIntro', 2],
      ['barrierThirteenRoute', (phone) => phone.press('Talking therapy')],
      ['barrierThirteenPsychoTherapyTips', (phone) => phone.pressBackKey()],
      ['barrierThirteenRoute', (phone) => phone.press('Medicine')],
      ['barrierThirteenMedicationTips', 1],
      ['barrierThirteenVignette', 3],
    ],
    counted: 2,
  },
  { barrier: Barriers.BARRIER_FOURTEEN, way: [['barrierFourteen', 1]], counted: 1 },
  { barrier: Barriers.BARRIER_FIFTEEN, way: [['barrierFifteen', 1]], counted: 1 },
  {
    barrier: Barriers.BARRIER_SIXTEEN,
    way: [
      ['barrierSixteenFirst', (phone) => addActivities(phone, ['Work', 'Bus', 'Cooking', 'Phone', 'Children'])],
      ['barrierSixteenActivity', 1],
      ['barrierSixteenThird', 1],
    ],
    counted: 1,
    feedback: true,
  },
  { barrier: Barriers.BARRIER_SEVENTEEN, way: [['barrierSeventeen', 1]], counted: 1 },
];

// `for` hands over the walk as one argument and the fixtures as a second; `each` would pass no
// fixtures.
journey.for(walks)(
  '$barrier leads from its entry to its end',
  async ({ barrier, way, counted, feedback }, { phone }) => {
    await phone.openAs('asha', { scene: way[0][0], tree: { breakingBarrierState: filmsSeen } });
    for (const [scene, does] of way) {
      // The same Next button serves many scenes, so a press before the arrival could land on the
      // page being left.
      await phone.arrivesAt(scene);
      await (typeof does === 'number' ? phone.goOn(does) : does(phone));
    }
    await phone.arrivesAt(feedback ? 'barrierFeedback' : 'barrierQuestion1');
    // Polled, because the slice may be stored a little after the scene has changed. Arrays have to
    // match in length here, so a barrier completed twice or a page saved twice fails as well.
    await expect
      .poll(() => sliceOf(phone))
      .toMatchObject({
        completedBarriers: [barrier],
        sectionCompletedList: [],
        savedBarrierPages: { [barrier]: [{ pageType: barrier }] },
      });
    // Storage holds text, so barrier thirteen has to reach '2'. A count that stays below or has
    // already gone past it fails once the patience of `until` runs out.
    await phone.untilStored('barrier_count', String(counted));
  },
);
