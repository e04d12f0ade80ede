export interface DocumentFrameProps {
  /** Where the PDF or the page lies. */
  address: string;
  title: string;
  onReport: (report: 'shown' | 'unreachable') => void;
}
