import { useEffect, useState } from 'react';
import type { DocumentFrameProps } from './documentFrame.types';

/**
 * A web page that may run its scripts, and can reach nothing of the app. It is asked for once beforehand: a frame
 * would show the browser's own error page and report nothing. Of another host we learn only that it answers.
 */
export const PageFrame = ({ address, title, onReport }: DocumentFrameProps) => {
  const [answers, setAnswers] = useState(false);

  useEffect(() => {
    const stop = new AbortController();
    fetch(address, { mode: 'no-cors', credentials: 'omit', referrerPolicy: 'no-referrer', signal: stop.signal }).then(
      ({ ok, type }) => (ok || type === 'opaque' ? setAnswers(true) : onReport('unreachable')),
      () => stop.signal.aborted || onReport('unreachable'),
    );
    return () => stop.abort();
  }, [address, onReport]);

  return answers ? (
    <iframe
      title={title}
      src={address}
      sandbox="allow-scripts"
      referrerPolicy="no-referrer"
      onLoad={() => onReport('shown')}
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  ) : null;
};
