import type { OpenScene } from '@/navigation/stack';

/** The browser's address bar shows the scene in sight. Phones have no address. */
export interface Address {
  /** A scene that the address asks for at the start, for development and the gallery. */
  askedScene: () => OpenScene | undefined;
  followAddress: () => void;
}
