import { EARLY_VISIT } from './slots.ts';

const COLLECTION = 50;
const FREE_FROM = 500;

/** What the visit costs, once for all patients. `amount` is that of the tests before any coupon. */
export const chargesFor = (amount: number, isPaidSlot: boolean) => ({
  collection: amount >= FREE_FROM ? 0 : COLLECTION,
  distance: isPaidSlot ? EARLY_VISIT : 0,
});
