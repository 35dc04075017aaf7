/*
 * Shows one note for a whole group of banks, or nothing when none of them has an outage.
 */
import { StyleSheet } from 'react-native';
import type { PaymentMethod } from '@/components/shared/payment/types';
import { Text } from '@/components/ui/Text';
import { colors, fonts } from '@/components/ui/theme';
import { payment } from '@/config/strings/payments';
import { OUTAGE_STATUS } from '@/config/tables/paymentMethods';
import { outageOf } from '../outages';

/** Says that some banks fail. The first that does decides how bad it is. */
export function BankOutageNote({ banks }: { banks: PaymentMethod[] }) {
  // Yields the outage itself, not the bank. For a healthy, a fluctuating and a down bank in that
  // order, it is the fluctuating one's, so list order matters and not severity.
  const outage = banks.map(outageOf).find(Boolean);
  if (!outage) return null;
  const isDown = outage === OUTAGE_STATUS.DOWN;
  const text = isDown ? payment.outageStatusDown : payment.outageStatusFluctuate;
  return <Text style={[styles.note, isDown && styles.down]}>{text}</Text>;
}

const styles = StyleSheet.create({
  note: {
    ...fonts.IBMPlexSansMedium(12),
    lineHeight: 18,
    padding: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.SHERPA_BLUE,
    backgroundColor: colors.INTERMITTENT_STATUS_BGK,
  },
  down: { color: colors.FAILURE_STATUS_TEXT, backgroundColor: colors.FAILURE_STATUS_BGK },
});
