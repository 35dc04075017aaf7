/*
 * Checks which main action a product gets from its type, its sale flags, its stock and the
 * alternatives on offer.
 */
import type { ProductDetails } from '@/common/pharmacyTypes';
import { mainActionOf } from './model';

/**
 * One empty object will do, as `mainActionOf` looks only at the length of the lists.
 */
const some = [{}];

test.each([
  [{ type_id: 'FMCG' }, true, 'ADD TO CART'],
  [{ type_id: 'FMCG', banned: 'Yes' }, true, undefined],
  [{ type_id: 'FMCG', sell_online: 0 }, true, undefined],
  [{ type_id: 'FMCG' }, undefined, undefined],
  [{ type_id: 'FMCG' }, false, 'View Similar'],
  [{ type_id: 'Pharma' }, false, undefined],
  [{ type_id: 'PHARMA' }, false, 'View Substitutes'],
])('%j with the stock %p offers %p', (fields, isInStock, label) => {
  // The row's fields are spread last, so that `sell_online: 0` can override the default of 1.
  const details = { sell_online: 1, ...fields } as ProductDetails;
  expect(mainActionOf(details, isInStock, { similar: some, substitutes: some })?.label).toBe(label);
});

test.each([
  [some, 'showOthers'],
  [[], 'notify'],
])('a medicine without substitutes, but with the similar products %j, does "%s"', (similar, does) => {
  // An online medicine out of stock keeps its label in both rows; the similar products change only
  // what a press does.
  const details = { sell_online: 1, type_id: 'PHARMA' } as ProductDetails;
  const action = mainActionOf(details, false, { similar, substitutes: [] });
  expect(action).toEqual({ label: 'NOTIFY WHEN IN STOCK', does });
});
