import { version } from '../package.json';

const LOCAL_BACKEND = 'http://localhost:4649';

/** In the browser everything local comes from where the page came from. */
const ownOrigin = typeof window === 'undefined' ? undefined : window.location?.origin;

const backendHost = process.env.EXPO_PUBLIC_BACKEND_HOST || ownOrigin || LOCAL_BACKEND;

/**
 * Every setting of a build. Each comes from the variable of its name, explained in `.env.example`; the
 * defaults run the app on one computer. The variables must be written out in full to reach the bundle.
 */
export const config = {
  /** As the app stores and the backend know it, such as "4.49". */
  appVersion: version.split('.').slice(0, 2).join('.'),
  /** The day this version came out, such as "2026-12-28". */
  releaseDate: process.env.EXPO_PUBLIC_RELEASE_DATE || '2026-12-28',
  backendHost,
  contentHost: process.env.EXPO_PUBLIC_CONTENT_HOST || backendHost,
  worksheetHost: process.env.EXPO_PUBLIC_WORKSHEET_HOST || backendHost,
  /** Holds the sections "#privacy" and "#deleteAccount". */
  webSite: process.env.EXPO_PUBLIC_WEB_SITE || `${backendHost}/site.html`,
  storePage: process.env.EXPO_PUBLIC_STORE_PAGE || 'https://play.google.com/store/apps/details?id=org.pelorin.app',
  /** Videos that play in place of the app's own films. */
  videoIds: process.env.EXPO_PUBLIC_VIDEO_IDS || '',
  /** Without one, the app names no address. */
  contactEmail: process.env.EXPO_PUBLIC_CONTACT_EMAIL || undefined,
  videoLinkPrefix: process.env.EXPO_PUBLIC_VIDEO_LINK_PREFIX || 'https://youtu.be/',
  /** The whole addresses of the two word searches; without them, the backend's own. */
  wordSearches: {
    negative: process.env.EXPO_PUBLIC_WORD_SEARCH_NEGATIVE || undefined,
    positive: process.env.EXPO_PUBLIC_WORD_SEARCH_POSITIVE || undefined,
  },
  googleWebClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID || undefined,
  googleIosClientId: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID || undefined,
  /** Without a key, usage reports go to the local backend. */
  telemetryKey: process.env.EXPO_PUBLIC_TELEMETRY_KEY || undefined,
  telemetryHost: process.env.EXPO_PUBLIC_TELEMETRY_HOST || 'https://dc.services.visualstudio.com',
  /** Which phone the browser stands for. */
  browserPlatform: process.env.EXPO_PUBLIC_BROWSER_PLATFORM === 'ios' ? 'ios' : 'android',
} as const;
