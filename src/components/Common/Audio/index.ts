export { TrackControls } from './TrackControls';
