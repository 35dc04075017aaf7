/*
 * Lays out the checkout page for an online consultation, with the PAY button fixed below the
 * scrolling content. useOnlineCheckout holds the state and the actions; the components here only
 * read its result and pass its callbacks on. A change in the plan, coupon or patient goes back
 * into that hook, which calculates a new bill for all the cards. The spinner, the notification
 * prompt and the offline popup lie outside the scroll view, so they do not move with it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrvanaMembershipPlans } from '@/components/shared/plans/chooser/OrvanaMembershipPlans';
import { Button } from '@/components/ui/Button';
import { Header } from '@/components/ui/Header';
import { NoInterNetPopup } from '@/components/ui/NoInterNetPopup';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { StickyBottomComponent } from '@/components/ui/StickyBottomComponent';
import { viewStyles } from '@/components/ui/theme';
import { useBackPress } from '@/components/ui/useBackPress';
import { banner_context } from '@/config/strings/codes';
import { uxCamScreenName } from '@/config/strings/screenNames';
import { tagScreenForUxCam } from '@/helpers/sessionRecording';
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

/** The last page before an online consultation is paid. */
export function PaymentCheckout() {
  useEffect(() => tagScreenForUxCam(uxCamScreenName.consultCartPage), []);
  const checkout = useOnlineCheckout();
  const { booking, prompt, scroll } = checkout;
  // This page stays mounted below the coupon list and the payment page. The focus flag tells the
  // hook when a back press is meant for this page; goBack then ignores it while a booking runs.
  useBackPress(useIsFocused(), checkout.goBack);

  return (
    <View style={viewStyles.container}>
      <Header title="CHECKOUT" leftIcon="backArrow" onPressLeftIcon={checkout.goBack} />
      <View style={styles.fill}>
        <ScrollView ref={scroll.page} contentContainerStyle={styles.page}>
          <Content checkout={checkout} />
        </ScrollView>
        <StickyBottomComponent position={false} defaultBG style={styles.bottom}>
          <Button title={checkout.payTitle} testID="PAY" disabled={!checkout.canPay} onPress={checkout.pay} />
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

/**
 * Decides which cards appear and in which order. The plan chooser must report through
 * onEndApiCall, or PAY stays disabled for a page that started with plans on offer. It gets
 * doctorFees only if the page may pick a plan for the user.
 */
function Content({ checkout }: { checkout: OnlineCheckout }) {
  const { params, bill, patient, coupon, scroll, isMember } = checkout;
  const code = coupon.applied?.code;
  // Being a member is not enough: a doctor without a member price gives nothing to announce.
  const isMemberHere = bill.hasMemberPrice && isMember;
  // The hint is for users whose bill is not at the member price yet. It also needs a bill at least
  // as high as the discount: with a discount of 100 it shows at 550 to pay, but not at 0 after a
  // coupon for everything.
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
      {isMemberHere && <CareMembershipAdded bill={bill} />}
      {checkout.offersPlans && (
        <OrvanaMembershipPlans
          isConsultJourney
          from={banner_context.VC_CART}
          orvanaEventSource="Cart(VC)"
          doctorFees={checkout.picksPlan ? bill.fullFee : undefined}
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
        style={!isMemberHere && styles.apart}
      />
      <TotalCharges />
      <ConsultPriceBreakup bill={bill} coupon={code} />
      <ConsultDiscountCard bill={bill} coupon={code} onPressCard={scroll.toEnd} />
      {couldSave && <SaveWithMembership bill={bill} />}
    </>
  );
}

/**
 * The apart margin separates the coupon row from what is above it, and is left out when the
 * membership card is shown.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { paddingBottom: 20 },
  plans: { marginTop: 20, marginHorizontal: 20 },
  apart: { marginTop: 20 },
  bottom: { minHeight: 80 },
});
