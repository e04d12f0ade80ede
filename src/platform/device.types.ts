export interface Device {
  /** The browser passes for an Android phone, or for an iPhone with `?platform=ios` in its address. */
  platform: 'android' | 'ios';
  model: string;
  systemVersion: string;
  /** Android's number for its set of features; null elsewhere. */
  apiLevel: number | null;
}
