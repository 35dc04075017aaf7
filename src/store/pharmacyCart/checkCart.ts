import type { VeloraClient } from '@/graphql/client/client';
import { PharmacyActionTypes } from '../actionTypes';
import { store } from '../store';
import type { CheckCart } from './routines';

/** Whether the selected patient's cart is still as their pages show it; otherwise the cart's message tells what is not. */
export const checkCart = (client: VeloraClient, { isByPrescription = false } = {}) =>
  new Promise<boolean>((onAnswer) =>
    store.dispatch<CheckCart>({
      type: PharmacyActionTypes.CHECK_CART,
      payload: { client, isByPrescription, onAnswer },
    }),
  );
