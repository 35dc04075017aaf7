import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CouponDiscountCashbackImage } from '@/components/shared/offers/coupons/CouponDiscountCashbackImage';
import { BankPaymentNote } from '@/components/shared/payment/BankPaymentNote';
import { ForPatient } from '@/components/shared/people/who/ForPatient';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { useCurrentPatient } from '@/providers/patients';
import { goodsInCart, pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { Failed, Waiting } from '../../listing/Messages';
import { EmptyPharmacyCart } from '../../productCards/hotSellers/EmptyPharmacyCart';
import { AddressListPopup } from '../address/AddressListPopup';
import { MembershipAddedToast } from '../membership/MembershipAddedToast';
import { OrvanaPlansPopup } from '../membership/OrvanaPlansPopup';
import { WhatsappReminderBottomSheet } from '../reminders/WhatsappReminderBottomSheet';
import { orderedFor } from '../shared/orderedFor';
import { CartBottomContainer } from '../totals/CartBottomContainer';
import { CartHeader } from '../totals/CartHeader';
import { CartSection } from './CartSection';
import { sectionKeys } from './model';
import { usePharmacyCart } from './usePharmacyCart';

/** The medicines that the user is about to order, as the back end holds them. */
export function PharmacyCart() {
  const cart = usePharmacyCart();
  const { status, ordering, addresses } = cart;
  const state = useSelector(pharmacyCartSelector);
  const patient = useCurrentPatient();
  const { whatsappReminderSettings: reminders } = state;
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const breakdown = useRef(0);

  // The back end is still putting the medicines of the reminder into the cart.
  if (status === 'loading' && cart.isFromReminder) return <Spinner />;
  return (
    <View style={viewStyles.newContainer}>
      <CartHeader screen="cart" headerTitle={pharmacyStrings.cartHeader} goBackFunctionality={cart.goBack} />
      <ForPatient patientIds={[orderedFor(state, patient)]} style={styles.patient} />
      {status === 'loading' && <Waiting />}
      {status === 'failed' && <Failed onRetry={cart.load} />}
      {status === 'empty' && <EmptyPharmacyCart onPressAddMedicines={cart.addMedicines} />}
      {status === 'filled' && (
        <ScrollView ref={page} contentContainerStyle={styles.page}>
          <BankPaymentNote things={goodsInCart(state)} style={styles.note} />
          {sectionKeys(cart.sections).map((name) => (
            <CartSection
              key={name}
              name={name}
              cart={cart}
              setBreakdownPosition={(y) => {
                breakdown.current = y;
              }}
            />
          ))}
        </ScrollView>
      )}
      {cart.isMembershipAdded && <MembershipAddedToast />}
      {status === 'filled' && (
        <CartBottomContainer
          screen="CART"
          onClickAmountToPay={() => page.current?.scrollTo({ y: breakdown.current - 10, animated: true })}
          onClickProceedToPay={ordering.proceedToPay}
          onClickPlaceOrder={ordering.payWithCredits}
          onPressAddAddress={addresses.add}
          setShowAddressListPopup={addresses.openList}
        />
      )}
      <OrvanaPlansPopup
        membershipPlans={cart.membershipPlans}
        showMembershipPlans={cart.showMembershipPlans}
        setShowMembershipPlans={cart.setShowMembershipPlans}
        setShowMembershipAddedToast={cart.setShowMembershipAddedToast}
        source="Pharma Cart"
        orvanaEventSource="Cart(Pharma)"
      />
      {addresses.isListOpen && <AddressListPopup addresses={addresses} />}
      {cart.isCouponCelebrated && (
        <CouponDiscountCashbackImage setShowCouponImage={cart.setShowCouponImage} />
      )}
      {cart.isReminderChoiceShown && reminders?.isFeatureEnabled && reminders.isReminderSet && (
        <WhatsappReminderBottomSheet setShowConfigureOverlay={cart.setShowConfigureOverlay} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, paddingBottom: 24 },
  patient: { marginHorizontal: 20, marginVertical: 8 },
  note: { marginHorizontal: 16 },
});
