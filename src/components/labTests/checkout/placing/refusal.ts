import type { Maybe } from '@/common/maybe';
import { isWithin } from '@/helpers/labTests/itemNotices';
import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';

type Conflict = {
  itemToKeep?: Maybe<readonly Maybe<ItemId>[]>;
  itemsWithConflicts?: Maybe<readonly Maybe<ItemId>[]>;
};

/** The back end's answer for the tests of one patient. */
export type BookingResult = {
  status?: Maybe<boolean>;
  patientID?: Maybe<string>;
  errorMessageToDisplay?: Maybe<string>;
  attributes?: Maybe<{ refreshCart?: Maybe<boolean>; conflictedItems?: Maybe<readonly Maybe<Conflict>[]> }>;
};

type Refusal = {
  message: string;
  kind:
    /** Some tests are part of others. */
    | 'conflict'
    /** Another slot is needed. */
    | 'slot'
    /** The cart is out of date. */
    | 'cart'
    | 'other';
};

const slotWords = ['slot', 'already', 'booked'];

const failedOf = (results: readonly BookingResult[]) => results.filter(({ status }) => !status);
const conflictsOf = ({ attributes }: BookingResult) =>
  (attributes?.conflictedItems ?? []).filter((conflict) => conflict != null);

export function refusalOf(results: readonly BookingResult[]): Refusal {
  const [first] = results;
  const message = first?.errorMessageToDisplay || diagnosticsCartPage.bookingOrderFailedMessage;
  const [failed] = failedOf(results);
  if (failed && conflictsOf(failed).length) return { message, kind: 'conflict' };
  if (slotWords.some((word) => message.includes(word))) return { message, kind: 'slot' };
  return { message, kind: first?.attributes?.refreshCart ? 'cart' : 'other' };
}

/** Two groups of tests of one patient that are not booked together. */
type Overlap = { patientId: string; removedIds: number[]; keptIds: number[] };

const numbers = (ids: Maybe<readonly Maybe<ItemId>[]>) => (ids ?? []).flatMap((id) => Number(id) || []);

/**
 * The tests that have to leave because others overlap them. Nothing can be taken out of a placed order:
 * there the test that was to join it leaves, even if the back end would keep that one.
 */
export function overlapsIn(
  results: readonly BookingResult[],
  changed?: { patientId: string; addedItems: readonly DiagnosticsCartItem[] },
): Overlap[] {
  const added = new Set(changed?.addedItems.map(({ id }) => Number(id)));
  return failedOf(results).flatMap((result) =>
    conflictsOf(result).map(({ itemToKeep, itemsWithConflicts }) => {
      const overlap = { removedIds: numbers(itemsWithConflicts), keptIds: numbers(itemToKeep) };
      if (!changed) return { patientId: result.patientID ?? '', ...overlap };
      const { patientId } = changed;
      if (overlap.removedIds.some((id) => added.has(id))) return { patientId, ...overlap };
      return { patientId, removedIds: overlap.keptIds, keptIds: overlap.removedIds };
    }),
  );
}

const quoted = (names: readonly string[]) => `"${[...new Set(names)].join(', ')}"`;

export const changedOrderText = (removed: readonly string[], kept: readonly string[]) =>
  `${quoted(removed)} and ${quoted(kept)} have common parameters, and cannot be booked together. Your cart would be updated.`;

const namesOf = (items: readonly DiagnosticsCartItem[]) => items.map(({ name }) => name ?? '');

/** Says what had to go: other tests contain it, unless the cart knows that they share no more than a part with it. */
export function revisedCartText(overlaps: readonly Overlap[], items: readonly DiagnosticsCartItem[]) {
  const itemsWith = (ids: readonly number[]) => items.filter(({ id }) => ids.includes(Number(id)));
  const whole = { removed: [] as string[], kept: [] as string[] };
  const partly = { removed: [] as string[], kept: [] as string[] };
  for (const { removedIds, keptIds } of overlaps) {
    const kept = itemsWith(keptIds);
    for (const item of itemsWith(removedIds)) {
      const isShared = item.inclusions?.some((test) => isWithin({ inclusions: [test] }, kept));
      const isInPart = isShared && !isWithin(item, kept);
      const told = isInPart ? partly : whole;
      told.removed.push(...namesOf([item]));
      told.kept.push(...namesOf(kept));
    }
  }
  return [
    whole.removed.length &&
      `The ${quoted(whole.removed)} has been removed from your cart as it is already included in another test ${quoted(whole.kept)} in your cart.`,
    partly.removed.length &&
      `The ${quoted(partly.removed)} has been removed from your cart as some of its tests are already included in ${quoted(partly.kept)}.`,
    'Kindly proceed to pay the revised amount',
  ]
    .filter(Boolean)
    .join(' ');
}
