/*
 * Shows one of two films with its caption and records in the store that it was started. The two
 * scene components pick the film and turn their inputs into the way onward, and `FollowingVideo`
 * does the rest.
 */
import { useDispatch } from 'react-redux';
import { Translation } from '@/locales';
import { setClientVideoWatched, setExpertVideoWatched } from '@/state';
import type { Onward } from '../Pages/BarrierPages';
import { VideoComponent } from '../Pages/VideoComponent';
import { whatsNextInTransit, type AfterBarrierInputs } from '../whatsNext';

/**
 * `as const` keeps the video names as literal types instead of plain strings.
 */
const videos = {
  expert: {
    caption: Translation('components_BreakingBarriers_BarrierExpertVideo_data_1'),
    video: 'EXPERT_VIDEO_V3',
    setWatched: setExpertVideoWatched,
  },
  client: {
    caption: Translation('components_BreakingBarriers_BarrierClientVideo_data_1'),
    video: 'CLIENT_VIDEO',
    setWatched: setClientVideoWatched,
  },
} as const;

/** One of the two films that follow every barrier until they have been started once, here or within a barrier. */
export const FollowingVideo = ({ of, next }: Onward & { of: keyof typeof videos }) => {
  const dispatch = useDispatch();
  // `setWatched` is taken out here, so that just the caption and the video are spread into the
  // player's props.
  const { setWatched, ...page } = videos[of];
  // Starting is enough: a film broken off halfway counts as watched. `setWatched(true)` gives a
  // function, which is then called with `dispatch`.
  return <VideoComponent {...page} onVideoStart={() => setWatched(true)(dispatch)} next={next} />;
};

export const BarrierExpertVideo = ({ nextSceneResult }: AfterBarrierInputs) => (
  <FollowingVideo of="expert" next={whatsNextInTransit(nextSceneResult)} />
);

export const BarrierClientVideo = ({ nextSceneResult }: AfterBarrierInputs) => (
  <FollowingVideo of="client" next={whatsNextInTransit(nextSceneResult)} />
);
