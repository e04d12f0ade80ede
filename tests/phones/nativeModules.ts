/**
 * The native side of the app's libraries, by the name under which each library asks for it (look for
 * `requireNativeModule` or `TurboModuleRegistry` in its source). One more is one more line: `{}` will do until the app
 * needs an answer, since a method that is not named here does nothing. Native views need no line.
 */
import { answers, constants, fetchClasses, granted, keyValueDatabase, nativeClass } from './fakes';
import type { NativePhone } from './NativePhone';
import { networking, RECORDING } from './networking';
import { WINDOW } from './Screen';

/**
 * Keyed by the name that a library asks for; the value is whatever object stands in for the native
 * module.
 */
type Modules = Record<string, object>;

/**
 * Everything here closes over the one phone, so what a module changes can be read back there by a
 * visit. Mind when a value is read: the push token is chosen by platform while the modules are
 * built, whereas `getNetworkStateAsync` looks at `phone.network` each time it is asked.
 */
export const expoModules = (phone: NativePhone): Modules => ({
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoAudio: {
    AudioPlayer: audioPlayer(phone),
    AudioRecorder: audioRecorder(phone),
    AudioPlaylist: nativeClass(),
    getRecordingPermissionsAsync: granted,
    requestRecordingPermissionsAsync: granted,
  },
  ExpoBackgroundNotificationTasksModule: {},
  ExpoBadgeModule: {},
  ExpoDevice: { modelName: 'Node', osVersion: '15', platformApiLevel: 35 },
  ExpoFetchModule: fetchClasses((url, request) => phone.fetch(url, request)),
  ExpoImage: {},
  ExpoInAppUpdates: {
    // The promise stays open until somebody calls `phone.answerFromStore`, as
    // `updateIsOnlyOffered` does. A second check replaces that function, and the first promise can
    // then no longer be answered.
    checkForUpdate: () => new Promise((answer) => (phone.answerFromStore = answer)),
    startUpdate: () => phone.fault('An update that the library fetches restarts the app unasked'),
  },
  ExpoKeepAwake: {
    // Tags are counted, not calls: the same tag activated twice is let go by one `deactivate`.
    activate: async (tag: string) => phone.keptAwake.add(tag),
    deactivate: async (tag: string) => phone.keptAwake.delete(tag),
  },
  ExpoLocalization: { getLocales: () => [{ languageCode: 'en', regionCode: 'IN' }] },
  ExponentImagePicker: {
    requestCameraPermissionsAsync: granted,
    launchCameraAsync: answers({ assets: [{ uri: 'file:///cache/film.mp4' }] }),
  },
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: phone.network !== 'none' }) },
  ExpoNotificationCategoriesModule: {},
  ExpoNotificationChannelGroupManager: {},
  ExpoNotificationChannelManager: {},
  ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
  ExpoNotificationPresenter: {},
  ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: answers([]) },
  ExpoNotificationsEmitter: {
    // Reading does not use the tap up. The same identifier is given until
    // `clearLastNotificationResponse` removes it, and from then on the answer is null.
    getLastNotificationResponse: () =>
      phone.kept.tapped ? { notification: { request: { identifier: phone.kept.tapped, content: {} } } } : null,
    clearLastNotificationResponse: () => delete phone.kept.tapped,
  },
  ExpoNotificationsHandlerModule: {},
  ExpoPushTokenManager: { getDevicePushTokenAsync: answers(phone.platform === 'ios' ? 'apple-token' : 'push-token') },
  ExpoScreenOrientation: {},
  ExpoSecureStore: {
    // A key that was never set gives null instead of the map's undefined.
    getValueWithKeyAsync: async (key: string) => phone.kept.secrets.get(key) ?? null,
    // The value comes before the key here, the other way round from the map's own `set`.
    setValueWithKeyAsync: async (value: string, key: string) => phone.kept.secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => phone.kept.secrets.delete(key),
  },
  ExpoSplashScreen: { hide: () => (phone.showsSplash = false) },
  ExpoSQLite: { defaultDatabaseDirectory: '/documents/SQLite', ...keyValueDatabase(phone.kept.items) },
  ExpoStoreReview: { requestReview: answers() },
  FileSystem: {
    FileSystemDirectory: nativeClass(),
    FileSystemFile: class extends nativeClass() {
      constructor(private readonly address: string) {
        super();
      }
      get exists() {
        // A file exists unless it was deleted through this class, so an address that nobody ever
        // wrote counts as existing too.
        return !phone.deleted.includes(this.address);
      }
      /**
       * Appended at every call, so a file deleted twice is listed twice;
       * `voiceMessageIsUploadedAndLeavesNoFile` expects exactly one entry.
       */
      delete = () => phone.deleted.push(this.address);
      text = answers('# Packed\n\nWhat a file says that lies beside the code.');
    },
  },
  NotificationsServerRegistrationModule: {},
});

export const turboModules = (phone: NativePhone): Modules => ({
  ReactNativeBlobUtil: {
    ...constants({ DocumentDir: '/documents', CacheDir: '/cache' }),
    excludeFromBackupKey: async (url: string) => phone.notBackedUp.push(url),
    // The error goes to the callback before `stat` returns, whatever the path.
    stat: (_path: string, answer: (error: string) => void) => answer('It was never read'),
    unlink: (_path: string, answer: () => void) => answer(),
    fetchBlob: (...request: unknown[]) => {
      // The callback is the last argument, however many come before it. It is called only without
      // a network; on any other the request is left without an answer.
      if (phone.network === 'none') (request.at(-1) as (error: string) => void)('Unable to resolve host');
    },
  },
  RNCDatePicker: pickerDialog('dateSetAction'),
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCSafeAreaContext: constants({ initialWindowMetrics: { frame: { x: 0, y: 0, ...WINDOW }, insets: EDGES } }),
  RNCTimePicker: pickerDialog('timeSetAction'),
  RNCWebViewModule: {},
  RNGoogleSignin: {
    ...constants({}),
    configure: answers(),
    playServicesAvailable: answers(true),
    signIn: async () => {
      // A second sign-in without a `signOut` between them is recorded as a fault, because Google
      // would then not let the person choose another account.
      if (phone.knowsGoogleAccount) phone.fault('Google takes the account that it knows, and offers no other');
      phone.knowsGoogleAccount = true;
      return { user: {} };
    },
    signOut: async () => {
      phone.knowsGoogleAccount = false;
    },
    signInSilently: answers({ user: {} }),
    getTokens: async () => ({ idToken: phone.kept.googleAccount }),
  },
  ...(phone.platform === 'ios' && {
    NativeRNFBTurboApp: constants({
      NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } }],
      FIREBASE_RAW_JSON: '{}',
    }),
    NativeRNFBTurboMessaging: { ...constants({}), getToken: answers('push-token'), deleteToken: answers() },
  }),
  RNSModule: {},
  RNSVGRenderableModule: {},
  RNSVGSvgViewModule: {},
  ...reactNative(phone),
});

/**
 * Declared below its first mention, which works because `turboModules` reads it when called, after
 * the whole module has been evaluated. Its `top` also serves as the height of the status bar, so
 * the two agree.
 */
const EDGES = { top: 24, right: 0, bottom: 16, left: 0 };
const SIZE = { ...WINDOW, scale: 3, fontScale: 1 };
/**
 * Answers through the callback at once, for questions whose answer is no on either system.
 */
const no = (answer: (enabled: boolean) => void) => answer(false);

/** Android's dialog, in which the person takes what is offered. */
const pickerDialog = (action: string) => ({
  // The time that was offered comes back unchanged as the time picked, so the result depends on
  // what the app passes as `value`.
  open: async ({ value }: { value: number }) => ({ action, timestamp: value, utcOffset: 0 }),
});

const linking = (phone: NativePhone) => ({
  getInitialURL: answers(null),
  canOpenURL: answers(true),
  // Nothing is opened; the address is only noted, in order, for a visit to compare.
  openURL: async (url: string) => phone.opened.push(url),
});

/**
 * The platform is looked at once, while the object is built, and decides which system's names
 * exist at all. `linking` serves both, under `IntentAndroid` or `LinkingManager`.
 */
const reactNative = (phone: NativePhone): Modules => ({
  ...(phone.platform === 'android'
    ? {
        AccessibilityInfo: {
          isReduceMotionEnabled: no,
          // `isOn` is read at each question, so a visit may switch the reader midway. `announce`
          // below is taken once, when the modules are built.
          isTouchExplorationEnabled: (answer: (on: boolean) => void) => answer(phone.screenReader.isOn),
          announceForAccessibility: phone.screenReader.announce,
        },
        DeviceEventManager: {},
        IntentAndroid: linking(phone),
        SoundManager: {},
      }
    : {
        AccessibilityManager: {
          getCurrentReduceMotionState: no,
          getCurrentVoiceOverState: (answer: (on: boolean) => void) => answer(phone.screenReader.isOn),
          announceForAccessibilityWithOptions: phone.screenReader.announce,
        },
        KeyboardObserver: {},
        LinkingManager: linking(phone),
      }),
  Appearance: { getColorScheme: () => 'light' },
  AppState: constants({ initialAppState: 'active' }),
  DeviceInfo: constants({ Dimensions: { window: SIZE, screen: SIZE } }),
  ExceptionsManager: {},
  I18nManager: constants({ isRTL: false }),
  ImageLoader: {},
  [phone.platform === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: {
    // However long an animation was meant to last, it ends after 250 ms of the phone's clock. One
    // with `iterations` of -1 repeats for ever, so its `end` is not called.
    startAnimatingNode(_id: number, _node: number, { iterations }: { iterations: number }, end: (how: object) => void) {
      if (iterations !== -1) phone.clock.after(250, () => end({ finished: true }));
    },
  },
  NativeDOMCxx: { ...phone.screen.uiManager, ...phone.keyboard.places },
  NativeMicrotasksCxx: { queueMicrotask: (work: () => void) => void Promise.resolve().then(work) },
  NativeReactNativeFeatureFlagsCxx: {},
  Networking: networking(phone),
  PlatformConstants: constants({ Version: 35, osVersion: '18.0', reactNativeVersion: { major: 0, minor: 86 } }),
  SourceCode: constants({ scriptURL: 'file:///app/main.jsbundle' }),
  StatusBarManager: constants({ HEIGHT: EDGES.top }),
  Vibration: {},
});

/** As on a phone, it is heard until it is paused or released, and of no use once it is released. */
const audioPlayer = (phone: NativePhone) =>
  class extends nativeClass({ currentTime: 0, duration: 60, seekTo: answers(), setPlaybackRate() {} }) {
    /**
     * Goes from false to true once and never back; `sound` and the delayed status both depend on
     * it.
     */
    private isReleased = false;
    constructor() {
      super();
      // Makes a new player report `isLoaded` a millisecond later, although nobody has pressed
      // play.
      this.sound(false);
    }
    get playing() {
      return phone.sounding.has(this);
    }
    play = () => {
      // Thrown before `sound` is reached, so a refused player neither joins `phone.sounding` nor
      // emits a status.
      if (phone.isInCall) throw phone.error('The sound belongs to the call');
      this.sound(true);
    };
    pause = () => this.sound(false);
    /**
     * Does not go through `sound`, which would throw on a second release and would plan another
     * status on a first. Releasing twice changes nothing more.
     */
    override release() {
      phone.sounding.delete(this);
      this.isReleased = true;
    }
    private sound(playing: boolean) {
      if (this.isReleased) throw phone.error('The player was used after its release');
      // The set holds players, so playing one twice still counts as one sound, while two players
      // count as two.
      phone.sounding[playing ? 'add' : 'delete'](this);
      // Release is checked again when the timer fires, so a status that was on its way is dropped.
      // `playing` is what was asked for at the call, not what holds a millisecond later.
      phone.clock.after(1, () => this.isReleased || this.emit('playbackStatusUpdate', { playing, isLoaded: true }));
    }
  };

/** It listens until it is stopped or released, and knows nothing of its file once it is released. */
const audioRecorder = (phone: NativePhone) =>
  class extends nativeClass() {
    /**
     * The same address for every recorder. `networking` recognises it in a form and puts real
     * sound in its place.
     */
    uri?: string = RECORDING.uri;
    private since = 0;
    // The library wraps this one, and looks for it on the prototype.
    async prepareToRecordAsync() {}
    record = () => {
      // Counting starts afresh with each `record`; earlier stretches are not added up.
      this.since = phone.clock.now;
      phone.listening.add(this);
    };
    /**
     * `void` drops the boolean that `delete` returns, so the promise resolves to undefined.
     */
    stop = async () => void phone.listening.delete(this);
    get isRecording() {
      // Read from the phone, not from a flag of its own: when a visit clears `phone.listening`,
      // the recorder has stopped without `stop` being called.
      return phone.listening.has(this);
    }
    getStatus = () => {
      const { isRecording } = this;
      // Started at 1000 and asked at 6000, it gives 5000. Once it has stopped it gives 0, so the
      // length must be read while it still records.
      return { isRecording, durationMillis: isRecording ? phone.clock.now - this.since : 0 };
    };
    override release() {
      phone.listening.delete(this);
      // Whoever needs the address has to take it before the release.
      this.uri = undefined;
    }
  };
