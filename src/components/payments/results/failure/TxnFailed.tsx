import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { postPaymentFailedViewEvent } from '../../instruments/instrumentEvents';
import type { TxnFailedProps } from '../../sections';
import { FailedNote } from './FailedNote';
import { WaysOn } from './WaysOn';

/** Tells of a failed payment over the payment screen, which pays again itself. */
export function TxnFailed(props: TxnFailedProps) {
  const { businessLine } = props;
  useEffect(() => postPaymentFailedViewEvent(businessLine, 'PAYMENT_FAILED'), [businessLine]);
  return (
    <View style={styles.card}>
      <FailedNote textId="txnFail" />
      <WaysOn {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingTop: 24, paddingHorizontal: 20, paddingBottom: 8 },
});
