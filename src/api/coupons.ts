import { AppConfig } from '@/config/AppConfig';
import { callRest } from './rest';

/** What a coupon should apply to: sent whole, whatever the business line puts in. */
export type CouponContext = { mobile?: string; email?: string; [more: string]: unknown };

export type CouponProduct = { sku?: string; couponFree?: number; quantity?: number; [more: string]: unknown };

/** `errorCode` is 0 when the request was handled, also for a coupon that does not apply. */
export type CouponAnswer = {
  errorCode?: number;
  errorMsg?: string;
  response?: { valid?: boolean; reason?: string; products?: CouponProduct[]; [more: string]: unknown };
};

export const validateConsultCoupon = (context: CouponContext, token = '') =>
  callRest<CouponAnswer>('POST', AppConfig.Configuration.CONSULT_COUPON_BASE_URL, {
    path: '/validate',
    query: { mobile: context.mobile, email: context.email },
    body: context,
    userToken: { header: 'Authorization', token },
  });
