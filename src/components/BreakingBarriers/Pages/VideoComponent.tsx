/*
 * Builds one page from a caption and a film in the feature's colour, and lets BarrierPages handle
 * Next.
 */
import { CustomVideo, type VideoName } from '@/components/Common/CustomVideo';
import { Paragraph } from '@/components/Common/Pages';
import { Themes } from '@/theme';
import { BarrierPages, type Onward } from './BarrierPages';

interface Props extends Onward {
  caption: string;
  video: VideoName;
  /**
   * Taken out of the rest object and given to the player; BarrierPages does not receive it.
   */
  onVideoStart?: () => void;
}

/** A caption above a film. Next never waits for it. */
export const VideoComponent = ({ caption, video, onVideoStart, ...onward }: Props) => {
  const page = (
    <>
      <Paragraph>{caption}</Paragraph>
      <CustomVideo video={video} onVideoStart={onVideoStart} color={Themes.BREAKING_BARRIERS.MAIN_COLOR} />
    </>
  );
  return <BarrierPages {...onward} pages={[page]} />;
};
