import { inTime } from '@/common/inTime';
import { fetchCurrentCart } from './changes';
import type { CartRequest } from './serverCalls';
import { pharmacyCartSelector } from './slice';
import { store } from '../store';

/** What the patient's cart holds by now: whoever adds to it must not take anything out. */
export async function heldLines(request: CartRequest) {
  const current = await inTime(fetchCurrentCart(request), 'Reading the cart');
  // Without an answer the cart was changed meanwhile, and the store has what came of it.
  return (
    (current
      ? current.data?.medicineOrderCartLineItems
      : pharmacyCartSelector(store.getState()).serverCartItems) ?? []
  );
}
