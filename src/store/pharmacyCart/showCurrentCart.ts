import { cartIsShown, fetchCurrentCart } from './changes';
import type { CartRequest } from './serverCalls';
import { pharmacyCartSelector, setCartValues } from './slice';
import { store } from '../store';

/** Brings a patient's cart up to date without a word: what there is to say about it is for the cart's own pages. */
export async function showCurrentCart(request: CartRequest) {
  const cart = await fetchCurrentCart(request);
  const isSelected = pharmacyCartSelector(store.getState()).cartPatientId === request.patientId;
  if (!cart || !isSelected) return;
  store.dispatch(setCartValues({ ...cart, message: null }));
  cartIsShown(request.patientId);
}
