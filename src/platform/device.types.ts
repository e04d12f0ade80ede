/** The browser passes for one of the two. */
export type PlatformName = 'android' | 'ios';

export interface Device {
  model: string;
  systemVersion: string;
  /** Android's number for its set of features; null elsewhere. */
  apiLevel: number | null;
}
