import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

/** What a coupon should apply to: sent whole, whatever the business line puts in. */
export type CouponContext = { type?: string; mobile?: string; email?: string; [more: string]: unknown };

export type CouponProduct = { sku?: string; couponFree?: number; quantity?: number; [more: string]: unknown };

/** `errorCode` is 0 or missing when the request was handled, also for a coupon that does not apply. */
type Answer<Response> = { errorCode?: number; errorMsg?: string; response?: Response | null };

export type CouponAnswer = Answer<{
  valid?: boolean;
  reason?: string;
  successMessage?: string;
  products?: CouponProduct[];
  [more: string]: unknown;
}>;

export type ListedCoupon = {
  coupon?: string;
  showCoupon?: boolean;
  valid?: boolean;
  exclusive?: boolean;
  /** The coupon leaves the membership's benefits in force. */
  orvanaBenefits?: boolean;
  textOffer?: string;
  message?: string;
  savings?: number;
  cashback?: number;
  validationMessage?: string;
};

export type CouponCategory = { category?: string; couponDescList?: ListedCoupon[] | null };

/** A coupon as product pages and the page of special offers show it. */
export type CouponOffer = {
  couponCode?: string;
  header?: string;
  description?: string;
  endDate?: string;
  logo?: string;
  /** HTML. */
  knowMore?: string;
  /** HTML. */
  terms?: string;
};

const service = () => AppConfig.Configuration.CONSULT_COUPON_BASE_URL;
const offers = () => AppConfig.Configuration.SPECIAL_OFFERS_PAGE_COUPONS[0] ?? '';

/** The coupons to choose from, by category. */
export const fetchValidatedCoupons = (context: CouponContext, token = '') =>
  callRest<Answer<CouponCategory[]>>('POST', service(), {
    path: '/coupons',
    query: { type: context.type },
    body: context,
    userToken: { header: 'Authorization', token },
  });

export const validateConsultCoupon = (context: CouponContext, token = '') =>
  callRest<CouponAnswer>('POST', service(), {
    path: '/validate',
    query: { mobile: context.mobile, email: context.email },
    body: context,
    userToken: { header: 'Authorization', token },
  });

const ofPackage = (packageId?: string) => (packageId ? { packageId } : {});

/** The coupons to apply without asking, in the order in which to try them. */
export const fetchAutoApplyCoupon = (asked: {
  mobile?: string;
  email?: string;
  type: string;
  packageId?: string;
}) =>
  callRest<Answer<{ coupon?: string }[]>>('GET', service(), {
    path: '/autoapply',
    query: { mobile: asked.mobile, email: asked.email, type: asked.type, ...ofPackage(asked.packageId) },
  });

/** The coupons for one product. */
export const fetchCouponsPDP = (asked: { mobile?: string; type: string; sku: string; packageId?: string }) =>
  callRest<Answer<CouponOffer[]>>('GET', offers(), {
    query: { mobile: asked.mobile, type: asked.type, sku: asked.sku, ...ofPackage(asked.packageId) },
  });

export const getSpecialOffersPageCoupons = () => callRest<Answer<CouponOffer[]>>('GET', offers());
