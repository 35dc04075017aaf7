/*
 * Reports to analytics that a user opened the page of a diagnostic item. The main function turns
 * the details and their price record into one set of attributes, with two helpers choosing the
 * plan and the wording of the discount, and passes a builder for it to `tell`. It then hands the
 * same details to a second function, which posts them to Firebase and AppsFlyer under different
 * keys. The price record must already be worked out by the caller.
 */
import type { Maybe } from '@/common/maybe';
import { diagnostics } from '@/config/strings/labTests';
import { DIAGNOSTIC_PRICING_TAGS } from '@/config/tables/labTestWords';
import type { PriceRecord } from '@/helpers/labTests/prices';
import { roundOff } from '@/helpers/labTests/savings';
import { percentOff, plainRupees } from '@/helpers/money';
import type { Attributes } from '@/platform/analytics';
import { nameOf } from '../people';
import { yesNo } from '../pharmacyCart';
import { postAppsFlyerEvent, postFirebaseEvent } from '../senders';
import { aboutUser, tagsOf, tell, whenGiven, type About, type Tags } from './attributes';

type Details = About & {
  source: string;
  itemId: string | number;
  itemName: Maybe<string>;
  itemType: string;
  price: Maybe<number>;
  prices: PriceRecord;
  city: Maybe<string>;
  /** What the store tells of the membership. */
  membership: Maybe<object>;
  isBestSeller?: boolean | null;
  /** The user opened the description. */
  isAboutViewed?: boolean;
  /** A value of `DIAGNOSTICS_TDP_INCLUSIONS_VIEW_TYPE`. */
  inclusionsView: string;
  categories?: readonly string[];
  /** A value of `DIAGNOSTICS_TDP_VIEW_ALL_CT`, or the name of a category. */
  viewedInclusions?: string;
  testCount?: number;
  /**
   * Sent as a JSON text. The `&&` where it is used keeps null from turning into the text 'null'.
   */
  baseItemIds?: Maybe<readonly unknown[]>;
  sectionName?: Maybe<string>;
  keyword?: Maybe<string>;
  tags?: Tags;
  isFromDealPage?: boolean;
  dealId?: Maybe<string>;
};

/**
 * A special discount wins over the member price: a record with both gives SPECIALDISCOUNT, and
 * 'NA' as the Orvana price. A member price of 0 counts as none and falls through to ALL.
 */
function planAttributes({ specialDiscount, orvanaSpecialPrice }: PriceRecord) {
  const { SPECIALDISCOUNT, ORVANA, ALL } = DIAGNOSTIC_PRICING_TAGS;
  if (specialDiscount) return { 'Price Plan': SPECIALDISCOUNT, 'Orvana Price': 'NA' };
  return orvanaSpecialPrice
    ? { 'Price Plan': ORVANA, 'Orvana Price': orvanaSpecialPrice }
    : { 'Price Plan': ALL, 'Orvana Price': 'NA' };
}

function discountText(
  { planToConsider: plan, orvanaDiscountDiffPrice: saved }: PriceRecord,
  isMember: boolean,
) {
  // The percentage goes before the amount, for members too. 12.5 is rounded first and reads '13%
  // off'.
  if (plan?.showDiscountPercent) return percentOff(roundOff(plan.discountPercent));
  // Members get an amount whatever they save; for others a saving of 0 or none gives 'NA'. A
  // saving of 125 reads 'save  ₹125', with two spaces.
  return isMember || saved ? `${diagnostics.save}  ${plainRupees(saved)}` : 'NA';
}

export function DiagnosticDetailsViewed(details: Details) {
  const { prices, categories = [] } = details;
  // No plan or no cashback counts as 0. Below, a rounded amount goes out as text (49.6 as '50'),
  // while 0 stays a number.
  const cashback = roundOff(prices.planToConsider?.additionalOrvanaCashback?.cashbackAmount ?? 0);
  tell('Diagnostic test page viewed', () => ({
    ...aboutUser(details),
    'Item Name': details.itemName,
    'Item Id': String(details.itemId),
    'Item Type': details.itemType,
    'Item Price': String(details.price),
    Source: details.source,
    'About viewed': details.isAboutViewed ? 'Yes' : '',
    City: details.city,
    'Best Seller': yesNo(details.isBestSeller),
    ...planAttributes(prices),
    'Discount text': discountText(prices, details.isMember),
    'Orvana cashback': cashback ? String(cashback) : 0,
    'Inclusions view type': details.inclusionsView,
    'Category list': JSON.stringify(categories),
    'No of categories': categories.length,
    'Inclusion list viewed': details.viewedInclusions,
    'No of tests': details.testCount,
    ...tagsOf(details.tags),
    ...whenGiven({
      'Section name': details.sectionName,
      'Original Item ids': details.baseItemIds && JSON.stringify(details.baseItemIds),
      Keyword: details.keyword,
    }),
    ...(details.isFromDealPage && { 'Nav Src': 'Deal page', 'Deal Id': details.dealId }),
  }));
  // The tests expect ItemViewed directly after the page event, so this call has to stay behind
  // `tell`.
  fireProductPageViewedEvents(details);
}

export function fireProductPageViewedEvents({ patient, source, itemId, itemName, ...details }: Details) {
  // Membership attributes are spread last here, and `shared` last in both events, so on equal keys
  // they replace what was written before them.
  const shared: Attributes = {
    PatientUHID: patient?.uhid,
    PatientName: nameOf(patient),
    LOB: 'Diagnostics',
    ...details.membership,
  };
  postFirebaseEvent('ItemViewed', {
    source,
    ItemName: itemName,
    ItemType: details.itemType,
    ItemCode: itemId,
    ItemPrice: details.price,
    ...shared,
  });
  postAppsFlyerEvent('Diagnostics_TestPage_Viewed', {
    af_content_type: source,
    af_content_id: itemId,
    af_content: itemName,
    af_customer_user_id: patient?.id,
    af_price: details.price,
    ...shared,
  });
}
