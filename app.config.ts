import type { ExpoConfig } from 'expo/config';
import { withEntitlementsPlist } from 'expo/config-plugins';

import { version } from './package.json';

const { env } = process;

const googleServices = { android: env.GOOGLE_SERVICES_ANDROID, ios: env.GOOGLE_SERVICES_IOS };
const hasGoogleServices = Boolean(googleServices.android || googleServices.ios);
const iosClientId = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
const isBackendLocal = env.EXPO_PUBLIC_BACKEND_HOST?.startsWith('http://') ?? true;

const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
const buildNumber = major * 10_000 + minor * 100 + patch;

/** The cuts under each name that the app's styles use. */
const fonts = Object.entries({
  'Poppins-Regular': ['400Regular', '600SemiBold', '700Bold'],
  'Montserrat-Medium': ['500Medium'],
  'Montserrat-Bold': ['700Bold'],
}).map(([fontFamily, cuts]) => {
  const family = fontFamily.split('-')[0]!;
  const folder = `node_modules/@expo-google-fonts/${family.toLowerCase()}`;
  const file = (cut: string) => `${folder}/${cut}/${family}_${cut}.ttf`;
  return { fontFamily, fontDefinitions: cuts.map((cut) => ({ weight: parseInt(cut, 10), path: file(cut) })) };
});
/** An iPhone slants no letters by itself. */
const SLANTED = 'node_modules/@expo-google-fonts/poppins/400Regular_Italic/Poppins_400Regular_Italic.ttf';
const iosFonts = new Set([...fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)), SLANTED]);

const googlePlugins: NonNullable<ExpoConfig['plugins']> = [];
if (iosClientId) {
  const iosUrlScheme = iosClientId.split('.').reverse().join('.');
  googlePlugins.push(['@react-native-google-signin/google-signin', { iosUrlScheme }]);
}
if (hasGoogleServices) {
  googlePlugins.push(
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
  );
}
/** The crash reporter's libraries only link into an iPhone app that is built this way. */
const iosFrameworks = googleServices.ios
  ? { useFrameworks: 'static', forceStaticLinking: ['RNFBApp', 'RNFBCrashlytics', 'RNFBMessaging'] }
  : {};

/** Why the app asks for the microphone, in the language of the iPhone. */
const microphone = {
  en: 'Pelorin records the messages that you choose to speak.',
  hi: 'जो मैसेज आप बोलकर भेजना चाहें, Pelorin उन्हें रिकॉर्ड करता है।',
  kn: 'ನೀವು ಮಾತನಾಡಿ ಕಳಿಸಲು ಬಯಸುವ ಸಂದೇಶಗಳನ್ನು Pelorin ರೆಕಾರ್ಡ್ ಮಾಡುತ್ತದೆ.',
};

const camera: typeof microphone = {
  en: 'Pelorin uses the camera when you choose to record a video.',
  hi: 'जब आप वीडियो रिकॉर्ड करना चाहें, तब Pelorin कैमरा इस्तेमाल करता है।',
  kn: 'ನೀವು ವಿಡಿಯೋ ರೆಕಾರ್ಡ್ ಮಾಡಲು ಬಯಸಿದಾಗ Pelorin ಕ್ಯಾಮೆರಾ ಬಳಸುತ್ತದೆ.',
};

const INDIGO = '#46509E';
const CREAM = '#FBF1DF';

const config: ExpoConfig = {
  name: 'Pelorin',
  slug: 'pelorin',
  scheme: 'pelorin',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/app/icon.png',
  platforms: ['android', 'ios', 'web'],
  locales: Object.fromEntries(
    (['en', 'hi', 'kn'] as const).map((language) => [
      language,
      { ios: { NSMicrophoneUsageDescription: microphone[language], NSCameraUsageDescription: camera[language] } },
    ]),
  ),
  web: { bundler: 'metro', output: 'single', lang: 'en', favicon: './src/assets/app/icon.png' },
  android: {
    package: 'org.pelorin.app',
    versionCode: buildNumber,
    adaptiveIcon: { foregroundImage: './src/assets/app/adaptive-icon.png', backgroundColor: INDIGO },
    googleServicesFile: googleServices.android,
    // What people write here belongs to no cloud copy of their phone. For iPhones, see storage.native.ts.
    allowBackup: false,
    blockedPermissions: [
      // With it, a page that has a recording would switch a call to 14416 to the loudspeaker.
      'android.permission.MODIFY_AUDIO_SETTINGS',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.VIBRATE',
      'android.permission.USE_BIOMETRIC',
      'android.permission.USE_FINGERPRINT',
    ],
  },
  ios: {
    bundleIdentifier: 'org.pelorin.app',
    buildNumber: String(buildNumber),
    googleServicesFile: googleServices.ios,
    supportsTablet: false,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      // The app stays upright; only a video in full screen may turn it.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },
  // Tools that find a folder src/app take it for a router's, and announce it, unless it is named here.
  extra: { router: { root: 'src/app' } },
  plugins: [
    ['expo-splash-screen', { backgroundColor: CREAM, image: './src/assets/app/splash.png', imageWidth: 200 }],
    ['expo-font', { android: { fonts }, ios: { fonts: [...iosFonts] } }],
    ['expo-notifications', { color: INDIGO, icon: './src/assets/app/notification.png' }],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-audio', { microphonePermission: microphone.en }],
    [
      'expo-image-picker',
      { cameraPermission: camera.en, microphonePermission: microphone.en, photosPermission: false },
    ],
    // On a phone in Urdu the app is in English, and must not lie the other way round.
    ['expo-localization', { supportsRTL: false }],
    'expo-sqlite',
    ['expo-build-properties', { android: { usesCleartextTraffic: isBackendLocal }, ios: iosFrameworks }],
    ...googlePlugins,
  ],
};

/** Runs after the notifications plugin, which adds the right to push messages to every iPhone build. */
const withoutPush = (own: ExpoConfig) =>
  withEntitlementsPlist(own, (build) => {
    delete build.modResults['aps-environment'];
    return build;
  });

// Nothing is pushed without Google's service file, and a free Apple account may not sign an app with that right.
export default googleServices.ios ? config : withoutPush(config);
