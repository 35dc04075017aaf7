// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const CashbackIcon = icon(
  { style: { width: 35, height: 26 } },
  { source: require('./cashback_icon.webp') },
);
