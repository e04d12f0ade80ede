/*
 * Shows a filmed video as a message bubble in a chat, with a sheet that offers to attach the
 * member's report and another that plays the sound. The first sheet is open on arrival; tapping
 * the bubble opens the player. Attaching changes only what this page draws: the report appears in
 * the bubble.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/assets/images/icons/Icon';
import { TrackSheet } from '@/components/Common/Audio';
import { ScrollPage } from '@/components/Common/Screen';
import { Sheet } from '@/components/Common/Sheet';
import { Tap, TextButton } from '@/components/Common/Tap';
import { AppText } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { Colors, surface } from '@/theme';
import { useOwnReport } from '../Client/report';
import { BubbleFrame } from '../Conversation/MessageBubble';
import { Notice } from '../Conversation/notices';
import { ReportBox, ReportOffer } from '../Conversation/reports';
import { ACCENT, look } from '../look';
import { videoData, videoText } from '../texts';
import { PanelHeader } from './PanelHeader';

/** A video that was just filmed, of which the sound can be heard. The backend takes no videos, so it goes nowhere. */
export const VideoChatScreen = ({ videoFile }: { videoFile: string }) => {
  // One state for both sheets, so they cannot be open together: opening the player replaces the
  // other, and undefined means that none is open.
  const [sheet, setSheet] = useState<'ready' | 'player' | undefined>('ready');
  const report = useOwnReport();
  // Kept outside the sheet, so the choice outlasts its closing. The bubble also waits for `report`
  // itself, which may not be there yet.
  const [isAttached, attach] = useState(false);
  // Serves both sheets, as closing either one leaves the page without a sheet.
  const close = () => setSheet(undefined);
  // The player gets the video file itself as its source. A fixed id is enough, since this page has
  // a single track.
  const track = { id: 'trackId', url: videoFile, title: 'Video Session', artist: 'Pelorin Professional' };

  return (
    <View style={surface.fill}>
      <PanelHeader />
      <ScrollPage contentContainerStyle={look.page}>
        <BubbleFrame side="right" ground={Colors.FRENCH_PASS} caption={videoText(5)}>
          <Tap onPress={() => setSheet('player')} style={look.row}>
            <Icon name="video" size={28} color={ACCENT} />
            <AppText style={surface.fill}>{videoText(3)}</AppText>
          </Tap>
          {isAttached && report && <ReportBox report={report} />}
        </BubbleFrame>
        <Notice>{videoData(1)}</Notice>
      </ScrollPage>
      {sheet === 'ready' && (
        <Sheet title={videoData(2)} onClose={close}>
          <ReportOffer report={report} isAttached={isAttached} attach={attach} label={videoData(3)} />
          <TextButton text={Translation('component_key_OKAY')} color={ACCENT} onPress={close} />
        </Sheet>
      )}
      {sheet === 'player' && (
        <TrackSheet title={videoText(3)} track={track} ground={Colors.CHETWODE_BLUE} onClose={close} />
      )}
    </View>
  );
};
