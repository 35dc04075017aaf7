// Written by scripts/icons from its catalogue.
import { icon } from './IconBase';

export const MembershipBenefitsThree = icon(
  { size: 'sm' },
  { source: require('./membership_benefits_three.webp') },
);
