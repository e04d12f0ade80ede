import { useEffect, useState } from 'react';
import type { DocumentFrameProps } from './documentFrame.types';

const load = async (address: string, signal: AbortSignal): Promise<Blob> => {
  const reply = await fetch(address, { signal });
  const document = await reply.blob();
  if (!reply.ok || document.type !== 'application/pdf') throw new Error('No document');
  return document;
};

/** Fetched first: a frame would show the browser's own error page and report nothing. */
export const DocumentFrame = ({ address, title, onReport }: DocumentFrameProps) => {
  const [shown, setShown] = useState<string>();

  useEffect(() => {
    const stop = new AbortController();
    let copy: string | undefined;
    load(address, stop.signal).then(
      (document) => {
        copy = URL.createObjectURL(document);
        setShown(copy);
      },
      () => stop.signal.aborted || onReport('unreachable'),
    );
    return () => {
      stop.abort();
      if (copy) URL.revokeObjectURL(copy);
    };
  }, [address, onReport]);

  return shown ? (
    <iframe
      title={title}
      src={`${shown}#toolbar=0&navpanes=0&view=FitH`}
      onLoad={() => onReport('shown')}
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  ) : null;
};
