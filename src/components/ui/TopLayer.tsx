import type { ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- The one place for it.
import { Modal } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeptFocus } from './useKeptFocus';
import { useLateTaps } from './useLateTaps';
import { useWindowEdges } from './windowEdges';

export type TopLayerProps = {
  children: ReactNode;
  /** Runs on the back key, on Escape and on the gesture that screen readers have for it. */
  onRequestClose?: () => void;
  animationType?: 'none' | 'fade' | 'slide';
  'aria-label'?: string;
};

/** Lies above everything, also above layers that were opened before it. Draw it only while it is open. */
export function TopLayer({ children, ...props }: TopLayerProps) {
  useLateTaps();
  useKeptFocus(props['aria-label']);
  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent {...props}>
      <SafeAreaInsetsContext value={useWindowEdges()}>{children}</SafeAreaInsetsContext>
    </Modal>
  );
}
