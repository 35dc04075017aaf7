/*
 * Draws the frame that the steps of a change share: a sheet sliding up from the bottom of the
 * window, with a heading, the content of the step and a spinner. It keeps no state, and closing is
 * left to `onClose`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { AlertTriangle } from '@/components/ui/icons/AlertTriangle';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useWindowEdges } from '@/components/ui/windowEdges';

type ChangeSheetProps = {
  /**
   * Serves as the heading and also as the name of the overlay.
   */
  title: string;
  isWarning?: boolean;
  isWaiting: boolean;
  /**
   * Comes last in the style array, so a `maxHeight` given here replaces the usual limit, while a
   * plain `height` stays subject to it.
   */
  style?: StyleProp<ViewStyle>;
  onClose: () => void;
  children: ReactNode;
};

/** The sheet in which an order is changed. */
export function ChangeSheet({ title, isWarning, isWaiting, style, onClose, children }: ChangeSheetProps) {
  // The sheet takes at most 85% of the window: 680 of 800. The hook renders again when the window
  // changes size.
  const { height } = useWindowDimensions();
  // Added to the padding of 16, so an edge of 34 gives 50.
  const { bottom } = useWindowEdges();
  return (
    <Overlay
      darkness={0.6}
      backdropID="button-bottomPopup"
      name={title}
      onClose={onClose}
      animationType="slide"
      style={styles.layer}
    >
      <KeyboardRoom style={styles.room}>
        <View style={[styles.sheet, { maxHeight: height * 0.85, paddingBottom: 16 + bottom }, style]}>
          <View style={styles.header}>
            {isWarning && <AlertTriangle />}
            <Text role="heading" aria-level={2} style={styles.title}>
              {title}
            </Text>
          </View>
          {children}
          <Spinner visible={isWaiting} />
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  room: { ...viewStyles.sheetColumn, flexShrink: 1, justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    flexShrink: 1,
    gap: 12,
    paddingTop: 16,
    overflow: 'hidden',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { ...fonts.IBMPlexSansSemiBold(16), flexShrink: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
});
