// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CouponDiscountCashback = icon(
  { style: { width: 280, height: 200 }, resizeMode: 'stretch' },
  { source: require('./coupon_discount_cashback.webp') },
);
