import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, type ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- The one place for it.
import { Modal } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useKeptFocus } from './useKeptFocus';
import { useWindowEdges } from './windowEdges';

export type TopLayerProps = {
  children: ReactNode;
  /** Runs on the back key, on Escape and on the gesture that screen readers have for it. */
  onRequestClose?: () => void;
  animationType?: 'none' | 'fade' | 'slide';
  'aria-label'?: string;
};

/**
 * Lies above everything, also above layers that were opened before it. Draw it only while it is open. A layer of a
 * screen shows only while that screen does: a link may open another meanwhile.
 */
export const TopLayer = (props: TopLayerProps) =>
  use(NavigationContext) ? <ScreenLayer {...props} /> : <Layer {...props} isShown />;

const ScreenLayer = (props: TopLayerProps) => <Layer {...props} isShown={useIsFocused()} />;

function Layer({ children, isShown, ...props }: TopLayerProps & { isShown: boolean }) {
  useKeptFocus(props['aria-label']);
  return (
    <Modal visible={isShown} transparent statusBarTranslucent navigationBarTranslucent {...props}>
      <SafeAreaInsetsContext value={useWindowEdges()}>{children}</SafeAreaInsetsContext>
    </Modal>
  );
}
