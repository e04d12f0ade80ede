export { secondsToDuration } from './secondsToDuration';
export { TrackControls } from './TrackControls';
export { useTrackPlayer } from './useTrackPlayer';
