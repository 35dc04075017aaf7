/*
 * Lays out the last page before payment and connects its parts, while the decisions come from the
 * review hook. The address block and the bottom bar receive the same editing flag, so a name that
 * is still being changed holds back the order. The hook's address object opens the list from the
 * address block and also feeds the popup. The page itself keeps only what it needs for scrolling
 * to the price breakdown.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WhatsAppStatus } from '@/components/shared/booking/WhatsAppStatus';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Separator } from '@/components/ui/Separator';
import { viewStyles } from '@/components/ui/theme';
import { pharmacyStrings } from '@/config/strings/pharmacyCart';
import { AddressListPopup } from '../address/AddressListPopup';
import { DeliveryTatDetails } from '../address/DeliveryTatDetails';
import { CartItemList } from '../items/CartItemList';
import { UploadedPrescriptions } from '../prescriptions/UploadedPrescriptions';
import { CartBottomContainer } from '../totals/CartBottomContainer';
import { CartBreakdown } from '../totals/CartBreakdown';
import { CartHeader } from '../totals/CartHeader';
import { SelectedAddress } from './SelectedAddress';
import { Terms } from './Terms';
import { useReviewPharmacyCart } from './useReviewPharmacyCart';

/** The order once more, before it is paid for. */
export function ReviewPharmacyCart() {
  const review = useReviewPharmacyCart();
  const { addresses, editName } = review;
  // Held so that the bottom bar, which sits outside the scroll view, can move it.
  const page = useRef<ComponentRef<typeof FormScrollView>>(null);
  // The breakdown reports its own vertical position here. Tapping the amount scrolls to 10 above
  // it, so a position of 640 scrolls to 630.
  const [breakdown, setBreakdown] = useState(0);
  // The bottom bar and the address popup are siblings of the scroll view, so they do not move with
  // its content.
  return (
    <View style={viewStyles.newContainer}>
      <CartHeader screen="review" headerTitle={pharmacyStrings.reviewHeader} />
      <FormScrollView ref={page} contentContainerStyle={styles.page}>
        <SelectedAddress
          onPressChangeAddress={addresses.openList}
          editName={editName}
          setEditName={review.setEditName}
        />
        <View style={styles.section}>
          <DeliveryTatDetails screen="review" />
        </View>
        <CartItemList screen="review" />
        <CartBreakdown screen="review" setCartBreakdownPosition={setBreakdown} />
        <UploadedPrescriptions showDelete isCartScreen={false} />
        <WhatsAppStatus
          isSelected={review.wantsUpdates}
          onPress={review.toggleUpdates}
          style={styles.section}
        />
        <Separator />
        <Terms />
      </FormScrollView>
      <CartBottomContainer
        screen="REVIEW"
        editName={editName}
        onClickAmountToPay={() => page.current?.scrollTo({ y: breakdown - 10, animated: true })}
        onClickProceedToPay={review.proceedToPay}
        onClickPlaceOrder={review.placeOrder}
      />
      {addresses.isListOpen && <AddressListPopup addresses={addresses} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 16, paddingBottom: 24 },
  section: { marginHorizontal: 16 },
});
