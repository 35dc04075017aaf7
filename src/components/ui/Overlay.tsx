import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TopLayer } from './TopLayer';
import { TouchArea } from './Touchable';

type OverlayProps = {
  /** The dialog's name for screen readers: its visible title where it has one. */
  name: string;
  children: ReactNode;
  /** Runs on a tap beside the content, on the back key and on Escape. Without it only the content leads on. */
  onClose?: () => void;
  /** A tap beside the content changes nothing. */
  ignoresTaps?: boolean;
  /** The back key and Escape change nothing. */
  ignoresBackKey?: boolean;
  animationType?: 'none' | 'fade' | 'slide';
  /** How dark the screen gets beside the content: 1 is black. */
  darkness?: number;
  /** The name of what lies beside the content, for tests. */
  backdropID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Content in the middle of the dimmed screen. Draw it only while it is open. */
export function Overlay({
  name,
  children,
  onClose,
  ignoresTaps,
  ignoresBackKey,
  darkness = 0.5,
  ...props
}: OverlayProps) {
  return (
    <TopLayer
      aria-label={name}
      animationType={props.animationType ?? 'fade'}
      onRequestClose={ignoresBackKey ? undefined : onClose}
    >
      <View
        // Takes the first focus, in place of the backdrop.
        tabIndex={-1}
        style={[styles.layer, { backgroundColor: `rgba(0, 0, 0, ${darkness})` }, props.style]}
      >
        <TouchArea
          testID={props.backdropID ?? 'overlay-backdrop'}
          onPress={ignoresTaps || !onClose ? undefined : () => onClose()}
          style={StyleSheet.absoluteFill}
        />
        {children}
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
