/*
 * Draws the page from the single object that `useReviewOrder` returns, and keeps no state of its
 * own. The cart section gets that whole object, while the bottom bar and the overlays get single
 * values and callbacks from it. Presses go back the same way: the bar places the order or leads to
 * the slots, and the overlays agree to a paid slot or take a package. The spinner covers the time
 * until the payment kit is ready; later waits are shown by the common loader that the hook
 * switches.
 */
import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage, diagnosticsCartPageConfigMessages } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { ReviewOrderBottomBar } from '../bar/ReviewOrderBottomBar';
import { TestPremiumSlotOverlay } from '../bar/TestPremiumSlotOverlay';
import { RecommendedPackagesOverlay } from '../items/RecommendedPackagesOverlay';
import { CartSection } from './CartSection';
import { useReviewOrder } from './useReviewOrder';

const { reviewOrderHeader, emptyCart } = diagnosticsCartPage;

/** The last look at a booking of lab tests, or at the change of one, before it is paid for. */
export function ReviewOrder() {
  // Called once here and handed down, because a second call in a child would hold its own answer
  // about the paid slot and send the page's reports again.
  const page = useReviewOrder();
  const { review, visit, packages, slot } = page;
  // The list and the bar follow different carts. The text for an empty cart depends on what is
  // selected, the bar on the patients in the cart, selected or not. With two patients and nothing
  // selected, the text and the bar both show, and `canPay` is false, so the button is disabled.
  return (
    <View style={viewStyles.newContainer}>
      <Header title={reviewOrderHeader} leftIcon="backArrow" onPressLeftIcon={review.goBack} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {review.selectedCart.length ? (
          <CartSection page={page} />
        ) : (
          <Text {...generateTestID('emptyCart')} style={styles.empty}>
            {emptyCart}
          </Text>
        )}
      </ScrollView>
      {page.hasPatients && (
        <ReviewOrderBottomBar
          infoMessage={visit.isNotServed ? diagnosticsCartPageConfigMessages.unserviceableMessageKey : ''}
          selectedAddress={review.address}
          selectedTimeSlot={slot}
          modifyOrderDetails={review.mode === 'modify' ? review.order : undefined}
          phleboMin={visit.phleboMin}
          slotDurationInMin={visit.slotDuration}
          showReportTat={visit.reports.reportTimeMessage}
          priceToShow={page.toPayPrice}
          isResampleFlow={review.mode === 'resample'}
          isModifyCOD={review.isModifyCOD}
          disableProceedToPay={!page.canPay}
          onPressProceedtoPay={page.placeOrder}
          onPressChangeAddress={review.editSlot}
        />
      )}
      {page.isPaidSlotAsked && (
        <TestPremiumSlotOverlay
          heading="Confirm Your Appointment"
          slotDetails={slot}
          onGoBack={review.editSlot}
          onClose={page.agreeToPaidSlot}
        />
      )}
      {packages.isListOpen && (
        <RecommendedPackagesOverlay
          recommendationsDataList={packages.offers}
          areMemberPricesShown={page.areMemberPricesShown}
          onPressClose={packages.closeList}
          onPressSelectPackage={packages.takeListed}
        />
      )}
      <Spinner visible={!page.isPaymentReady} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 20 },
  empty: { ...fonts.IBMPlexSansMedium(14), lineHeight: 20, textAlign: 'center', color: colors.SHERPA_BLUE },
});
