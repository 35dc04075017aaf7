/*
 * Checks, in tables and without a screen or store, which plan is offered first and when a delivery
 * charge counts as a benefit.
 */
import { benefitsOf, placeToOffer, plansOf } from './model';

const plan = (subPlanId: string, defaultPack = false) => ({ subPlanId, defaultPack });

// The last row has no `subPlanId`, so `plansOf` drops it and the place is min(1, 0 - 1) = -1,
// despite its `defaultPack`.
test.each([
  ['the popular plan', [plan('a', true), plan('b'), plan('c')], 0],
  ['the second where none is popular', [plan('a'), plan('b'), plan('c')], 1],
  ['the only one', [plan('a')], 0],
  ['none of none', [], -1],
  ['none that cannot be bought', [{ defaultPack: true, currentSellingPrice: 199 }], -1],
])('offers %s', (_, plans, place) => {
  expect(placeToOffer(plansOf(plans))).toBe(place);
});

const amount = (values: object) =>
  ({ standardDeliveryCharge: 40, ...values }) as Parameters<typeof benefitsOf>[0];

// A charge of 15 against 40 counts with member savings of 25, but not alone, where everybody may
// pay 15.
test.each([
  ['free delivery', { isDeliveryFree: true, deliveryCharges: 0 }, { standard: 40, charged: 0 }],
  [
    'delivery that is charged in part, and so is not free',
    { deliveryCharges: 15, orvanaSavings: { orvanaDelivery: 25 } },
    { standard: 40, charged: 15 },
  ],
  ['no delivery that costs what it always does', { deliveryCharges: 40, totalCashBack: 12 }, undefined],
  ['no delivery that nobody calls free', { totalCashBack: 12 }, undefined],
  ['no delivery that is cheap for everybody', { deliveryCharges: 15 }, undefined],
])('counts as a benefit: %s', (_, values, delivery) => {
  expect(benefitsOf(amount(values), false).delivery).toEqual(delivery);
});
