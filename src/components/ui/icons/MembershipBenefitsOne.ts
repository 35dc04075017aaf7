// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MembershipBenefitsOne = icon(
  { size: 'sm' },
  { source: require('./membership_benefits_one.webp') },
);
