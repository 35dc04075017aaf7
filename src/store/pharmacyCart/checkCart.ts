import type { VeloraClient } from '@/graphql/client/client';
import { PharmacyActionTypes } from '../actionTypes';
import { store } from '../store';
import type { CheckCart } from './routines';

/**
 * Whether what an order by prescription takes from the selected patient's cart is still as the pages show it; otherwise
 * the cart's message tells what is not.
 */
export const checkCart = (client: VeloraClient) =>
  new Promise<boolean>((onAnswer) =>
    store.dispatch<CheckCart>({
      type: PharmacyActionTypes.CHECK_CART,
      payload: { client, onAnswer },
    }),
  );
