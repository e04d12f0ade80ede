/*
 * Films a video with the device camera and passes its address on to the video chat scene. The
 * footer panel follows videoFile: while it is undefined the button calls film, and once a capture
 * has stored an address the button pushes the next scene with it. This page owns the recording and
 * discards it on unmount, so the next scene can count on the file only while this page stays
 * mounted beneath it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { HelpNow } from '@/components/Common/HelpNow';
import { ScrollPage } from '@/components/Common/Screen';
import { TextButton } from '@/components/Common/Tap';
import { AppText, Heading } from '@/components/Common/Text';
import { Translation } from '@/locales';
import { NavigationScenes as Scenes } from '@/navigation/NavigationScenes';
import { router } from '@/navigation/router';
import { captureVideo } from '@/platform/camera';
import { discardRecording } from '@/platform/recordedFile';
import { showAlert } from '@/state/alerts';
import { ACCENT, look } from '../look';
import { SupportScript } from '../Recorder/SupportScript';
import { videoData } from '../texts';

const LONGEST_SECONDS = 114;

export const VideoRecordScreen = () => {
  const [videoFile, setVideoFile] = useState<string>();
  // Nothing leads back to a video once this page is closed.
  useEffect(() => (videoFile ? () => discardRecording(videoFile) : undefined), [videoFile]);

  const film = async () => {
    // A rejected capture, whatever its cause, becomes the value 'refused' and leads to the alert.
    // 'cancelled' changes nothing, so the button stays ready for another try. The const assertion
    // keeps 'refused' a literal type, which lets the last branch narrow captured to the object
    // that has an address.
    const captured = await captureVideo(LONGEST_SECONDS).catch(() => 'refused' as const);
    if (captured === 'refused') {
      showAlert({ title: Translation('connect_no_camera'), message: Translation('connect_allow_camera') });
    } else if (captured !== 'cancelled') setVideoFile(captured.address);
  };

  const camera = (
    <View style={look.panel}>
      {videoFile ? (
        <>
          <AppText>{videoData(2)}</AppText>
          <TextButton
            text={Translation('component_key_NEXT')}
            color={ACCENT}
            onPress={() => router.push(Scenes.PROFESSIONAL_CONNECT_USER_SIDE_VIDEO_CHAT_SCREEN, { videoFile })}
          />
        </>
      ) : (
        <TextButton text={Translation('connect_open_camera')} color={ACCENT} onPress={film} />
      )}
    </View>
  );

  return (
    <ScrollPage contentContainerStyle={look.page} footer={camera}>
      <Heading>{Translation('components_ProfessionalConnect_UserSide_VideoRecordScreen_VideoRecordScreen_3')}</Heading>
      <AppText>{Translation('components_ProfessionalConnect_UserSide_VideoRecordScreen_data_10')}</AppText>
      <HelpNow />
      <SupportScript />
    </ScrollPage>
  );
};
