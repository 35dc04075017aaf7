/*
 * Puts a small pressable icon into a bill line and hangs a popover with a title and a text on it.
 * One local flag drives both the popover and the expanded state that a screen reader is told.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnchoredPopover } from '@/components/ui/AnchoredPopover';
import { InfoIconBlue } from '@/components/ui/icons/InfoIconBlue';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { common } from '@/config/strings/common';
import { generateTestID } from '@/helpers/testId';

/** An icon that explains why a coupon changes the cashback. */
export function CashbackHint() {
  // A press only ever sets this to true. It goes back to false through onClose of the popover, so
  // the popover decides what closes it.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <AnchoredPopover
      anchor={
        <Touchable
          {...generateTestID('button-cashbackInfo')}
          accessibilityLabel={common.whyCashbackChanged}
          aria-expanded={isOpen}
          hitSlop={12}
          onPress={() => setIsOpen(true)}
        >
          <InfoIconBlue style={styles.icon} />
        </Touchable>
      }
      isOpen={isOpen}
      onClose={() => setIsOpen(false)}
      hasArrow
      style={styles.hint}
    >
      <View>
        <Text style={styles.title}>{common.whyCashbackChanged}</Text>
        <Text style={styles.text}>{common.cashbackInfo}</Text>
      </View>
    </AnchoredPopover>
  );
}

/**
 * The icon is 14 wide, and the hitSlop of 12 on both sides asks for a target of 14 + 12 + 12 = 38.
 * A smaller icon needs a larger hitSlop to stay as easy to hit.
 */
const styles = StyleSheet.create({
  icon: { width: 14, height: 14 },
  hint: { width: 264, minHeight: 80, paddingHorizontal: 10, paddingVertical: 9 },
  title: { ...fonts.IBMPlexSansSemiBold(12), lineHeight: 17, color: colors.SHERPA_BLUE },
  text: { ...fonts.IBMPlexSansMedium(11), lineHeight: 15, color: colors.SHERPA_BLUE },
});
