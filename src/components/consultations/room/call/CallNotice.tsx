/*
 * Shows a notice that closes by itself after a while or at a press on the cross. Both ways call
 * `onClose`; the owner of the text must then take it away.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { SmallWhiteCross } from '@/components/ui/icons/SmallWhiteCross';
import { News } from '@/components/ui/News';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';

/**
 * In milliseconds, so 50 seconds.
 */
const SHOWN = 50_000;

/** A notice about trouble with a call. It may show after the end of the call, too. */
export function CallNotice({ text, onClose }: { text: string; onClose: () => void }) {
  // Lets the timer call the latest `onClose` without depending on it. Otherwise a parent that
  // passes a new function on each render would keep restarting the timer.
  const close = useEffectEvent(onClose);
  // A new text gets the full time; the same text set again does not extend it.
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN);
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <News role="alert" style={styles.notice}>
      <Text style={styles.text}>{text}</Text>
      <Touchable testID="button-closeNotice" accessibilityLabel="Close the notice" onPress={onClose}>
        <SmallWhiteCross style={styles.cross} />
      </Touchable>
    </News>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 8,
    marginHorizontal: 16,
    padding: 14,
    backgroundColor: colors.REFUND_TEXT,
  },
  text: { ...fonts.IBMPlexSansMedium(14), flex: 1, color: colors.WHITE },
  cross: { width: 16, height: 16 },
});
