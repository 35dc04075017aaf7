/*
 * Lists the refunds of an order as cards, each with a sentence made by `textOf` and a button to
 * the status of that refund. Below the cards, one link leads to the membership page for the
 * balance of credits. The data comes in through the props, and the panel loads nothing itself.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { HelpRefund } from '@/components/shared/help/params';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { dateFormatterDDMM } from '@/helpers/dates';
import { generateTestID } from '@/helpers/testId';

type RefundDetailsProps = {
  /**
   * Entries may be null; they are skipped when the cards are drawn.
   */
  refunds: readonly (HelpRefund | null)[];
  paymentDetails?: readonly ({ paymentMode?: string | null } | null)[] | null;
};

/**
 * Words the refund by where the money goes. With an amount of 250, the mode 'HEALTH_CREDITS' gives
 * 'Refund of 250 HC' and 'as health credits'; another mode, or none, gives 'Refund of Amount Rs
 * 250' and 'in your account'.
 */
function textOf({ refundAmount, mode, createdDate }: HelpRefund) {
  const isInCredits = mode === 'HEALTH_CREDITS';
  // A missing amount is told as 0, so that 'null' or 'undefined' cannot end up in the sentence.
  const what = isInCredits ? `${refundAmount ?? 0} HC` : `Amount Rs ${refundAmount ?? 0}`;
  const where = isInCredits ? 'as health credits' : 'in your account';
  // The formatter is called only when there is a date; without one the day is left empty.
  const day = createdDate ? dateFormatterDDMM(createdDate, 'ddd MMM DD YYYY') : '';
  return (
    `Refund of ${what} has been processed for your order on ${day} and you will receive ${where} ` +
    'in 3-5 working days. Track Refund status by clicking here.'
  );
}

/** The refunds of an order of medicines. */
export function RefundDetails({ refunds, paymentDetails }: RefundDetailsProps) {
  const navigation = useNavigation<Navigation>();
  // Hands the status page what it needs under its own parameter names. The payment mode is taken
  // from the first payment, whichever refund was tapped, and is an empty string if there is no
  // payment.
  const openStatus = (refund: HelpRefund) =>
    navigation.navigate(AppRoutes.RefundStatus, {
      orderAutoId: refund.orderId,
      refundAmount: refund.refundAmount,
      refundId: refund.refundId,
      initiationDate: refund.createdDate,
      paymentMode: paymentDetails?.[0]?.paymentMode ?? '',
      refundStatus: refund.refundStatus,
    });
  // A card is keyed by its refund id and falls back to its position when the id is missing, so two
  // refunds without ids still get different keys.
  return (
    <View style={styles.panel}>
      <Text role="heading" aria-level={2} style={styles.title}>
        Refund Details
      </Text>
      <View style={styles.cards}>
        {refunds.map(
          (refund, at) =>
            refund && (
              <View key={refund.refundId ?? at} style={styles.card}>
                <Text numberOfLines={4} style={styles.text}>
                  {textOf(refund)}
                </Text>
                <Touchable
                  {...generateTestID('REFUND STATUS')}
                  onPress={() => openStatus(refund)}
                  style={styles.button}
                >
                  <Text style={styles.status}>REFUND STATUS</Text>
                </Touchable>
              </View>
            ),
        )}
      </View>
      <Touchable
        {...generateTestID('button-healthCredits')}
        onPress={() => navigation.navigate(AppRoutes.OneVeloraMembership)}
      >
        <Text numberOfLines={2} style={styles.text}>
          <Text style={styles.link}>{'Click here '}</Text>
          to check your updated OneVelora Health Credits Balance
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    paddingVertical: 16,
    borderTopWidth: 0.5,
    borderTopColor: colors.SEPARATOR_LINE,
  },
  title: { ...fonts.IBMPlexSansSemiBold(14), marginBottom: 12, color: colors.SHERPA_BLUE },
  cards: { gap: 8, marginBottom: 28 },
  card: { ...viewStyles.cardViewStyle, padding: 12 },
  text: { ...fonts.IBMPlexSansRegular(12), lineHeight: 18, color: colors.SHERPA_BLUE },
  button: { alignSelf: 'flex-end', marginTop: 4, paddingVertical: 6 },
  status: { ...fonts.IBMPlexSansBold(12), color: colors.APP_YELLOW },
  link: { ...fonts.IBMPlexSansSemiBold(12), color: colors.APP_YELLOW_COLOR },
});
