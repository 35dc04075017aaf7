// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MembershipBenefitsTwo = icon(
  { size: 'sm' },
  { source: require('./membership_benefits_two.webp') },
);
