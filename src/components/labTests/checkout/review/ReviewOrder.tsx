import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/ui/EmptyState';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { diagnosticsCartPage, diagnosticsCartPageConfigMessages } from '@/config/strings/labTestCart';
import { ReviewOrderBottomBar } from '../bar/ReviewOrderBottomBar';
import { TestPremiumSlotOverlay } from '../bar/TestPremiumSlotOverlay';
import { RecommendedPackagesOverlay } from '../items/RecommendedPackagesOverlay';
import { CartSection } from './CartSection';
import { useReviewOrder } from './useReviewOrder';
import { VisitSection } from './VisitSection';

const { reviewOrderHeader, emptyCart } = diagnosticsCartPage;

/** The last look at a booking of lab tests, or at the change of one, before it is paid for. */
export function ReviewOrder() {
  const page = useReviewOrder();
  const { review, visit, packages, slot } = page;
  return (
    <View style={viewStyles.newContainer}>
      <Header title={reviewOrderHeader} leftIcon="backArrow" onPressLeftIcon={review.goBack} />
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {page.hasPatients && <VisitSection page={page} />}
        {review.selectedCart.length ? (
          <CartSection page={page} />
        ) : (
          <EmptyState title={emptyCart} style={styles.empty} />
        )}
      </ScrollView>
      {visit.retry && (
        <FailureCard
          text="We could not check your visit."
          onPress={visit.retry}
          style={{ marginHorizontal: 0 }}
        />
      )}
      {page.hasPatients && (
        <ReviewOrderBottomBar
          infoMessage={visit.isNotServed ? diagnosticsCartPageConfigMessages.unserviceableMessageKey : ''}
          priceToShow={page.toPayPrice}
          isResampleFlow={review.mode === 'resample'}
          isModifyCOD={review.isModifyCOD}
          disableProceedToPay={!page.canPay}
          onPressProceedtoPay={page.placeOrder}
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
  content: { gap: 16, padding: 16 },
  empty: { margin: 0 },
});
