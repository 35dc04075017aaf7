/*
 * Shows the failure note and the ways to pay again in a card, and reports the view for analytics.
 * It keeps no state: the screen around it supplies the handlers and decides when they are
 * disabled.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BusinessLine } from '@/components/shared/payment/types';
import { postPaymentFailedViewEvent } from '../../instruments/instrumentEvents';
import { FailedNote } from './FailedNote';
import { WaysOn } from './WaysOn';

type TxnFailedProps = {
  onPressRetry: () => void;
  businessLine: BusinessLine;
  onPressCOD: () => void;
  disableCodOption: boolean;
  disabled: boolean;
};

/** Tells of a failed payment over the payment screen, which pays again itself. */
export function TxnFailed(props: TxnFailedProps) {
  const { businessLine } = props;
  // Sent on mounting and again only if the business line changes, not when `disabled` or a handler
  // does.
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
