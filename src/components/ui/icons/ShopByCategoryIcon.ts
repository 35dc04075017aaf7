// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ShopByCategoryIcon = icon(
  { size: 'sm', resizeMode: 'contain', iconName: 'shopByCategoryIcon' },
  { source: require('./shop_by_category_icon.webp') },
);
