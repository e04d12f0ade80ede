import { useRef, type ReactNode } from 'react';
import type { Track } from '@/platform/audio';
import { Sheet } from '../Sheet';
import { TrackControls } from './TrackControls';

interface Props {
  title: string;
  ground: string;
  /** Not there while its address is still asked for; the children stand in its place. */
  track?: Track;
  /** Gets a new address, where the old one may have run out. */
  onTryAgain?: () => void;
  onClose: () => void;
  children?: ReactNode;
}

/** A player over the page. A press on Play has opened it, so it plays as soon as it can, and only that once. */
export const TrackSheet = ({ title, ground, track, onTryAgain, onClose, children }: Props) => {
  const place = useRef({ position: 0, plays: true });
  return (
    <Sheet title={title} onClose={onClose}>
      {track ? <TrackControls track={track} ground={ground} place={place} onTryAgain={onTryAgain} /> : children}
    </Sheet>
  );
};
