export interface DocumentFrameProps {
  /** Where the PDF lies. */
  address: string;
  title: string;
  onReport: (report: 'shown' | 'unreachable') => void;
}
