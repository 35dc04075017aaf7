/*
 * Shows the payment's reference number with a button that copies it, and confirms a copy with a
 * short notice. One counter in state drives the notice: a successful copy raises it, and a timer
 * sets it back to zero.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '@/components/ui/icons/Copy';
import { readable } from '@/components/ui/readable';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';

/**
 * How long the notice stays after the latest copy, in milliseconds.
 */
const NOTICE = 1000;

/** The number to ask about the payment with. */
export function PaymentReference({ paymentId }: { paymentId?: string }) {
  // A count rather than a flag: copying again while the notice shows changes 1 to 2, so the effect
  // clears the old timer and starts a full second anew. Setting true to true would not run it
  // again.
  const [copies, setCopies] = useState(0);
  useEffect(() => {
    if (!copies) return undefined;
    const timer = setTimeout(() => setCopies(0), NOTICE);
    // Also runs on unmount, so no timer outlives the component.
    return () => clearTimeout(timer);
  }, [copies]);
  const reference = paymentId || '--';
  const copy = async () => {
    // The notice appears only if copyText reports success.
    if (await copyText(reference)) setCopies((count) => count + 1);
  };
  return (
    <View style={styles.row}>
      <Text {...generateTestID('paymentRef')} style={styles.text}>
        {`Payment Ref. Number - ${reference}`}
      </Text>
      <Touchable
        {...generateTestID('button-copy')}
        accessibilityLabel="Copy the payment reference number"
        onPress={() => void copy()}
        style={styles.button}
      >
        <Copy style={styles.icon} />
      </Touchable>
      {copies > 0 && (
        <Text {...generateTestID('copied')} role="status" style={styles.copied}>
          Copied
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  button: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 18, height: 18 },
  copied: { ...fonts.IBMPlexSansMedium(13), color: readable.green },
});
