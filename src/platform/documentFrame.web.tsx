import { useEffect, useState } from 'react';
import { Colors, Fonts, space } from '@/theme';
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
        if (!navigator.pdfViewerEnabled) onReport('shown');
      },
      () => stop.signal.aborted || onReport('unreachable'),
    );
    return () => {
      stop.abort();
      if (copy) URL.revokeObjectURL(copy);
    };
  }, [address, onReport]);

  if (!shown) return null;
  // A phone's browser draws no PDF inside a page: its frame would stay empty and never say that it has loaded.
  if (!navigator.pdfViewerEnabled) {
    return (
      <a title={title} href={shown} download={`${title}.pdf`} style={file}>
        {title} (PDF)
      </a>
    );
  }
  return (
    <iframe
      title={title}
      src={`${shown}#toolbar=0&navpanes=0&view=FitH`}
      onLoad={() => onReport('shown')}
      style={{ border: 0, width: '100%', height: '100%' }}
    />
  );
};

const file = {
  margin: 'auto',
  padding: space.l,
  textAlign: 'center',
  fontFamily: Fonts.POPPINS_REGULAR,
  color: Colors.CHETWODE_BLUE,
} as const;
