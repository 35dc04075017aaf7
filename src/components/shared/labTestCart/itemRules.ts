import { diagnosticsCartPage } from '@/config/strings/labTestCart';
import { diagnostics } from '@/config/strings/labTests';
import {
  checkInclusionsForItems,
  checkPatientAge,
  checkSimilarTestsToToggle,
  checkSku,
} from '@/helpers/labTests/checks';
import { isRtpcrInCart } from '@/helpers/labTests/items';
import { getPatientDetailsById } from '@/helpers/labTests/patients';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import type {
  DiagnosticsCartItem as Item,
  DiagnosticsPatientCartItem as PatientCart,
  ItemId,
} from '@/helpers/labTests/types';
import { rupees } from '@/helpers/money';
import type { Patient } from '@/providers/appCommonValues';

type Items = readonly Item[];

const isSame = (one: ItemId, other: ItemId) => Number(one) === Number(other);
const isIn = (items: Items, { id }: Item) => items.some((item) => isSame(item.id, id));
const fits = (patient: Patient | undefined, { gender }: Item) => checkSku(patient?.gender, gender);
const isCovered = (item: Item, packages: Items) => checkInclusionsForItems(packages, item, []);
const selectedOf = (items: Items) => items.filter(({ isSelected }) => isSelected);

/** Whether a package of the patient contains the item: not one that is for others or gives way itself. */
export const givesWay = (patient: Patient | undefined, item: Item, items: Items): boolean =>
  items.some((one) => isCovered(item, [one]) && fits(patient, one) && !givesWay(patient, one, items));

/** The test that is not booked together with this one. */
const partnerIn = (items: Items, item: Item) => checkSimilarTestsToToggle(items, item).notAddedTest;
const hasEqualPartner = (patient: Patient | undefined, item: Item, items: Items) => {
  const partner = partnerIn(items, item);
  return (
    partner !== undefined &&
    fits(patient, partner) &&
    Boolean(partner.isSelected) === Boolean(item.isSelected)
  );
};

/** The items of a cart that a child may have at all. */
const allowedFor = (patient: Patient | undefined, items: Items) =>
  checkPatientAge(patient) ? items.filter((item) => isRtpcrInCart([item])) : items;

/** Says that an item is only for men or only for women. */
export const genderNotice = ({ gender, inclusions }: Pick<Item, 'gender' | 'inclusions'>) =>
  diagnostics.skuGenderMessage
    .replace('{{skuType}}', (inclusions?.length ?? 0) > 1 ? 'package' : 'test')
    .replace('{{gender}}', gender?.toLowerCase() ?? '');

/** Whether packages contain an item as a whole: they may share no more than some of its tests. */
export function isWithin({ inclusions = [] }: Pick<Item, 'inclusions'>, packages: Items) {
  const contained = new Set(packages.flatMap((one) => one.inclusions ?? []).map(Number));
  return inclusions.every((test) => contained.has(Number(test)));
}

/** Why an item gives way to packages among what a patient has selected. */
export function overlapNotice(item: Item, items: Items) {
  const larger = selectedOf(items).filter((one) => isCovered(item, [one]));
  if (!larger.length) return undefined;
  if (isWithin(item, larger)) return diagnosticsCartPage.conflictingMsg;
  return diagnosticsCartPage.partlyIncludedMsg.replace(
    '{{name}}',
    larger.map(({ name }) => name ?? '').join(' and '),
  );
}

/**
 * Whether an item can stand beside others without taking the place of one: of two that share a test the smaller
 * gives way, and similar tests are not booked together.
 */
export const goesWith = (item: Item, others: Items) =>
  !isCovered(item, others) && !others.some((one) => isCovered(one, [item])) && !partnerIn(others, item);

/** The gender for which everything in the cart is. */
export function onlyGenderOf(cartItems: Items) {
  const genders = new Set(cartItems.map(({ gender }) => gender));
  if (genders.has('ALL') || genders.has('OTHER') || genders.has('MALE') === genders.has('FEMALE'))
    return undefined;
  return genders.has('MALE') ? 'MALE' : 'FEMALE';
}

/** Whether the cart holds only items for the other gender. */
export function isUnavailable({ gender }: Patient, cartItems: Items) {
  const only = onlyGenderOf(cartItems);
  return only !== undefined && (gender === 'MALE' || gender === 'FEMALE') && gender !== only;
}

/** What a patient gets whom the user chooses: of two similar tests the later one. */
export function itemsForChosen(patient: Patient, cartItems: Items): Item[] {
  const items = allowedFor(patient, cartItems).map((item) => ({ ...item }));
  for (const item of items)
    item.isSelected =
      fits(patient, item) && !hasEqualPartner(patient, item, items) && !givesWay(patient, item, items);
  return items;
}

/** What a patient gets unasked; undefined when nothing is for them. */
export function itemsForNew(patient: Patient, cartItems: Items): Item[] | undefined {
  const items = allowedFor(patient, cartItems);
  if (!items.some((item) => fits(patient, item))) return undefined;
  return items.map((item) => ({
    ...item,
    isSelected: fits(patient, item) && !givesWay(patient, item, items),
  }));
}

/** Brings what the patients have up to the cart: what has left it goes, what is new in it comes. */
export function cartsInStep(carts: readonly PatientCart[], cartItems: Items, family: readonly Patient[]) {
  const known = carts.flatMap((cart) => cart.cartItems);
  const added = cartItems.filter((item) => !isIn(known, item) && item.price !== 0);
  return carts.map(({ patientId, cartItems: own }): PatientCart => {
    const patient = getPatientDetailsById(family, patientId);
    const kept = own.filter((item) => isIn(cartItems, item));
    const allowed = allowedFor(patient, added);
    const all = [...selectedOf(kept), ...allowed];
    const arriving = allowed.map((item) => ({
      ...item,
      isSelected:
        fits(patient, item) && !hasEqualPartner(patient, item, cartItems) && !givesWay(patient, item, all),
    }));
    const packages = selectedOf([...kept, ...arriving]);
    const giveWay = (item: Item) =>
      item.isSelected && isCovered(item, packages) ? { ...item, isSelected: false } : item;
    return { patientId, cartItems: [...kept.map(giveWay), ...arriving] };
  });
}

/** A patient's items once the user has tapped one of them. */
export function itemsAfterTap(patient: Patient | undefined, items: Items, tapped: Item): Item[] {
  const isSelected = !tapped.isSelected;
  const partner = partnerIn(items, tapped);
  const others = selectedOf(items).filter(({ id }) => !isSame(id, tapped.id));
  return items.map((item) => {
    if (isSame(item.id, tapped.id)) return { ...item, isSelected };
    if (item === partner) return { ...item, isSelected: false };
    if (!isCovered(item, [tapped])) return item;
    // What a package contained comes back with it gone, unless something else speaks against it.
    return { ...item, isSelected: !isSelected && fits(patient, item) && !isCovered(item, others) };
  });
}

/**
 * A patient's items with one that the user gives them. It takes the place of what it contains; beside a package that
 * contains it, it stays unselected.
 */
export function itemsWithNew(items: Items, added: Item): Item[] {
  const others = items.filter(({ id }) => !isSame(id, added.id));
  const item = { ...added, isSelected: false };
  const all = [...others, item];
  return isCovered(added, selectedOf(others)) ? all : itemsAfterTap(undefined, all, item);
}

function noticeOf(patient: Patient, item: Item, items: Items, isIncluded: boolean) {
  if (item.isSelected) return undefined;
  if (!fits(patient, item)) return genderNotice(item);
  const partner = partnerIn(items, item);
  if (partner?.isSelected) return `${item.name} cannot be added along with ${partner.name}`;
  return isIncluded ? overlapNotice(item, items) : undefined;
}

/** The items of a patient as they stand below the name. */
export function itemRows(patient: Patient, items: Items, isMember: boolean) {
  const packages = selectedOf(items);
  return items.map((item) => {
    const isIncluded = !item.isSelected && isCovered(item, packages);
    return {
      item,
      price: rupees(diagnosticsDisplayPrice(item, isMember).priceToShow),
      isForPatient: fits(patient, item),
      /** A package that is selected contains the item. */
      isIncluded,
      notice: noticeOf(patient, item, items, isIncluded),
    };
  });
}

export type ItemRow = ReturnType<typeof itemRows>[number];
