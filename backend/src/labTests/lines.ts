import { ageOf, isOnBadDay, tenDigits, type Person } from '../core/accounts.ts';
import { couponOn, findCoupon } from '../core/coupons.ts';
import { round, spread } from '../core/money.ts';
import type { City } from './cities.ts';
import type { LineInput } from './inputs.ts';
import { isOffered, isPackage, itemWith, type Item } from './items.ts';
import { newLine, type Line } from './orders.ts';
import { pricesOf } from './prices.ts';

/** Why tests cannot be booked, in the words that the user reads. */
export type Refusal = {
  message: string;
  refreshCart?: boolean;
  conflicts?: { itemToKeep: number[]; itemsWithConflicts: number[] }[];
};

/** Tests, and smaller packages with tests, that a package of the same patient holds as well. */
function conflictsIn(items: Item[]) {
  return items.filter(isPackage).flatMap(({ id, tests }) => {
    const isHeld = (item: Item) =>
      isPackage(item)
        ? item.tests.length < tests.length && item.tests.some((test) => tests.includes(test))
        : tests.includes(item.id);
    const held = items.filter((item) => item.id !== id && isHeld(item));
    return held.length ? [{ itemToKeep: [id], itemsWithConflicts: held.map((item) => item.id) }] : [];
  });
}

/** On a bad day the laboratory measures the second along with the first, of which the application knows nothing. */
const KIDNEYS = 107;
const CALCIUM = 112;
const isUnknownOverlap = (items: Item[], { mobileNumber }: Person) =>
  isOnBadDay({ mobile: tenDigits(mobileNumber) }) &&
  [KIDNEYS, CALCIUM].every((id) => items.some((item) => item.id === id));

const ADULT_FOR_TESTS = 10;
const FOR_CHILDREN = 2446;

const isChild = (person: Person) => (ageOf(person) ?? ADULT_FOR_TESTS) < ADULT_FOR_TESTS;

const isFor = ({ gender }: Item, person: Person) =>
  gender === 'Both' || !person.gender || gender.toUpperCase() === person.gender;

const namesOf = (ids: number[]) => ids.map((id) => itemWith(id)?.name).join(', ');

/** Why a patient cannot have these tests together, with the names of both. */
export function obstacle(items: Item[], patient: Person): Refusal | undefined {
  const { firstName } = patient;
  const conflicts = conflictsIn(items);
  if (isUnknownOverlap(items, patient))
    conflicts.push({ itemToKeep: [KIDNEYS], itemsWithConflicts: [CALCIUM] });
  if (conflicts.length) {
    const overlaps = conflicts.map(
      ({ itemToKeep, itemsWithConflicts }) =>
        `${namesOf(itemToKeep)} has tests in common with ${namesOf(itemsWithConflicts)}.`,
    );
    return { message: `For ${firstName}: ${overlaps.join(' ')}`, conflicts };
  }
  const twice = items.find((item, at) => items.indexOf(item) < at);
  if (twice) return { message: `${twice.name} is in the order of ${firstName} twice.`, refreshCart: true };
  const notForChildren = isChild(patient) && items.find(({ id }) => id !== FOR_CHILDREN);
  if (notForChildren)
    return {
      message: `${notForChildren.name} is not for ${firstName}: lab tests are not for children below ${ADULT_FOR_TESTS} years.`,
    };
  const other = items.find((item) => !isFor(item, patient));
  const others = other?.gender === 'Female' ? 'women' : 'men';
  return other && { message: `${other.name} is for ${others} only, not for ${firstName}.` };
}

const priceChanged = (name: string) => ({
  message: `The price of ${name} has changed. Please review your order again.`,
  refreshCart: true,
});
const changed = priceChanged('some tests');

type Priced = { lines: Line[] } | { refusal: Refusal };

/** The lines at the prices of today; members' prices are for members. */
export function priced(given: (LineInput | null)[], city: City, isMember: boolean): Priced {
  const lines: Line[] = [];
  for (const input of given) {
    const item = itemWith(input?.itemId ?? 0);
    const groupPlan = input?.groupPlan ?? 'ALL';
    const price = item && pricesOf(item, city).find((one) => one.groupPlan === groupPlan);
    if (!item || !isOffered(item, city))
      return {
        refusal: { message: `${item?.name ?? 'A test'} is no longer available.`, refreshCart: true },
      };
    if (!price || (groupPlan === 'ORVANA' && !isMember)) return { refusal: priceChanged(item.name) };
    lines.push(
      newLine({
        item,
        groupPlan,
        mrp: price.mrp,
        price: price.price,
        cashback: (isMember && price.additionalOrvanaCashback?.cashbackAmount) || 0,
      }),
    );
  }
  return { lines };
}

/** Spreads the worth of a coupon over the lines by their prices. */
export function applyCoupon(code: string, lines: Line[], isMember: boolean): Refusal | undefined {
  const total = (value: (line: Line) => number) => lines.reduce((sum, line) => sum + value(line), 0);
  const result = couponOn(
    code,
    'diag',
    total(({ price }) => price),
    isMember,
    total(({ mrp }) => mrp),
  );
  if ('reason' in result) return { message: result.reason };
  const { isOnMrp, endsMemberPrices } = result.coupon;
  const isEnded = ({ groupPlan }: Line) =>
    (isOnMrp && groupPlan !== 'ALL') || (endsMemberPrices && groupPlan === 'ORVANA');
  if (lines.some(isEnded)) return changed;
  const baseOf = ({ mrp, price }: Line) => (isOnMrp ? mrp : price);
  const discounts = spread(result.discount, lines.map(baseOf));
  const cashbacks = spread(result.cashback, lines.map(baseOf));
  for (const [at, line] of lines.entries()) {
    line.couponDiscount = discounts[at]!;
    line.price = round(line.price - line.couponDiscount);
    line.cashback = round((endsMemberPrices ? 0 : line.cashback) + cashbacks[at]!);
  }
  return undefined;
}

/**
 * The user pays what the screen said; it rounds each price to a rupee at most. What a coupon takes off the list
 * price is still in the prices that are named.
 */
export function differs(given: (LineInput | null)[], lines: Line[], code = ''): Refusal | undefined {
  const isOnMrp = findCoupon(code, 'diag')?.isOnMrp;
  const shownFor = (line: LineInput | null) =>
    (line?.price ?? 0) - (isOnMrp ? (line?.couponDiscAmount ?? 0) : 0);
  const shown = given.reduce((total, line) => total + shownFor(line), 0);
  const due = lines.reduce((total, { price }) => total + price, 0);
  return Math.abs(shown - due) > lines.length ? changed : undefined;
}
