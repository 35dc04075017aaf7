// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SpecialDiscountImage = icon(
  { size: 'sm' },
  { source: require('./special_discount_image.webp') },
);
