// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const OrvanaUserIcon = icon(
  { size: 'lg' },
  { source: require('@/images/medicine/orvana_user_icon.webp') },
);
