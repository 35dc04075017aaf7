// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaStickyUserIcon = icon(
  { size: 'lg' },
  { source: require('@/images/medicine/orvana_sticky_user_icon.webp') },
);
