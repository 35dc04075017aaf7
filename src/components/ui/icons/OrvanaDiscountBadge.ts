// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaDiscountBadge = icon({ size: 'lg' }, { source: require('./orvana_discount_badge.webp') });
