/*
 * Checks the two pure rules of the chooser: which title the main button gets, and when a plan may
 * be preselected. Each row of the table names a case, the inputs that differ from an empty state,
 * and the title expected. Neither a store nor a rendered component is needed.
 */
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { mainButton, mayPreselect } from './model';

const plan: MembershipPlan = { subPlanId: 'p', currentSellingPrice: 199.5 };
const other: MembershipPlan = { subPlanId: 'q', currentSellingPrice: 499 };
/**
 * The base of each row: no plan and no medicines. A row's own values are spread over it and win.
 */
const nothing = { hasMedicines: false, defaultPlan: null, selected: null };

test.each<[string, Partial<Parameters<typeof mainButton>[0]>, string]>([
  ['nothing picked', { buyNow: true }, 'UPGRADE'],
  [
    'credits that just suffice',
    { buyNow: true, selected: plan, healthCredits: 199.5 },
    'UPGRADE WITH 199.50 HC',
  ],
  ['too few credits', { buyNow: true, selected: plan, healthCredits: 199 }, 'UPGRADE WITH ₹199.50'],
  [
    'the usual plan is bought',
    { buyNow: true, defaultPlan: other, healthCredits: 499 },
    'UPGRADE WITH 499 HC',
  ],
  ['medicines in the cart', { selected: plan, hasMedicines: true }, 'ADD TO CART'],
  [
    'medicines do not matter here',
    { buyNow: true, selected: plan, hasMedicines: true },
    'UPGRADE WITH ₹199.50',
  ],
  [
    'the pharmacy sells both together',
    { buyNow: true, from: 'PHARMACY_HOME', selected: plan, hasMedicines: true, healthCredits: 500 },
    'ADD TO CART',
  ],
])('the button says what it does: %s', (_, given, title) => {
  expect(mainButton({ ...nothing, ...given }).title).toBe(title);
});

test('a checkout puts a plan into the cart from a fee of 400 on', () => {
  // Missing fees count as 0, and 399 and 400 stand on either side of the limit, which itself is
  // included.
  const fees = [undefined, 399, 400];
  expect(fees.map((doctorFees) => mayPreselect({ doctorFees }))).toEqual([false, false, true]);
});
