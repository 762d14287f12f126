import type { ReactNode } from 'react';
import { Modal } from '@/platform/display/Modal';

export type WindowOverlayProps = { children: ReactNode; onClose: () => void };

/** Lies over everything else on the phone's screen, open modals included. */
export const WindowOverlay = ({ children, onClose }: WindowOverlayProps) => (
  <Modal
    visible
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    animationType="fade"
    supportedOrientations={['portrait', 'landscape']}
    onRequestClose={onClose}
  >
    {children}
  </Modal>
);
