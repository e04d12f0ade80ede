const { loadProjectEnv } = require('@expo/env');

loadProjectEnv(__dirname, { silent: true });

/** The crash reporter needs Google's service files, and stops an app from starting that was built without. */
const platforms = {
  ...(process.env.GOOGLE_SERVICES_ANDROID ? {} : { android: null }),
  ...(process.env.GOOGLE_SERVICES_IOS ? {} : { ios: null }),
};

module.exports = {
  dependencies: {
    '@react-native-firebase/app': { platforms },
    '@react-native-firebase/crashlytics': { platforms },
    // Android is handed the push service's token as it is, and two libraries would both answer its messages.
    '@react-native-firebase/messaging': { platforms: { ...platforms, android: null } },
  },
};
