import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvanaMembershipPlans } from '@/components/shared/plans/chooser/OrvanaMembershipPlans';
import { useRemovePlan } from '@/components/shared/plans/chooser/useRemovePlan';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { useIsEnlarged } from '@/components/ui/useIsEnlarged';
import { banner_context } from '@/config/strings/codes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { rupees } from '@/helpers/money';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
import { generateTestID } from '@/helpers/testId';
import { CouponRow } from '../coupons/CouponRow';
import { ConsultDiscountCard } from '../parts/ConsultDiscountCard';
import { ConsultPriceBreakup } from '../parts/ConsultPriceBreakup';
import { DoctorCheckoutCard } from '../parts/DoctorCheckoutCard';
import { NotificationPermissionAlert } from '../parts/NotificationPermissionAlert';
import { PaymentCheckoutPatient } from '../parts/PaymentCheckoutPatient';
import { TotalCharges } from '../parts/TotalCharges';
import { CareMembershipAdded } from './CareMembershipAdded';
import { SaveWithMembership } from './SaveWithMembership';
import { useOnlineCheckout, type OnlineCheckout } from './useOnlineCheckout';

const EVENT_SOURCE = 'Cart(VC)';

/** The last page before an online consultation is paid. */
export function PaymentCheckout() {
  const checkout = useOnlineCheckout();
  const { bill, booking, prompt, scroll } = checkout;
  const isEnlarged = useIsEnlarged();
  useBackPress(useIsFocused(), checkout.goBack);
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultCartPage), []);

  return (
    <View style={viewStyles.container}>
      <Header title="CHECKOUT" leftIcon="backArrow" onPressLeftIcon={checkout.goBack} />
      <View style={styles.fill}>
        <ScrollView ref={scroll.page} contentContainerStyle={styles.page}>
          <Content checkout={checkout} />
        </ScrollView>
        <StickyBottomComponent position={false} defaultBG style={isEnlarged && styles.rows}>
          {bill.planPrice > 0 && <PlanIncluded price={bill.planPrice} />}
          <Button
            title={checkout.payTitle}
            testID="PAY"
            disabled={!checkout.canPay}
            onPress={checkout.pay}
            style={!isEnlarged && styles.pay}
          />
        </StickyBottomComponent>
        <Spinner visible={!checkout.kit.isReady} />
      </View>
      {prompt.isShown && (
        <NotificationPermissionAlert onPressOutside={prompt.hide} onButtonPress={prompt.allow} />
      )}
      {booking.isOffline && <NoInterNetPopup onClickClose={booking.closeOffline} />}
    </View>
  );
}

/** The button asks for more than the consultation costs: this says why, and how to do without it. */
function PlanIncluded({ price }: { price: number }) {
  const remove = useRemovePlan({ isConsultJourney: true, orvanaEventSource: EVENT_SOURCE });
  return (
    <View style={[styles.plan, !useIsEnlarged() && styles.beside]}>
      <Text {...generateTestID('planIncluded')} style={styles.included}>
        {`with Orvana membership for\u00a0${rupees(price)}`}
      </Text>
      <TextButton
        title="REMOVE"
        testID="removePlan"
        accessibilityLabel="REMOVE the Orvana membership"
        onPress={remove}
      />
    </View>
  );
}

function Content({ checkout }: { checkout: OnlineCheckout }) {
  const { params, bill, patient, coupon, scroll, isMember } = checkout;
  const code = coupon.applied?.code;
  const couldSave = bill.hasMemberPrice && !bill.isForMember && bill.toPay >= bill.memberDiscount;
  return (
    <>
      <DoctorCheckoutCard
        doctor={params.doctor}
        bill={bill}
        at={params.appointmentInput.appointmentDateTime}
        delayExpected={params.delayExpected}
        delayTime={params.delayTime}
      />
      <PaymentCheckoutPatient patient={patient} setPatientListYPos={scroll.setPatientListYPos} />
      {bill.hasMemberPrice && isMember && <CareMembershipAdded bill={bill} />}
      {checkout.offersPlans && (
        <OrvanaMembershipPlans
          isConsultJourney
          from={banner_context.VC_CART}
          orvanaEventSource={EVENT_SOURCE}
          doctorFees={bill.fullFee}
          careDiscountPrice={bill.memberDiscount}
          cashbackEnabled={bill.cashback !== undefined}
          cashbackAmount={bill.cashback}
          onSelectMembershipPlan={scroll.toEnd}
          onEndApiCall={checkout.endPlansLoading}
          style={styles.plans}
        />
      )}
      <CouponRow
        applied={coupon.applied}
        onPress={checkout.openCoupons}
        onRemove={coupon.remove}
        style={styles.coupon}
      />
      <TotalCharges />
      <ConsultPriceBreakup bill={bill} coupon={code} />
      <ConsultDiscountCard bill={bill} coupon={code} onPressCard={scroll.toEnd} />
      {couldSave && <SaveWithMembership bill={bill} />}
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { paddingBottom: 20 },
  plans: { marginTop: 20, marginHorizontal: 20 },
  coupon: { marginTop: 20 },
  plan: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  beside: { flex: 1.3 },
  included: { ...fonts.IBMPlexSansBold(14), flexShrink: 1, lineHeight: 18, color: colors.SHERPA_BLUE },
  rows: { flexDirection: 'column', paddingVertical: 12 },
  pay: { flex: 1, width: 'auto' },
});
