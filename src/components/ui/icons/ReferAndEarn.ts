// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const ReferAndEarn = icon(
  { size: 'sm', iconName: 'referAndEarnIcon' },
  { source: require('./refer_and_earn.webp') },
);
