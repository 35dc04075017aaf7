import { StyleSheet, View } from 'react-native';
import { Copy } from '@/components/ui/icons/Copy';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { payment } from '@/config/strings/payments';
import { generateTestID } from '@/helpers/testId';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';

type PaymentInfoProps = {
  /** As the user knows the order: one number, or several. */
  orderIds?: string | number | null;
  paymentId?: string | null;
  /** Draws a frame around the numbers, for pages that have none. */
  isBoxed?: boolean;
  /** Names the row that copies the payment's number, and its label where that does not name itself. */
  ids?: { copy: string; label?: string };
};

/** The numbers to ask about an order with. The one of its payment can be copied. */
export function PaymentInfo({
  orderIds,
  paymentId,
  isBoxed,
  ids = { copy: 'button-copy' },
}: PaymentInfoProps) {
  const copy = async (id: string) => {
    if (await copyText(id)) showToast('Copied');
  };
  return (
    <View style={[styles.rows, isBoxed && styles.box]}>
      {orderIds !== undefined && orderIds !== null && (
        <View style={styles.row}>
          <Text {...generateTestID('orderId')} style={styles.label}>
            {payment.orderId}
          </Text>
          <Text {...generateTestID('displayId')} style={styles.value}>
            {orderIds}
          </Text>
        </View>
      )}
      {!!paymentId && (
        <Touchable
          {...generateTestID(ids.copy)}
          accessibilityLabel={`${payment.paymentRefNumber} ${paymentId}, copy`}
          opacity={0.5}
          onPress={() => void copy(paymentId)}
          style={styles.row}
        >
          <Text testID={ids.label} style={styles.label}>
            {payment.paymentRefNumber}
          </Text>
          <Text {...generateTestID('paymentId')} style={styles.value}>
            {paymentId}
          </Text>
          <Copy style={styles.copy} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  box: { ...viewStyles.frame, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 6 },
  label: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 20, color: colors.SHERPA_BLUE },
  value: { ...fonts.IBMPlexSansMedium(14), flexShrink: 1, lineHeight: 20, color: colors.SHERPA_BLUE },
  copy: { width: 18, height: 18 },
});
