import type { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import type { orvanaMembershipSelector } from '@/store/orvanaMembership/slice';
import type { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import type { AppCommonData } from '@/providers/AppCommonData';

type Cart = ReturnType<typeof pharmacyCartSelector>;
type PharmacyHome = ReturnType<typeof pharmacyHomepageSelector>;
type Membership = ReturnType<typeof orvanaMembershipSelector>;

/** The pin code to which the medicines in the cart go. */
export const pincodeOf = ({ cartLocationDetails, cartAddressId }: Cart, { addresses }: PharmacyHome) =>
  cartLocationDetails?.zipcode || addresses?.find((one) => one?.id === cartAddressId)?.zipcode || '';

type Plans = Pick<AppCommonData, 'varaPlanId' | 'varaStatus' | 'orvanaPlanId' | 'orvanaStatus'>;

/** The running plans on which a code for a membership may depend. */
export const runningPlans = (
  { varaPlanId, varaStatus, orvanaPlanId, orvanaStatus }: Plans,
  { varaSubscriptionId }: PharmacyHome,
  { orvanaSubscriptionId }: Membership,
) => [
  ...(varaSubscriptionId && varaStatus === 'active' ? [`VARA:${varaPlanId}`] : []),
  ...(orvanaSubscriptionId && orvanaStatus === 'active' ? [`VELORA:${orvanaPlanId}`] : []),
];
