/*
 * Draws the common frame of the sort and filter sheets: a header with the heading, a button to
 * clear and a cross, then the caller's content, then the button to confirm. It holds no choice
 * itself. Each press goes straight to a callback, and whoever draws the frame decides what is kept
 * and when the sheet goes away.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Overlay } from '@/components/ui/Overlay';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { diagnosticsSortFilter } from '@/config/strings/labTests';
import { generateTestID } from '@/helpers/testId';

type SheetFrameProps = {
  heading: string;
  onPressClearAll: () => void;
  /**
   * Serves both the cross and the `onClose` of the overlay, so both ways of leaving do the same.
   */
  onPressCross: () => void;
  /** Undefined while there is nothing to confirm. */
  onPressDone?: () => void;
  children: ReactNode;
  /**
   * Comes after the sheet's own style and so overrides it; the overlays set their heights with it.
   */
  style?: StyleProp<ViewStyle>;
};

/** A sheet from below with a choice, which counts once it is confirmed. */
export function SheetFrame({ heading, onPressDone, children, style, ...props }: SheetFrameProps) {
  // Added to the 12 below the button: an edge of 34 gives a padding of 46, which keeps the button
  // above it.
  const { bottom } = useWindowEdges();
  return (
    <Overlay
      darkness={0.6}
      name={heading}
      onClose={props.onPressCross}
      animationType="slide"
      style={styles.layer}
    >
      <KeyboardRoom style={styles.room}>
        <View style={[styles.sheet, style]}>
          <View style={styles.header}>
            <Text role="heading" aria-level={2} style={styles.heading}>
              {heading}
            </Text>
            <TextButton
              title={diagnosticsSortFilter.clearAll}
              testID="sheetClearAll"
              onPress={props.onPressClearAll}
            />
            <Touchable
              {...generateTestID('button-cross')}
              accessibilityLabel="Close"
              onPress={props.onPressCross}
            >
              <Text style={styles.cross}>{diagnosticsSortFilter.cross}</Text>
            </Touchable>
          </View>
          <Separator />
          <View style={styles.body}>{children}</View>
          <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
            <Button title={diagnosticsSortFilter.done} disabled={!onPressDone} onPress={onPressDone} />
          </View>
        </View>
      </KeyboardRoom>
    </Overlay>
  );
}

/**
 * The room, the sheet and the body may all shrink, while the header and the foot do not. When
 * space runs short, the content gives way and the buttons stay in view.
 */
const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  room: { ...viewStyles.sheetColumn, flexShrink: 1, justifyContent: 'flex-end' },
  sheet: {
    ...viewStyles.sheet,
    flexShrink: 1,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 20, padding: 16 },
  heading: { ...fonts.IBMPlexSansSemiBold(16), flex: 1, lineHeight: 22, color: colors.SHERPA_BLUE },
  cross: { ...fonts.IBMPlexSansBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  body: { flexGrow: 1, flexShrink: 1 },
  foot: { paddingHorizontal: 20, paddingTop: 8 },
});
