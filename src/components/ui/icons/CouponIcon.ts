// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CouponIcon = icon({ size: 'sm' }, { source: require('./coupon_icon.webp') });
