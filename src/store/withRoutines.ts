import type { Middleware } from '@reduxjs/toolkit';
import { cartFailures } from '@/config/strings/cartFailures';
import { CommonBugFender } from '@/platform/logging';
import { PharmacyActionTypes } from './actionTypes';
import { setCartErrorAlertMessage } from './pharmacyCart/slice';

const startsRoutine = (type: string) => type in PharmacyActionTypes || type.startsWith('subscriptions/');

/**
 * Tells the routines of every action. They come with the first action that starts one, and learn what happened
 * meanwhile in its order: home shows without them.
 */
export const withRoutines: Middleware = (store) => {
  let tell: ((action: unknown) => unknown) | undefined;
  let waiting: unknown[] = [];

  async function load() {
    try {
      const { startRoutines } = await import('./routines');
      const running = startRoutines(store);
      for (let next = 0; next < waiting.length; next++) running(waiting[next]);
      tell = running;
    } catch (error) {
      void CommonBugFender('store_routines', error);
      // An order that goes out minutes later would surprise the user.
      store.dispatch(setCartErrorAlertMessage(cartFailures.somethingWentWrong));
    }
    waiting = [];
  }

  return (next) => (action) => {
    const result = next(action);
    if (tell) tell(action);
    else if (waiting.length) waiting.push(action);
    else if (startsRoutine((action as { type: string }).type)) {
      waiting = [action];
      void load();
    }
    return result;
  };
};
