import type { ReactNode } from 'react';
import { Modal } from 'react-native';

type TopLayerProps = { children: ReactNode; onRequestClose: () => void };

/** Lies above everything, also above dialogs that were opened before it. */
export function TopLayer({ children, onRequestClose }: TopLayerProps) {
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent onRequestClose={onRequestClose}>
      {children}
    </Modal>
  );
}
