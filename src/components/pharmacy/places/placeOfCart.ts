/*
 * Derives from the store the one place that the cart goes to, and computes it again only when one
 * of its three inputs has changed.
 */
import { createSelector } from '@reduxjs/toolkit';
import { pharmacyCartSelector } from '@/store/pharmacyCart/slice';
import { pharmacyHomepageSelector } from '@/store/pharmacyHomepage/slice';
import { cartAddressOf } from '../cart/shared/useCartAddress';

type State = Parameters<typeof pharmacyCartSelector>[0] & Parameters<typeof pharmacyHomepageSelector>[0];

const usualAddressOf = (state: State) =>
  pharmacyHomepageSelector(state).addresses?.find((address) => address?.defaultAddress);

/** Where the cart goes: its own place, else its address, else the patient's usual one. */
export const placeOfCart = createSelector(
  [(state: State) => pharmacyCartSelector(state).cartLocationDetails, cartAddressOf, usualAddressOf],
  (own, address, usual) => {
    const saved = address ?? usual;
    // A cart with its own pin code but no coordinate gets no point at all, since that of the saved
    // address may lie elsewhere. With a coordinate but no pin code, the point is its own and the
    // rest comes from the saved address.
    const point = own?.coordinate ?? (own?.zipcode ? undefined : saved);
    const place = own?.zipcode ? own : saved;
    return {
      pincode: place?.zipcode ?? '',
      city: place?.city ?? '',
      state: place?.state ?? '',
      latitude: point?.latitude ?? undefined,
      longitude: point?.longitude ?? undefined,
    };
  },
);
