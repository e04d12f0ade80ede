import type * as Crashlytics from '@react-native-firebase/crashlytics';
import { TurboModuleRegistry } from 'react-native';

import type { CrashReporter } from './crashReporter.types';

/** Builds without Google's service files leave the reporter out, and merely loading it would then fail. */
function loadCrashlytics() {
  if (!TurboModuleRegistry.get('NativeRNFBTurboCrashlytics')) return undefined;
  const module = require('@react-native-firebase/crashlytics') as typeof Crashlytics;
  return { module, crashlytics: module.getCrashlytics() };
}

const reporter = loadCrashlytics();

export const crashReporter: CrashReporter = {
  log: (line) => reporter?.module.log(reporter.crashlytics, line),
  report({ name, frames }) {
    if (!reporter) return;
    const error = new Error(name);
    error.name = name;
    error.stack = `${name}\n${frames}`;
    reporter.module.recordError(reporter.crashlytics, error);
  },
};
