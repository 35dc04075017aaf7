/*
 * Wraps its children in a press target and explains health credits in a popover attached to them.
 * Pressing sets `isOpen`, which shows the popover, and its request to close resets it. The outer
 * `View` exists to be measured: `collapsable={false}` keeps Android from flattening it away, which
 * would leave the popover without a position.
 */
import { useRef, useState, type Component, type ComponentRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import Popover from 'react-native-popover-view';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

/** A press on what it wraps tells what health credits are. */
export function HealthCreditsHint({ children }: { children: ReactNode }) {
  // Handed to the popover as a ref, not as an element, so the popover reads the view when it needs
  // to measure. The cast below only bridges the types.
  const anchor = useRef<ComponentRef<typeof View>>(null);
  // The popover does not close by itself: without `onRequestClose` setting this to false it would
  // stay visible.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <View
        // Kept when it goes: the popover measures its anchor for a while after it has closed.
        ref={(view) => {
          if (view) anchor.current = view;
        }}
        collapsable={false}
      >
        <Touchable
          testID="button-healthCredits"
          accessibilityHint={common.whatIsHc}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(true)}
        >
          {children}
        </Touchable>
      </View>
      <Popover
        from={anchor as unknown as RefObject<Component>}
        isVisible={isOpen}
        onRequestClose={() => setIsOpen(false)}
        backgroundStyle={styles.background}
        popoverStyle={styles.hint}
      >
        <Text {...generateTestID(common.whatIsHc)} style={styles.title}>
          {common.whatIsHc}
        </Text>
        <Text style={styles.text}>
          {common.hcShort}
          <Text style={styles.strong}>{common.healthCredit}</Text>
          {common.hcInfo}
        </Text>
        <Text style={[styles.text, styles.strong]}>{common.hcToRupee}</Text>
      </Popover>
    </>
  );
}

/**
 * `strong` comes after `text` or nested inside it, so the bold font applies while the line height
 * and the colour of `text` remain.
 */
const styles = StyleSheet.create({
  background: { backgroundColor: 'transparent' },
  hint: {
    width: 264,
    gap: 4,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
    boxShadow: '0 4px 12px rgba(2, 71, 91, 0.3)',
  },
  title: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(11),
});
