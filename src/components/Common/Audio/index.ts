export { TrackControls } from './TrackControls';
export { TrackSheet } from './TrackSheet';
export { privateTrack } from './privateTrack';
