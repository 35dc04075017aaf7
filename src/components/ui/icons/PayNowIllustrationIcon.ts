// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const PayNowIllustrationIcon = icon(
  { size: 'md' },
  { source: require('./pay_now_illustration_icon.webp') },
);
