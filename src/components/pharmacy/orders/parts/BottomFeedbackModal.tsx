import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { colors, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';

type BottomFeedbackModalProps = {
  name: string;
  modalVisible: boolean;
  close: () => void;
  children: ReactNode;
};

/** A white sheet at the bottom of the dimmed screen. */
export function BottomFeedbackModal({ name, modalVisible, close, children }: BottomFeedbackModalProps) {
  const { bottom } = useWindowEdges();
  if (!modalVisible) return null;
  return (
    <TopLayer aria-label={name} animationType="slide" onRequestClose={close}>
      <View
        // The sheet takes the focus first, not the area above it.
        tabIndex={-1}
        style={styles.layer}
      >
        <Touchable accessibilityLabel="Close" opacity={1} onPress={close} style={styles.above} />
        <KeyboardRoom style={styles.below}>
          {children}
          <View style={[styles.inset, { height: bottom }]} />
        </KeyboardRoom>
      </View>
    </TopLayer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, outlineStyle: 'solid', outlineWidth: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  above: { flex: 1 },
  // A third of the screen, or as much as the content needs.
  below: {
    flexShrink: 1,
    minHeight: '31.25%',
    maxHeight: '95%',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  inset: { ...viewStyles.sheetColumn, backgroundColor: colors.WHITE },
});
