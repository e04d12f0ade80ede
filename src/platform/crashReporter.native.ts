import type * as Crashlytics from '@react-native-firebase/crashlytics';
import { TurboModuleRegistry } from 'react-native';

import { bareError, type BareError } from './bareError';
import type { CrashReporter } from './crashReporter.types';

const asError = ({ name, frames }: BareError): Error => {
  const error = new Error(name);
  error.name = name;
  error.stack = `${name}\n${frames}`;
  return error;
};

/** Builds without Google's service files leave the reporter out, and merely loading it would then fail. */
function loadCrashlytics() {
  if (!TurboModuleRegistry.get('NativeRNFBTurboCrashlytics')) return undefined;
  const module = require('@react-native-firebase/crashlytics') as typeof Crashlytics;
  const crashlytics = module.getCrashlytics();
  // Now the library itself reports each error that nobody caught, and would send its message along.
  const reportUncaught = ErrorUtils.getGlobalHandler();
  if (!__DEV__) ErrorUtils.setGlobalHandler((error, isFatal) => reportUncaught(asError(bareError(error)), isFatal));
  return { module, crashlytics };
}

const reporter = loadCrashlytics();

export const crashReporter: CrashReporter = {
  log: (line) => reporter?.module.log(reporter.crashlytics, line),
  report: (error) => reporter?.module.recordError(reporter.crashlytics, asError(error)),
};
