/*
 * One contract for the native and the web layer, so `Dialog` can draw either without knowing
 * which.
 */
import type { ReactNode } from 'react';

export interface LayerProps {
  isVisible: boolean;
  children: ReactNode;
}
