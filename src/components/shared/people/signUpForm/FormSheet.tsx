/*
 * Frames a form as a sheet at the bottom of a dimmed layer, with a title, a standard subtitle and
 * a close icon above the children. It does not track whether it is open: both ways out only call
 * the parent, which has to stop rendering it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Remove } from '@/components/ui/icons/Remove';
import { KeyboardRoom } from '@/components/ui/KeyboardRoom';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { TopLayer } from '@/components/ui/TopLayer';
import { Touchable } from '@/components/ui/Touchable';
import { useWindowEdges } from '@/components/ui/windowEdges';
import { registerationScreenData as texts } from '@/config/strings/signUp';
import { generateTestID } from '@/helpers/testId';

type FormSheetProps = PropsWithChildren<{
  /**
   * Serves as the visible heading and as the accessible name of the layer.
   */
  title: string;
  /**
   * Kept apart from onDismiss, so the icon can do more than close the sheet.
   */
  onPressClose: () => void;
  /** Runs on the back key and on Escape. */
  onDismiss: () => void;
}>;

/**
 * Height before the bottom inset of the window is added.
 */
const HEIGHT = 520;

/** A sheet over the lower part of the dimmed screen. */
export function FormSheet({ title, onPressClose, onDismiss, children }: FormSheetProps) {
  // The inset is added to the height because the same amount is taken off again as padding. With a
  // window of 800 and an inset of 34 the sheet is min(554, 760) = 554 high, which leaves 520 for
  // header and children. In a window of 500 the limit of 95% applies and gives 475.
  const { height } = useWindowDimensions();
  const { bottom } = useWindowEdges();
  return (
    <TopLayer aria-label={title} animationType="fade" onRequestClose={onDismiss}>
      <KeyboardRoom style={styles.backdrop}>
        <View
          style={[styles.sheet, { height: Math.min(HEIGHT + bottom, height * 0.95), paddingBottom: bottom }]}
        >
          <View style={styles.header}>
            <View style={styles.titles}>
              <Text role="heading" aria-level={2} style={styles.title}>
                {title}
              </Text>
              <Text style={styles.subtitle}>{texts.headerTwoHeading}</Text>
            </View>
            <Touchable
              {...generateTestID('button-Remove')}
              accessibilityLabel="Close"
              hitSlop={20}
              onPress={onPressClose}
            >
              <Remove style={styles.close} />
            </Touchable>
          </View>
          {children}
        </View>
      </KeyboardRoom>
    </TopLayer>
  );
}

/**
 * The backdrop pushes the sheet to its lower edge, and flexShrink lets the sheet fall below its
 * set height when the backdrop has less room.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    ...viewStyles.sheet,
    flexShrink: 1,
    alignSelf: 'center',
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingHorizontal: 20,
    paddingTop: 20,
    paddingBottom: 8,
  },
  titles: { flex: 1 },
  title: { ...fonts.IBMPlexSansSemiBold(18), lineHeight: 26, color: colors.SHERPA_BLUE },
  subtitle: { ...fonts.IBMPlexSansRegular(13), lineHeight: 20, color: colors.SHERPA_BLUE },
  close: { width: 20, height: 20 },
});
