/*
 * Describes the self-help module once, as data: its name, colours, levels, introduction and
 * closing text. The screens of the module import the resulting object and take their colour, their
 * way to the menu and the level cards from it.
 */
import { BAIcon1, BAIcon2, BAIcon3 } from '@/assets/images/BehaviouralActivation/icons';
import { BAIntro1, BAIntro2, BAIntro3, BAIntro4 } from '@/assets/images/BehaviouralActivation/intro';
import { selfHelpModule } from '@/components/Common/SelfHelp/module';
import { picturePages } from '@/components/Common/SelfHelp/picturePages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { BehaviouralActivationTelemetryPageTime as Pages } from '@/telemetry/names';
import { Colors } from '@/theme';

/**
 * Each of these three is bound to one key prefix, so the calls below give just the number of a
 * text.
 */
const words = numberedTexts('components_BehaviouralActivation_BehaviouralActivationData_');
const says = numberedTexts('picture_BAIntro_');
const quit = numberedTexts('components_BehaviouralActivation_BALevel1_BAUnit1_BAIntro_');

/**
 * Screens read this object while their own code loads. An import from here back to one of them
 * would form a cycle, in which the object may not be set yet. The order of `levels` is the order
 * of the levels.
 */
export const behaviouralActivationModule = selfHelpModule({
  home: 'HOME_BA',
  name: words(7),
  color: Colors.MANTIS,
  trackColor: Colors.FEIJOA,
  levels: [
    { text: words(1), icon: BAIcon1 },
    { text: words(3), icon: BAIcon2 },
    { text: words(5), icon: BAIcon3 },
  ],
  completed: Translation('components_BehaviouralActivation_BALevel2_BAReportCard_BAReportCard_1'),
  intro: {
    pages: picturePages([
      { picture: BAIntro1, caption: says(1) },
      { picture: BAIntro2, caption: says(2) },
      { picture: BAIntro3, caption: says(3) },
      { picture: BAIntro4, caption: says(4) },
    ]),
    quit: { title: quit(1), goOn: quit(2), leave: quit(3) },
    backKey: 'stays',
    page: Pages.BEHAVIOURALACTIVATION_INTRO_TIME,
  },
});
