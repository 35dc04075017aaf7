import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { use, type ReactNode } from 'react';
// oxlint-disable-next-line no-restricted-imports -- The one place for it.
import { Modal, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { target } from '@/platform/os';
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

function Layer({ children, isShown, 'aria-label': name, ...props }: TopLayerProps & { isShown: boolean }) {
  useKeptFocus(name);
  return (
    <Modal
      visible={isShown}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={target === 'web' ? name : undefined}
      {...props}
    >
      {/* Android's dialogs have no name: it is the first thing in them that TalkBack reads. */}
      {target !== 'web' && !!name && (
        <View aria-label={name} collapsable={false} style={StyleSheet.absoluteFill} />
      )}
      <SafeAreaInsetsContext value={useWindowEdges()}>{children}</SafeAreaInsetsContext>
    </Modal>
  );
}
