/*
 * Serves two places with one page, told apart by the identifier in the route. Both forms share
 * picture and title and differ in their text and in where they lead.
 */
import { BB7Motivating } from '@/assets/images/BreakingBarriers/BarrierSeven';
import { HtmlText } from '@/components/Common/HtmlText';
import { Art, Pages, Title } from '@/components/Common/Pages';
import { Translation } from '@/locales';
import { numberedTexts } from '@/locales/numberedTexts';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { Themes } from '@/theme';

const words = numberedTexts('components_BreakingBarriers_BarrierSeven_BarrierSevenMotivating_data_');

const content = (html: string) => (
  <>
    <Art of={BB7Motivating} line={69} />
    <Title>
      {Translation('components_BreakingBarriers_BarrierSeven_BarrierSevenMotivating_BarrierSevenMotivating_1')}
    </Title>
    <HtmlText align="center" html={html} />
  </>
);

/**
 * Used in both directions: as next before the song and as previous after it.
 */
const toSong = { push: Scenes.BARRIER_SEVEN_GEM } as const;

/**
 * The keys are the identifiers that routes pass in, so renaming one breaks the screens that link
 * here. Going back from quid2 opens the song, not quid1.
 */
const steps = {
  quid1: { content: content(words(1)), next: toSong },
  quid2: { content: content(words(2)), previous: toSong, next: { push: Scenes.BARRIER_SEVEN_ENDING } },
} as const;

/** The page before the song, or the one after it. */
export const BarrierSevenMotivating = ({ questionIdentifier }: { questionIdentifier: keyof typeof steps }) => (
  <Pages steps={steps} start={questionIdentifier} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
);
