import { Modal } from '@/platform/modal';
import type { LayerProps } from './Layer.types';

/** Lies over everything else. */
export const Layer = ({ isVisible, children }: LayerProps) => (
  <Modal transparent visible={isVisible} animationType="fade">
    {children}
  </Modal>
);
