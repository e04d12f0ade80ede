export { TrackControls } from './TrackControls';
export { privateTrack } from './privateTrack';
