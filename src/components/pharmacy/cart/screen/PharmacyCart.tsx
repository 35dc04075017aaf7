/*
 * Lays out the cart page from the state that one hook gathers. The status decides what fills it:
 * placeholders while loading, an invitation to add medicines when the cart is empty or could not
 * be read, or the sections in the operator's order with the bottom bar. Popups and toasts lie over
 * that and show by flags of the same state, so closing one means calling the setter passed to it.
 * The page itself keeps just two refs, which let the bottom bar scroll to the bill.
 */
import { useRef, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CouponDiscountCashbackImage } from '@/components/shared/offers/coupons/CouponDiscountCashbackImage';
import { usePaymentNews } from '@/components/shared/payment/usePaymentNews';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { colors, viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { Waiting } from '../../listing/Waiting';
import { EmptyPharmacyCart } from '../../productCards/hotSellers/EmptyPharmacyCart';
import { AddressListPopup } from '../address/AddressListPopup';
import { MembershipAddedToast } from '../membership/MembershipAddedToast';
import { OrvanaPlansPopup } from '../membership/OrvanaPlansPopup';
import { WhatsappReminderBottomSheet } from '../reminders/WhatsappReminderBottomSheet';
import { CartBottomContainer } from '../totals/CartBottomContainer';
import { CartHeader } from '../totals/CartHeader';
import { CartSection } from './CartSection';
import { sectionKeys } from './model';
import { usePharmacyCart } from './usePharmacyCart';

/** The medicines that the user is about to order, as the back end holds them. */
export function PharmacyCart() {
  // The whole object is handed to each section, so a new field for a section has to be added in
  // this hook.
  const cart = usePharmacyCart();
  const { status, ordering, addresses } = cart;
  // The settings may not be there yet. The reminder sheet therefore needs three things: the user's
  // wish to see it, the feature enabled, and a reminder set.
  const { whatsappReminderSettings: reminders } = useSelector(pharmacyCartSelector);
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // The position of the bill, 0 until its section reports one. It is a ref and not state because
  // it is read just on a press, and a new position need not redraw the page. The scroll stops 10
  // short of it, so a bill at 640 scrolls to 630 and keeps a little space above.
  const breakdown = useRef(0);
  usePaymentNews();

  // The back end is still putting the medicines of the reminder into the cart.
  if (status === 'loading' && cart.isFromReminder)
    return <Spinner spinnerProps={{ style: styles.waiting }} />;
  return (
    <View style={viewStyles.newContainer}>
      <CartHeader screen="cart" headerTitle={pharmacyStrings.cartHeader} goBackFunctionality={cart.goBack} />
      {status === 'loading' && <Waiting />}
      {(status === 'empty' || status === 'failed') && (
        <EmptyPharmacyCart isEmpty={status === 'empty'} onPressAddMedicines={cart.addMedicines} />
      )}
      {status === 'filled' && (
        <ScrollView ref={page} contentContainerStyle={styles.page}>
          {sectionKeys(cart.sections).map((name) => (
            <CartSection
              key={name}
              name={name}
              cart={cart}
              setBreakdownPosition={(y) => {
                // The position can be reported again when the content above the bill grows or
                // shrinks; the latest one counts.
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
  waiting: { width: 80, height: 80, backgroundColor: colors.WHITE },
});
