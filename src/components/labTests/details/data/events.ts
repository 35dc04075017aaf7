/*
 * Gathers what the page knows and sends it as two analytics events, one for viewing the item and
 * one for adding it to the cart. Both take the same page facts, and small helpers choose the
 * section, the source and the discount text from them. Several values fall back on what the page
 * before handed over in the route's parameters. Nothing is remembered between calls, so a caller
 * that reports twice sends two events.
 */
import type { LabTestDetails } from '@/api/contentTypes';
import { AppRoutes } from '@/common/routes';
import { common } from '@/config/strings/common';
import { diagnostics } from '@/config/strings/labTests';
import {
  DIAGNOSTIC_ADD_TO_CART_SOURCE_TYPE as SOURCE,
  DIAGNOSTIC_PRICING_TAGS as PLAN,
  DIAGNOSTICS_TDP_INCLUSIONS_VIEW_TYPE as VIEW,
  DIAGNOSTICS_TDP_VIEW_ALL_CT as VIEWED,
  TEST_LISTING_HEADER_SOURCE,
} from '@/config/tables/labTestWords';
import type { About } from '@/helpers/analytics/labTests/attributes';
import { DiagnosticAddToCartEvent } from '@/helpers/analytics/labTests/cart';
import { DiagnosticDetailsViewed } from '@/helpers/analytics/labTests/details';
import { DIAGNOSTICS_ITEM_TYPE as TYPE } from '@/helpers/analytics/names/sources';
import { calculatePriceToShow } from '@/helpers/labTests/prices';
import { roundOff } from '@/helpers/labTests/savings';
import { percentOff, plainRupees } from '@/helpers/money';
import type { TestInfo } from '../types';
import { parameterCountOf } from './model';
import type { TestDetailsParams } from './params';

/** What the events of the page tell of it. */
export type PageFacts = About & {
  params: TestDetailsParams;
  testInfo: TestInfo;
  content?: LabTestDetails;
  itemName: string;
  city?: string;
  /** What the store tells of the membership. */
  membership: object;
  relatedPackageCount: number;
  /** Other items are offered with this one. */
  hasSuggestions: boolean;
};

const HOME_SECTION = 'Home page item card';
const HOME_SCREEN = 'HomeScreen';
/**
 * The count has to exceed this: two related packages still give "You can also order", three give
 * "Recommendations".
 */
const MANY_PACKAGES = 2;

function sectionOf({ params, hasSuggestions, relatedPackageCount }: PageFacts) {
  const { comingFrom, widgetTitle = '' } = params;
  // An item opened from another item's page keeps the title of the widget that led to it. The
  // empty default lets the viewed event go on to the section from the parameters.
  if (comingFrom === AppRoutes.TestDetails || !hasSuggestions) return widgetTitle;
  return relatedPackageCount > MANY_PACKAGES ? 'Recommendations' : 'You can also order';
}

/**
 * The count matters only when a part of the inclusions is viewed; for the whole list it is worked
 * out from the content.
 */
type Viewed = { isAboutViewed?: boolean; viewAll?: string; count?: number };

/**
 * Called with the page alone, it reports a plain page view: the view is then VIEWED.NA, which
 * counts as the whole list.
 */
export function reportViewed(page: PageFacts, { isAboutViewed, viewAll = VIEWED.NA, count }: Viewed = {}) {
  const { params, testInfo, content = {} } = page;
  const isFromSearch = params.comingFrom === AppRoutes.SearchTestScene;
  const known = params.testDetails ?? {};
  // The type that came with the price goes before the one from the page before. With neither, the
  // item is reported as a test.
  const isPackage = (testInfo.type || known.type)?.toLowerCase() === TYPE.PACKAGE.toLowerCase();
  const isWhole = viewAll === VIEWED.ALL || viewAll === VIEWED.NA;
  // After a search the source stands in the parameters themselves, otherwise in the details of the
  // known item.
  const source = isFromSearch ? params.source : known.source;
  // A followed link outranks every other source, and the kind of view is the last resort. A price
  // of 0 gives way to the rate known from the page before.
  DiagnosticDetailsViewed({
    patient: page.patient,
    isMember: page.isMember,
    membership: page.membership,
    city: page.city || common.notAvailable,
    itemId: testInfo.ItemID,
    itemName: page.itemName,
    itemType: isPackage ? TYPE.PACKAGE : TYPE.TEST,
    price: calculatePriceToShow(page.isMember, testInfo) || known.Rate,
    prices: testInfo,
    isBestSeller: known.bestseller,
    source: params.movedFrom === TEST_LISTING_HEADER_SOURCE.DEEPLINK ? SOURCE.DEEP_LINK : source || viewAll,
    inclusionsView: content.showInclusionGrouping ? VIEW.CATEGORY_LIST : VIEW.FULL_LIST,
    categories: Object.keys(content.subCategoryInclusions ?? {}),
    viewedInclusions: viewAll,
    testCount: isWhole ? parameterCountOf(content) : count,
    baseItemIds: page.hasSuggestions ? [Number(testInfo.ItemID)] : undefined,
    sectionName: sectionOf(page) || params.section,
    isAboutViewed,
    keyword: isFromSearch ? params.keyword : undefined,
    tags: known.ctags,
    isFromDealPage: params.movedFromDealPage,
    dealId: params.dealId,
  });
}

function addedFrom({ comingFrom, section }: TestDetailsParams) {
  // The route is looked at before the section, so an item card opened from the home screen counts
  // as SEARCH_BAR, not as HOME.
  if (comingFrom === HOME_SCREEN) return SOURCE.SEARCH_BAR;
  return section === HOME_SECTION ? SOURCE.HOME : SOURCE.DETAILS;
}

function discountText(
  { specialDiscount, orvanaDiscountDiffPrice: saved, ...info }: TestInfo,
  isMember: boolean,
) {
  // A plan that shows percentages decides first, even for members. Otherwise the text is the
  // amount saved, and "NA" for a non-member who saves nothing.
  if (info.planToConsider?.showDiscountPercent) return percentOff(roundOff(specialDiscount));
  return isMember || saved ? `${diagnostics.save}  ${plainRupees(saved)}` : 'NA';
}

export function reportAdded(page: PageFacts) {
  const { params, testInfo, content, isMember, patient } = page;
  const { specialDiscount, orvanaSpecialPrice, planToConsider: plan } = testInfo;
  // Used only where there is no special discount, which takes precedence and also leaves the
  // orvanaPrice out of the event.
  const usualPlan = orvanaSpecialPrice ? PLAN.ORVANA : PLAN.ALL;
  // The kind of item is judged here by its inclusions, not by its type as in the viewed event. A
  // missing list counts as one inclusion and so as a test; two or more make a package.
  DiagnosticAddToCartEvent({
    patient,
    isMember,
    itemName: content?.diagnosticItemName || testInfo.ItemName,
    itemId: testInfo.ItemID,
    itemType: (testInfo.inclusions?.length ?? 1) < 2 ? TYPE.TEST : TYPE.PACKAGE,
    city: page.city || common.notAvailable,
    price: testInfo.mrpToDisplay,
    priceToShow: calculatePriceToShow(isMember, testInfo),
    source: addedFrom(params),
    sectionName: params.section === HOME_SECTION ? HOME_SECTION : undefined,
    baseItemIds: page.hasSuggestions ? [Number(testInfo.ItemID)] : undefined,
    isBestSeller: params.testDetails?.bestseller,
    pricePlan: specialDiscount ? PLAN.SPECIALDISCOUNT : usualPlan,
    orvanaPrice: specialDiscount ? undefined : orvanaSpecialPrice,
    discountText: discountText(testInfo, isMember),
    orvanaCashback: roundOff(plan?.additionalOrvanaCashback?.cashbackAmount ?? 0),
    tags: params.testDetails?.ctags,
  });
}
