import { formatSelectedAddress } from '@/helpers/address';
import { rupees } from '@/helpers/money';
import type { Terms } from '@/helpers/payments/shownTerms';
import { countOf } from '@/helpers/text';
import { pharmacyHomepageSelector } from '../pharmacyHomepage/slice';
import { pharmacyCartSelector } from './slice';

type State = Parameters<typeof pharmacyCartSelector>[0] & Parameters<typeof pharmacyHomepageSelector>[0];

/** The place of the cart stands in for an address that is not among the patient's. */
function addressText(state: State) {
  const { cartAddressId, cartLocationDetails: place } = pharmacyCartSelector(state);
  const address = pharmacyHomepageSelector(state).addresses?.find((one) => one?.id === cartAddressId);
  if (!address) return [place?.city, place?.zipcode].filter(Boolean).join(' - ');
  return [address.name, formatSelectedAddress(address), address.mobileNumber].filter(Boolean).join(', ');
}

/** What the user agrees to with an order of what the cart's prescriptions name. */
export const prescriptionTerms = (state: State): Terms => ({
  Address: addressText(state),
  Prescriptions: (pharmacyCartSelector(state).prescriptionDetails ?? []).map((one) => one?.lumyxFileId ?? ''),
});

/** What the user agrees to with an order of the cart. */
export function cartTerms(state: State): Terms {
  const cart = pharmacyCartSelector(state);
  const { cartPrescriptionType, consultProfile, cartSubscriptionDetails: subscription } = cart;
  const { durationInMonth } = subscription?.planPurchaseDetails ?? {};
  return {
    ...Object.fromEntries(
      (cart.serverCartItems ?? []).map((line) => [line?.name ?? line?.sku, String(line?.quantity)]),
    ),
    ...prescriptionTerms(state),
    'A doctor calls': (cartPrescriptionType === 'CONSULT' && consultProfile?.firstName) || undefined,
    'Orvana membership': subscription?.orvanaAddedToCart ? countOf(durationInMonth ?? 0, 'month') : undefined,
    'Health credits': cart.isHCPreferred ? 'used' : undefined,
    'Total amount': rupees(cart.serverCartAmount?.estimatedAmount),
  };
}

/** What an order keeps of its cart, which must be the same when it is placed again. */
export function orderedCart(state: State) {
  const { cartPatientId: patientId, consultProfile } = pharmacyCartSelector(state);
  return { patientId, consultProfile, terms: cartTerms(state) };
}
