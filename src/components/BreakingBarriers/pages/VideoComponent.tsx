/*
 * Builds one page from a caption and a film, whose id it looks up by name in VideoUrls.
 */
import { CustomVideo, VideoUrls } from '@/components/Common/CustomVideo';
import { Paragraph } from '@/components/Common/Pages';
import { BarrierPages, type Onward } from './BarrierPages';

interface Props extends Onward {
  caption: string;
  /**
   * Limited to the keys of VideoUrls, so a misspelt name fails to compile and the lookup below
   * finds an entry.
   */
  video: keyof typeof VideoUrls;
  onVideoStart?: () => void;
}

/** A caption above a film. Next never waits for it. */
export const VideoComponent = ({ caption, video, onVideoStart, ...onward }: Props) => {
  const page = (
    <>
      <Paragraph>{caption}</Paragraph>
      <CustomVideo url={VideoUrls[video].youtubeId} onVideoStart={onVideoStart} />
    </>
  );
  return <BarrierPages {...onward} pages={[page]} />;
};
