/*
 * Shows the one intro page of the little acts and sets the stored sync date to a month ago when it
 * mounts. Going on from the page clears the stored intro flag, and the parent that reads this flag
 * then draws the progress screen in its place.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { Lil_Acts_Intro } from '@/assets/images/LittleActs/pages';
import { Art, Bold, Pages, Paragraph } from '@/components/Common/Pages';
import { AppText, Heading } from '@/components/Common/Text';
import { numberedTexts } from '@/locales/numberedTexts';
import { useScreenFrame } from '@/navigation/useScreenFrame';
import { aMonthAgo, setLittleActsApiSyncDate, setLittleActsShowMainIntro } from '@/state';
import { Colors, inkOn, text } from '@/theme';

const says = numberedTexts('components_LittleActs_LittleActsIntro_LittleActsIntro_');

export const LittleActsIntro = () => {
  useScreenFrame({ source: 'src/components/LittleActs/LittleActsIntro' });
  const dispatch = useDispatch();
  // Whoever names a month that is over gets a list.
  useEffect(() => setLittleActsApiSyncDate(aMonthAgo())(dispatch), [dispatch]);

  const content = (
    <>
      <Art of={Lil_Acts_Intro} size="large" line={31} />
      <Heading style={[text.title, text.centred, { color: inkOn(Colors.WHITE, Colors.ORANGE) }]}>{says(1)}</Heading>
      <Paragraph>
        <Bold>{says(2)}</Bold>
      </Paragraph>
      <AppText style={[text.small, text.centred]}>{says(3)}</AppText>
    </>
  );
  // No further step is named, because clearing the flag takes this whole component off the screen.
  // The setter is called in two stages, first with its value and then with `dispatch`.
  const next = () => setLittleActsShowMainIntro(false)(dispatch);
  return <Pages start="intro" color={Colors.ORANGE} steps={{ intro: { content, next } }} />;
};
