/*
 * Draws a bill as rows, from the consultation fee down to what is left to pay. It adds nothing up:
 * each amount is taken from the bill as it stands, so a new charge has to enter toPay where the
 * bill is made, and a row here only shows it. The rows for the plan and the coupon appear only
 * where they apply.
 */
import { StyleSheet, View } from 'react-native';
import type { Bill } from '@/components/shared/booking/amounts';
import { News } from '@/components/ui/News';
import { Separator } from '@/components/ui/Separator';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { rupees } from '@/helpers/money';
import { BillRow } from './BillRow';
import { Price } from './Price';

/** The bill of a consultation. */
export function ConsultPriceBreakup({ bill, coupon }: { bill: Bill; coupon?: string }) {
  // The full fee is struck through only where it is higher: a fee of 400 with a full fee of 500
  // shows both, while 500 and 500 shows one price. An exempted booking fee of 50 shows as 0 beside
  // a struck 50, so the user sees what was waived.
  const { fee, fullFee, isForMember, bookingFee, isBookingFeeExempted } = bill;
  return (
    <View style={styles.card}>
      <BillRow label={`${common.consultFee}${isForMember ? ' (ORVANA Price)' : ''}`}>
        <Price amount={fee} insteadOf={fee < fullFee ? fullFee : undefined} isPlain={!bill.hasMemberPrice} />
      </BillRow>
      {bill.buysPlan && (
        <BillRow label={common.careMembership}>
          <Price amount={bill.planPrice} />
        </BillRow>
      )}
      {!!coupon && (
        <BillRow label={`${common.couponApplied}\n(${coupon})`}>
          <Text style={styles.off}>- {rupees(bill.couponDiscount)}</Text>
        </BillRow>
      )}
      <BillRow label={common.bookingFee}>
        <Price
          amount={isBookingFeeExempted ? 0 : bookingFee}
          insteadOf={isBookingFeeExempted ? bookingFee : undefined}
          isPlain
        />
      </BillRow>
      <Separator />
      <News role="status" says={`${common.toPay} ${rupees(bill.toPay)}`}>
        <BillRow label={common.toPay}>
          <Price amount={bill.toPay} style={styles.total} />
        </BillRow>
      </News>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...viewStyles.cardViewStyle, gap: 10, marginHorizontal: 20, padding: 16 },
  off: { ...fonts.IBMPlexSansSemiBold(14), lineHeight: 19, color: colors.SHERPA_BLUE },
  total: fonts.IBMPlexSansBold(16),
});
