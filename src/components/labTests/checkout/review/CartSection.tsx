/*
 * Lays out the part of the review page that holds the booked tests, the packages and membership on
 * offer, and the charges. It keeps no state: nearly everything comes from `page`, the coupon comes
 * from the cart, and presses go back to the functions of `page`. The order's mode decides on the
 * wording and on whether the tests can be changed from here.
 */
import { SectionName } from '@/components/ui/SectionName';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { capitalizeWords } from '@/helpers/text';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { PackageOfferSection } from '../../cart/packageOffers/PackageOfferSection';
import { MembershipOffer } from '../charges/MembershipOffer';
import { ReviewCharges } from '../charges/ReviewCharges';
import { ReviewPatientGroupList } from '../items/ReviewPatientGroupList';
import type { ReviewOrderPage } from './useReviewOrder';

/**
 * `cartItems` is the text of a heading here, not the lines of a cart; those are read below as
 * `cart.cartItems`.
 */
const { cartItems, modifyTest, modifyTestPatient, totalCharges, additionalAmount } = diagnosticsCartPage;

/** What is booked for whom, what could be booked instead, and what it costs. */
export function CartSection({ page }: { page: ReviewOrderPage }) {
  const { review, visit, packages, areMemberPricesShown } = page;
  const { coupon } = useDiagnosticsCart();
  const isModify = review.mode === 'modify';
  // A resample collects tests that were already ordered, so the link for changing them is left out
  // by giving it no text.
  const isResample = review.mode === 'resample';
  // A placed order belongs to one patient, so its link speaks of tests alone, while a new order
  // can change its patients too.
  const change = (isModify ? modifyTest : modifyTestPatient).toUpperCase();
  return (
    <>
      <SectionName
        leftText={`${cartItems} (${page.itemCount})`}
        rightText={isResample ? undefined : change}
        onPressRightText={page.openChange}
        isInside
      />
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
      <SectionName leftText={capitalizeWords(isModify ? additionalAmount : totalCharges)} isInside />
      <ReviewCharges review={review} />
    </>
  );
}
