/*
 * Checks that an item costs the same wherever its price is worked out. Each row of the price table
 * goes from its plans to the prices of a page and, separately, to the reduced record of the cart,
 * and both must agree on what is paid and what is struck out. Further tests cover ties between
 * plans, cashback and items without a price. The clock stands still, because plans begin and end
 * by the day.
 */
import {
  cartPricesOf,
  diagnosticsDisplayPrice,
  getCartValueForPatient,
  getPricesForItem,
  isOnSale,
} from './prices';
import { calculateCashbackTotal, createCashbackRibbonText, getAllPricesValues } from './savings';
import { setClock } from '../../../jest/timeZones';

/**
 * Without dates a plan has no time limit; `more` comes last, so it can replace any field, the
 * status included.
 */
const plan = (groupPlan: string, mrp: number, price: number, more = {}) => ({
  groupPlan,
  mrp,
  price,
  status: 'Active',
  ...more,
});
/**
 * Both dates are given because a plan that lacks either one counts as unlimited.
 */
const until = (endDate: string) => ({ startDate: '2024-01-01', endDate });

beforeEach(() => setClock('2024-06-14T10:30:00'));
afterEach(() => jest.useRealTimers());

/**
 * Against the list price of 1000 these three save 20, 30 and 25 percent, so members lead where all
 * are in force.
 */
const all = plan('ALL', 1000, 800);
const members = plan('ORVANA', 1000, 700);
const special = plan('SPECIALDISCOUNTS', 1000, 750);

// [plans, package MRP, who looks, what they are shown]
test.each([
  ['a member pays the best price', [all, members, special], 0, true, { pays: 700, struck: 1000 }],
  ['of the others nobody does', [all, members, special], 0, false, { pays: 800, struck: 1000 }],
  ['a special discount is for everybody', [all, special], 0, false, { pays: 750, struck: 1000 }],
  ['a package counts against its tests', [all], 1200, false, { pays: 800, struck: 1200 }],
  ['no discount', [plan('ALL', 500, 500)], 0, true, { pays: 500, struck: undefined }],
  [
    'a plan that ends today still counts',
    [all, plan('ORVANA', 1000, 700, until('2024-06-14'))],
    0,
    true,
    { pays: 700, struck: 1000 },
  ],
  [
    'one that ended yesterday neither sells nor saves',
    [all, plan('ORVANA', 1000, 700, until('2024-06-13'))],
    0,
    true,
    { pays: 800, struck: 1000 },
  ],
  [
    'nor does one whose end cannot be read',
    [all, plan('ORVANA', 1000, 700, until('soon'))],
    0,
    true,
    { pays: 800, struck: 1000 },
  ],
  [
    'or whose start cannot be read',
    [all, plan('ORVANA', 1000, 700, { ...until('2024-12-31'), startDate: 'soon' })],
    0,
    true,
    { pays: 800, struck: 1000 },
  ],
  [
    'a member saves what the better price for everybody saves',
    [plan('ALL', 1000, 600), members],
    0,
    true,
    { pays: 600, struck: 1000 },
  ],
  [
    'a special discount alone is what everybody pays',
    [plan('ALL', 1000, 800, until('2024-06-13')), plan('ORVANA', 1000, 700, until('2024-06-13')), special],
    0,
    false,
    { pays: 750, struck: 1000 },
  ],
  [
    'where two plans save the same, the price for everybody',
    [plan('ALL', 750, 713), plan('SPECIALDISCOUNTS', 950, 903)],
    0,
    false,
    { pays: 713, struck: 750 },
  ],
  [
    'a plan that tells no price of its own takes nothing off',
    [plan('ALL', 500, 500), { ...members, mrp: 500, price: null }],
    0,
    true,
    { pays: 500, struck: undefined },
  ],
  [
    'without a plan for today the last ones give the prices',
    [plan('ALL', 1000, 900, { status: 'inactive' })],
    0,
    true,
    { pays: 900, struck: 1000 },
  ],
])('%s', (_, entries, packageMrp, isMember, { pays, struck }) => {
  const values = getAllPricesValues(getPricesForItem(entries, packageMrp), isMember, packageMrp);
  // Despite its name, `hasSlashedPrice` holds the price to strike out, or undefined when nothing
  // is saved.
  expect([values.priceToShow, values.hasSlashedPrice]).toEqual([pays, struck]);

  // The cart, which no longer has the plans, shows and charges the same.
  const item = cartPricesOf(entries, packageMrp);
  // The cart keeps only the name of the leading plan and works out the percentages again. On a tie
  // it must store ALL instead of SPECIALDISCOUNTS, or the row with 713 would show 903.
  expect(diagnosticsDisplayPrice(item, isMember)).toMatchObject({ priceToShow: pays, slashedPrice: struck });
  // The sum takes another path than the display: it goes by the plan's name without comparing
  // discounts, so it is checked on its own.
  expect(getCartValueForPatient([item, item], isMember)).toBe(2 * pays);
});

test('between equals the price that everybody gets does not lead', () => {
  const prices = getPricesForItem([all, plan('SPECIALDISCOUNTS', 1000, 800)]);
  // Both plans save 20 percent. The tie is broken by name in descending order, which picks
  // SPECIALDISCOUNTS, but promoting it needs a strictly larger saving than that of ALL.
  expect(prices).toMatchObject({ promoteDiscount: false, planToConsider: { groupPlan: 'SPECIALDISCOUNTS' } });
  expect(getPricesForItem([]).planToConsider).toBeUndefined();
});

test.each([
  [true, true, 50, ['Discount Applied', '₹50 cashback']],
  [true, false, 49.5, [undefined, 'Extra ₹50 cashback']],
  [false, true, 0, ['Price ₹700', undefined]],
  [false, false, 50, [undefined, 'Extra ₹50 cashback']],
])('the ribbon: member %s, price of members %s, cashback %s', (isMember, hasPrice, cashbackAmount, texts) => {
  // The 700 is the price of members, which appears only for somebody who is not one; a cashback of
  // 0 leaves the right side without text.
  const { leftText, rightText } = createCashbackRibbonText(isMember, hasPrice, 700, { cashbackAmount });
  expect([leftText, rightText]).toEqual(texts);
});

test('cashback is credited in whole rupees for each item', () => {
  const items = [49.5, 20.4, undefined].map((cashbackAmount) => ({ additionalCashback: { cashbackAmount } }));
  // An amount of undefined and an item without any cashback add nothing, so 49.5 and 20.4 make up
  // the 70.
  expect(calculateCashbackTotal([...items, {}])).toBe(70);
});

test('nothing is on sale without a price', () => {
  const unpriced = { ...all, price: null, mrp: null };
  // An active status is not enough: with neither `price` nor `mrp` the plan does not count as in
  // force.
  expect(isOnSale({ diagnosticPricing: [unpriced] })).toBe(false);
  // One plan with a price is enough to sell the item.
  expect(isOnSale({ diagnosticPricing: [unpriced, members] })).toBe(true);
});
