import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { colors, fonts, viewStyles } from '@/components/ui/theme';
import { Touchable } from '@/components/ui/Touchable';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { generateTestID } from '@/helpers/testId';
import { nameFormater } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { PackageOfferSection } from '../../cart/packageOffers/PackageOfferSection';
import { MembershipOffer } from '../charges/MembershipOffer';
import { ReviewCharges } from '../charges/ReviewCharges';
import { ReviewPatientGroupList } from '../items/ReviewPatientGroupList';
import type { ReviewOrderPage } from './useReviewOrder';

const { cartItems, modifyTest, modifyTestPatient, totalCharges, additionalAmount } = diagnosticsCartPage;

/** What is booked for whom, what could be booked instead, and what it costs. */
export function CartSection({ page }: { page: ReviewOrderPage }) {
  const { review, visit, packages, areMemberPricesShown } = page;
  const { coupon } = useDiagnosticsCart();
  const isModify = review.mode === 'modify';
  const isResample = review.mode === 'resample';
  const change = (isModify ? modifyTest : modifyTestPatient).toUpperCase();
  return (
    <>
      <View style={styles.row}>
        <Text {...generateTestID(cartItems)} role="heading" aria-level={2} style={styles.heading}>
          {nameFormater(cartItems, 'title')} ({page.itemCount})
        </Text>
        {!isResample && (
          <Touchable {...generateTestID('button-modifyTestPatient')} onPress={page.openChange}>
            <Text style={viewStyles.yellowTextStyle}>{change}</Text>
          </Touchable>
        )}
      </View>
      <ReviewPatientGroupList
        groupedData={review.lineItemWithQuantity}
        itemLevelTat={visit.reports.itemReportTimes}
        reportGenItem={visit.reports.reportGenItems}
        coupon={coupon}
        isModifyFlow={isModify}
        isResampleFlow={isResample}
        isDiagnosticOrvanaSubscription={areMemberPricesShown}
        isPackageRecommendation={packages.isTaken}
        packageRecommendedData={packages.offers.map(({ data }) => data)}
        originalPatientData={packages.cartsBefore.flatMap((cart) => cart.cartItems)}
        onPressUndo={packages.undo}
      />
      <PackageOfferSection packages={packages} areMemberPricesShown={areMemberPricesShown} />
      <MembershipOffer review={review} />
      <Text {...generateTestID(totalCharges)} role="heading" aria-level={2} style={styles.heading}>
        {nameFormater(isModify ? additionalAmount : totalCharges, 'title')}
      </Text>
      <ReviewCharges review={review} />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  heading: { ...fonts.IBMPlexSansSemiBold(16), lineHeight: 22, color: colors.SHERPA_BLUE },
});
