/*
 * Builds the analytics events about recommended packages: one for offers that were shown or acted
 * on, one for a package put into the cart and one for a package removed. Offers are priced against
 * the carts as they would be without the packages taken, so the figures compare with what the
 * patients had before. Everything is read from the shared cart, patient and address providers, and
 * nothing in them is changed here.
 */
import type { Maybe } from '@/common/maybe';
import { common } from '@/config/strings/common';
import { DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE, DIAGNOSTIC_PRICING_TAGS } from '@/config/tables/labTestWords';
import { DiagnosticAddToCartEvent, DiagnosticRemoveFromCartClicked } from '@/helpers/analytics/labTests/cart';
import { DiagnosticPackageRecommendationEvent } from '@/helpers/analytics/labTests/recommendations';
import {
  getSelectedUniquePatientCartItems,
  isDiagnosticSelectedCartEmpty,
  selectedPatientUhid,
} from '@/helpers/labTests/patients';
import { diagnosticsDisplayPrice, getPricesForItem } from '@/helpers/labTests/prices';
import { getRecommendationParameters } from '@/helpers/labTests/recommendations';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { percentOff, plainRupees, twoDecimals } from '@/helpers/money';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useAllCurrentPatients } from '@/providers/patients';
import { packageCard, type PackageOffer } from './offers';
import { usePackageTaking } from './usePackageTaking';

export const PACKAGES_SECTION = 'Package Recommendations';
const { SPECIALDISCOUNT, ORVANA, ALL } = DIAGNOSTIC_PRICING_TAGS;

type Reported = {
  /** One of `DIAGNOSTIC_PACKAGE_RECOMMENDATION_ACTION_CT_SOURCE`. */
  action: string;
  /** One of `DIAGNOSTIC_RECOMMENDATION_SOURCE`. */
  source: string;
  offers: readonly PackageOffer[];
  /** What the order costs without a recommended package. */
  cartValue: number;
  /**
   * Place of the chosen offer in the full list, counted from 1. It is passed only when an offer is
   * taken.
   */
  rank?: number;
};

/** Reports what the user does with recommended packages. */
export function usePackageEvents() {
  const cart = useDiagnosticsCart();
  const { cartsBefore } = usePackageTaking();
  const { diagnosticServiceabilityData: place } = useAppCommonData();
  const { currentPatient: patient, allCurrentPatients } = useAllCurrentPatients();
  const isMember = cart.isDiagnosticOrvanaSubscription;
  // Kept apart from isMember: this flag picks the prices in report, while isMember is what the
  // cart events send and what reportTaken prices with.
  const hasMemberPrices = cart.paysMemberPrices;
  const patients = selectedPatientUhid(cart.patientCartItems, allCurrentPatients).filterSelectedPatients;

  function report({ action, source, offers, cartValue, rank }: Reported) {
    // The helper gives back carts and not a yes or no, and these are the carts each offer is
    // compared with below.
    const carts = isDiagnosticSelectedCartEmpty(cartsBefore);
    const baseItems = getSelectedUniquePatientCartItems(carts).uniqueItemObject;
    const details = offers.map((offer, at) => {
      // The difference covers all takers. With two takers, a package shown at 500 that replaces
      // selected tests charged at 300 and 200 gives 2 * 500 - 500 = 500.
      const { data, addToCartObject, priceDiff } = packageCard(offer, carts, hasMemberPrices);
      const known = getRecommendationParameters(data, hasMemberPrices, baseItems, 0, addToCartObject);
      // The rank in here counts within the offers passed in, so a third offer reported alone has 1
      // here and 3 in the event itself. The match is the share of base items that the package
      // covers: 2 of 3 gives "66.67". Math.max keeps an empty cart from dividing by zero.
      return {
        itemId: data.itemId,
        itemName: data.itemName,
        extraTestsCount: data.extraInclusionsCount,
        includedTests: JSON.stringify(known.existingItems.map(({ name }) => name)),
        extraTestNames: known.newItemText,
        totalInclusions: data.inclusions?.length ?? 0,
        rank: at + 1,
        packagePrice: data.price,
        totalTests: known.totalInclusionCount,
        extraPrice: priceDiff,
        '% match': ((known.existingItems.length / Math.max(1, baseItems.length)) * 100).toFixed(2),
        updatedCartValue: twoDecimals(cartValue + priceDiff),
      };
    });
    DiagnosticPackageRecommendationEvent({
      action,
      source,
      cartItems: baseItems,
      cartValue,
      patients,
      packages: offers.map(({ data }) => data),
      details: JSON.stringify(details),
      rank,
    });
  }

  return {
    report,
    /** The review page also tells what the plan itself gives, and for whom it is. */
    reportTaken(offer: PackageOffer, isReview = false) {
      const { data } = offer;
      const prices = getPricesForItem(data.diagnosticPricing, data.packageCalculatedMrp);
      const { planToConsider, specialDiscount, orvanaSpecialPrice } = prices;
      // Outside the review page there is no plan, so the discount text falls back to the saved
      // amount and the cashback to 0.
      const plan = isReview ? planToConsider : undefined;
      const savesMembers = isReview ? prices.orvanaDiscount : prices.orvanaDiscountDiffPrice;
      // Members always get the amount, others only if the price data shows a saving; else the text
      // is "NA".
      const saved = isMember || savesMembers ? `save  ${plainRupees(prices.orvanaDiscountDiffPrice)}` : 'NA';
      // A special discount wins over the member price: the plan is then SPECIALDISCOUNT and no
      // orvanaPrice is sent. The card is built with empty carts because only its cart item is used
      // here, not its price difference.
      DiagnosticAddToCartEvent({
        patient,
        isMember,
        itemName: data.itemName,
        itemId: String(data.itemId),
        itemType: 'Package',
        price: prices.price,
        priceToShow: diagnosticsDisplayPrice(packageCard(offer, [], isMember).addToCartObject, isMember)
          .priceToShow,
        source: DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE.CART_PAGE,
        city: place?.city || common.notAvailable,
        sectionName: PACKAGES_SECTION,
        baseItemIds: cart.cartItems.map(({ id }) => id),
        pricePlan: specialDiscount ? SPECIALDISCOUNT : orvanaSpecialPrice ? ORVANA : ALL,
        orvanaPrice: specialDiscount ? undefined : orvanaSpecialPrice,
        discountText: plan?.showDiscountPercent ? percentOff(plan.discountPercent.toFixed(0)) : saved,
        orvanaCashback: Math.round(plan?.additionalOrvanaCashback?.cashbackAmount ?? 0),
        patients: isReview ? patients : undefined,
      });
    },
    // The cart list sent is the one of the current render, so an undo that follows the call does
    // not show in it.
    reportUndone: (item: DiagnosticsCartItem, pincode: Maybe<string>) =>
      DiagnosticRemoveFromCartClicked({
        patient,
        isMember,
        itemId: item.id,
        itemName: item.name,
        pincode,
        mode: 'Customer',
        source: PACKAGES_SECTION,
        cartItems: cart.cartItems,
        patients,
      }),
  };
}
