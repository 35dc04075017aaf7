// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const SilverMembershipBanner = icon(
  { size: 'sm' },
  { source: require('./silver_membership_banner.webp') },
);
