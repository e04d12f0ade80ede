import * as Screen from 'expo-screen-orientation';

import { noteFailure } from './debugLog';

const atStart = Screen.getOrientationAsync().then(
  (orientation) => Screen.Orientation[orientation],
  () => Screen.Orientation[Screen.Orientation.UNKNOWN],
);

/** A browser only turns in full screen on a phone; elsewhere the wish comes to nothing. */
function lock(orientation: Screen.OrientationLock) {
  Screen.lockAsync(orientation).catch(noteFailure('The screen did not turn'));
}

/** Each lock holds for the whole app until the next. */
export class OrientationLock {
  static getInitialOrientation = () => atStart;
  static lockToPortrait = () => lock(Screen.OrientationLock.PORTRAIT_UP);
  static lockToLandscape = () => lock(Screen.OrientationLock.LANDSCAPE);
  static lockToLandscapeLeft = () => lock(Screen.OrientationLock.LANDSCAPE_LEFT);
  static lockToLandscapeRight = () => lock(Screen.OrientationLock.LANDSCAPE_RIGHT);
  static unlockAllOrientations = () => lock(Screen.OrientationLock.DEFAULT);
}
