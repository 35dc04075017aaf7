/*
 * Puts together the result page for a medicine order: the question about substitutes, the payment
 * status, the order's details and the ways onward. `usePharmacyResult` supplies the params, the
 * payment and the derived values; its payment record then feeds `useSubstitution`, so the two
 * hooks must run in this order. The record can be missing, in which case the page falls back on
 * the params where they hold the same fact.
 */
import { StyleSheet, View } from 'react-native';
import { PaymentInfo } from '@/components/shared/payment/result/PaymentInfo';
import { PaymentStatus } from '@/components/shared/payment/result/PaymentStatus';
import { Reveal } from '@/components/shared/payment/result/Reveal';
import { TabBar } from '@/components/shared/payment/result/TabBar';
import { ReferralBannerMain } from '@/components/shared/referral/ReferralBannerMain';
import { ScrollView } from '@/components/ui/ScrollView';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { generateTestID } from '@/helpers/testId';
import { osName } from '@/platform/os';
import { FreeConsult } from './FreeConsult';
import { orderNumbersOf } from './model';
import { OrderInfo } from './OrderInfo';
import { SubstituteNotice } from './SubstituteNotice';
import { usePharmacyResult } from './usePharmacyResult';
import { useSubstitution } from './useSubstitution';
import { useWaysOn } from './useWaysOn';

/**
 * Handed to `Reveal` as `after`; cash orders on iOS skip it.
 */
const CELEBRATION = 2700;

/** What became of an order of medicines and of its payment. */
export function PaymentStatusPharma() {
  const { params, payment, ...result } = usePharmacyResult();
  const { paymentId, isCOD } = params;
  const { record } = payment;
  // Kept here rather than in the notice, because the thanks at the foot of the page depend on the
  // same state.
  const substitution = useSubstitution(paymentId, record, payment.fetchStatus);
  const ways = useWaysOn();
  // Built once, since both branches below show the same content. For the date the record comes
  // before `orderedAt`, but for the mode the params come before the payment.
  const page = (
    <>
      <View style={styles.content}>
        <ScrollView contentContainerStyle={styles.page}>
          <SubstituteNotice message={record?.substitutionMessage} substitution={substitution} />
          <PaymentStatus
            paymentId={paymentId}
            status={result.paymentStatus}
            amount={result.amount}
            savings={record?.planPurchaseDetails?.totalCashBack}
            paymentMethod={isCOD ? 'COD' : record?.paymentMethod}
          />
          <View style={styles.section}>
            <PaymentInfo isBoxed orderIds={orderNumbersOf(params)} paymentId={paymentId} />
            {result.consultFor && <FreeConsult name={result.consultFor} />}
            <OrderInfo
              orderDateTime={record?.paymentDateTime ?? params.orderedAt}
              paymentMode={params.paymentType ?? payment.mode}
            />
          </View>
          <ReferralBannerMain comingFrom="payment success screen" />
        </ScrollView>
        {substitution.isThanked && (
          <Text {...generateTestID('responseReceived')} role="status" style={styles.thanks}>
            Response Received.
          </Text>
        )}
      </View>
      <TabBar onPressGoToHome={ways.goHome} onPressGoToMyOrders={ways.openOrders} />
    </>
  );
  // A cash order on iOS shows the page directly; every other case goes through `Reveal`, which
  // also needs the payment status.
  return (
    <View style={viewStyles.newContainer}>
      {isCOD && osName === 'ios' ? (
        page
      ) : (
        <Reveal after={CELEBRATION} status={result.paymentStatus}>
          {page}
        </Reveal>
      )}
    </View>
  );
}

/**
 * `thanks` is placed absolutely within `content`, so it floats over the scrolled page without
 * moving it. The tab bar lies outside `content` and stays uncovered.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  page: { gap: 16, paddingBottom: 24 },
  section: { gap: 16, marginHorizontal: 16 },
  thanks: {
    ...fonts.IBMPlexSansMedium(14),
    position: 'absolute',
    right: 16,
    bottom: 16,
    left: 16,
    lineHeight: 20,
    padding: 14,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.WHITE,
    backgroundColor: colors.PLATINUM_GREY,
  },
});
