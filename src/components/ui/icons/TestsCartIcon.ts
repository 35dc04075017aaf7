// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const TestsCartIcon = icon(
  { style: { width: 56, height: 56, resizeMode: 'contain' } },
  { source: require('./tests_cart_icon.webp') },
);
