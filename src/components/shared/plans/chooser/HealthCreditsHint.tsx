/*
 * Wraps whatever it is given in a touchable and anchors to it a popover that explains health
 * credits. One local boolean drives both the popover and the expanded state announced to screen
 * readers. A press only sets it to true; it goes back to false through the popover's `onClose`.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';

/** A press on what it wraps tells what health credits are. */
export function HealthCreditsHint({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AnchoredPopover
      anchor={
        <Touchable
          testID="button-healthCredits"
          accessibilityHint={common.whatIsHc}
          aria-expanded={isOpen}
          onPress={() => setIsOpen(true)}
        >
          {children}
        </Touchable>
      }
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      hasArrow
      style={styles.hint}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{common.whatIsHc}</Text>
        <Text style={styles.text}>
          {common.hcShort}
          <Text style={styles.strong}>{common.healthCredit}</Text>
          {common.hcInfo}
        </Text>
        <Text style={[styles.text, styles.strong]}>{common.hcToRupee}</Text>
      </View>
    </AnchoredPopover>
  );
}

/**
 * `strong` is nested in `text` or listed after it, because it brings only a font: line height and
 * colour come from `text`, and the later entry wins where both set the font.
 */
const styles = StyleSheet.create({
  hint: { width: 264, minHeight: 126, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 8 },
  texts: { gap: 4 },
  title: { ...fonts.IBMPlexSansSemiBold(13), color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(11), lineHeight: 14, color: colors.SHERPA_BLUE },
  strong: fonts.IBMPlexSansBold(11),
});
