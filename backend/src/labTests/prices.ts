import { withdrawnTest } from '../../demo/labItems.ts';
import { DAY } from '../core/dates.ts';
import type { City } from './cities.ts';
import { isPackage, testsOf, type Item } from './items.ts';

/** Whose price it is: everybody's, that of members, or a special discount for everybody. */
export type GroupPlan = 'ALL' | 'ORVANA' | 'SPECIALDISCOUNTS';

const MEMBERS_PAY = 0.85;
/** Share of the price of a package that members get back as health credits. */
const PACKAGE_CASHBACK = 10;

const dateText = (at: number) => new Date(at).toLocaleDateString('en-CA');

function cashbackOn(item: Item, price: number) {
  const cashbackAmount = isPackage(item) ? Math.round((price * PACKAGE_CASHBACK) / 100) : 0;
  return cashbackAmount
    ? {
        cashbackType: 'PERCENTAGE',
        cashbackValue: PACKAGE_CASHBACK,
        cashbackAmount,
        offerDescription: `${PACKAGE_CASHBACK}% back as Health Credits`,
        showPercent: true,
      }
    : null;
}

/** The prices of an item in a city, in whole rupees. */
export function pricesOf(item: Item, { priceLevel }: City) {
  const local = (amount: number) => Math.round(amount * priceLevel);
  const plan = (groupPlan: GroupPlan, price: number) => ({
    groupPlan,
    mrp: local(item.mrp),
    price,
    status: item === withdrawnTest ? 'inactive' : 'active',
    startDate: dateText(Date.now() - 30 * DAY),
    endDate: dateText(Date.now() + 60 * DAY),
    showDiscountPercent: !item.savesRupees,
    couponCode: null,
    additionalOrvanaCashback: groupPlan === 'ALL' ? null : cashbackOn(item, price),
  });
  return [
    plan('ALL', local(item.price)),
    plan('ORVANA', local(item.price * MEMBERS_PAY)),
    ...(item.specialPrice ? [plan('SPECIALDISCOUNTS', local(item.specialPrice))] : []),
  ];
}

/** What its tests cost one by one. */
export const separateMrp = (item: Item, { priceLevel }: City) =>
  isPackage(item)
    ? testsOf(item).reduce((total, test) => total + Math.round(test.mrp * priceLevel), 0)
    : null;
