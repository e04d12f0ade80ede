/** What the embedded player reports. */
export type VideoReport =
  | 'ready'
  | 'playing'
  | 'buffering'
  | 'paused'
  | 'ended'
  | 'removed'
  | 'fullScreen'
  | 'smallScreen';

export interface VideoFrameProps {
  /** The video's id on the video site. */
  id: string;
  title: string;
  onReport: (report: VideoReport) => void;
}
