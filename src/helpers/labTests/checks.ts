import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { BOTH_GENDER_ARRAY, GENDER_ARRAY } from '@/config/tables/genders';
import { getAge } from '@/helpers/dates';
import { DiagnosticItemGenderMapping } from './items';
import type { ItemId } from './types';

type Patient = Maybe<{ gender?: Maybe<string>; dateOfBirth?: Maybe<string> }>;

/** Whether an item may go to a patient. The back end has codes for the gender of an item, the cart has words. */
export function checkSku(patientGender: Maybe<string>, itemGender: Maybe<string>, isCode = false) {
  const patient = patientGender?.toLowerCase();
  const item = (isCode ? DiagnosticItemGenderMapping(itemGender) : itemGender)?.toLowerCase();
  return patient === item || [patient, item].some((gender) => BOTH_GENDER_ARRAY.includes(gender ?? ''));
}

type OrderLine = { itemObj?: Maybe<{ gender?: Maybe<string> }> };

/** Whether a placed order can go to another patient. */
export function checkPatientWithSkuGender(lines: Maybe<readonly Maybe<OrderLine>[]>, patient?: Patient) {
  const getAllSkuGender = (lines ?? []).map((line) =>
    DiagnosticItemGenderMapping(line?.itemObj?.gender).toLowerCase(),
  );
  const removeAllOther = getAllSkuGender.filter((gender) => GENDER_ARRAY.includes(gender));
  const nonValidPatient =
    removeAllOther.length > 0 && !removeAllOther.includes(patient?.gender?.toLowerCase() ?? '');
  return { nonValidPatient, getAllSkuGender, removeAllOther };
}

const ADULT_FOR_TESTS = 10;

/** Children may have one test only. */
export const checkPatientAge = (patient: Patient) =>
  Boolean(patient?.dateOfBirth) && getAge(patient?.dateOfBirth) < ADULT_FOR_TESTS;

/** Whether a placed order cannot pass to a patient, who has to be older for that. */
export const isTooYoungForOrder = (patient: Patient) =>
  Boolean(patient?.dateOfBirth) && getAge(patient?.dateOfBirth) <= ADULT_FOR_TESTS;

// Tests that are not booked together

type Test = { id?: Maybe<ItemId>; itemId?: Maybe<ItemId> };

const pairs = () => AppConfig.Configuration.DIAGNOSTICS_SIMILAR_ITEMS_COMBINATION;

/** The one test that excludes this one; `NaN` where the settings name several. */
const partnerOf = (key: Maybe<ItemId>) => {
  const partners = pairs()[String(key)];
  return partners && (partners.length === 1 ? Number(partners[0]) : NaN);
};

/** Of two similar tests in a list the later one counts as the added. */
export function checkSimilarTests<Item extends Test>(items: Maybe<readonly Item[]>, usesItemId = false) {
  const list = items ?? [];
  const keyOf = ({ id, itemId }: Item) => (usesItemId ? itemId : id);
  const paired = list.findLast((item) => partnerOf(keyOf(item)) !== undefined);
  const addedItemId = paired ? Number(keyOf(paired)) : 0;
  const notAddedItemId = paired ? (partnerOf(keyOf(paired)) ?? 0) : 0;
  return {
    addedItemId,
    notAddedItemId,
    addedTest: paired,
    notAddedTest: paired && list.findLast((item) => Number(keyOf(item)) === notAddedItemId),
  };
}

/** As `checkSimilarTests`, for one item and the list into which it goes. */
export function checkSimilarTestsToToggle<Item extends Test>(items: Maybe<readonly Item[]>, item: Test) {
  const keyOf = ({ id, itemId }: Test) => Number(id || itemId);
  const partner = partnerOf(keyOf(item));
  const find = (key: number) => (items ?? []).findLast((one) => keyOf(one) === key);
  return partner === undefined
    ? { addedTest: undefined, notAddedTest: undefined }
    : { addedTest: find(keyOf(item)), notAddedTest: find(partner) };
}

// Tests that a package in the cart already contains

/** The items that give way to a package. */
export type Conflict = { itemToKeepId: number; itemToRemove: number[] };
type Booked = { id: ItemId; inclusions?: Maybe<readonly ItemId[]>; isSelected?: Maybe<boolean> };

/** Adds to the conflicts that it is given, like the checks below: each screen begins with an empty list. */
export function createConflictingItemsMapping(
  keptId: number,
  inclusionId: number,
  itemId: number,
  conflicts: Conflict[],
) {
  const known = conflicts.find(({ itemToKeepId }) => itemToKeepId === keptId);
  const itemToRemove = [...new Set([...(known?.itemToRemove ?? []), inclusionId, itemId])];
  if (known) known.itemToRemove = itemToRemove;
  else conflicts.push({ itemToKeepId: keptId, itemToRemove });
  return conflicts;
}

/** Whether a larger package in the list shares a test with the item. */
export function checkInclusionsForItems(
  items: Maybe<readonly Booked[]>,
  item: Booked,
  conflicts: Conflict[],
) {
  const own = (item.inclusions ?? []).map(Number);
  let isInConflict = false;
  for (const { id, inclusions } of items ?? []) {
    if (!own.length || !inclusions || inclusions.length <= Math.max(1, own.length)) continue;
    const contained = new Set(inclusions.map(Number));
    // A test that the package lacks does not give way to it.
    for (const shared of own.filter((test) => contained.has(test))) {
      isInConflict = true;
      createConflictingItemsMapping(Number(id), shared, Number(item.id), conflicts);
    }
  }
  return isInConflict;
}

/**
 * Whether an item gives way to a package in the cart. With lists in which to look the package up, the patient's
 * first, it does so only while the package is selected.
 */
export function patientCartInclusionLevelConflict(
  cartItems: Maybe<readonly Booked[]>,
  item: Booked,
  conflicts: Conflict[],
  lists?: readonly (readonly Booked[])[],
) {
  checkInclusionsForItems(cartItems, item, conflicts);
  const keptIds = conflicts
    .filter(({ itemToRemove }) => itemToRemove.includes(Number(item.id)))
    .map(({ itemToKeepId }) => itemToKeepId);
  const isKept = (keptId: number) => lists?.flat().find(({ id }) => Number(id) === keptId)?.isSelected;
  return { isTestConflictSku: lists ? keptIds.some(isKept) : keptIds.length > 0 };
}
