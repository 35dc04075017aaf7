import type { Maybe } from '@/common/maybe';
import { checkInclusionsForItems, checkPatientAge, checkSimilarTestsToToggle, checkSku } from './checks';
import { isRtpcrInCart } from './items';
import { getPatientDetailsById } from './patients';
import type { DiagnosticsCartItem as Item, DiagnosticsPatientCartItem as PatientCart, ItemId } from './types';

type Items = readonly Item[];
export type Patient = { gender?: Maybe<string>; dateOfBirth?: Maybe<string> };
type Family = readonly (Patient & { id?: Maybe<string> })[];

const isSame = (one: ItemId, other: ItemId) => Number(one) === Number(other);
export const isIn = (items: Items, { id }: Pick<Item, 'id'>) => items.some((item) => isSame(item.id, id));
export const selectedOf = (items: Items) => items.filter(({ isSelected }) => isSelected);

/** Nothing is known of a patient whose profile has not been read yet. */
export const fits = (patient: Maybe<Patient>, { gender }: Item) =>
  !patient || !gender || checkSku(patient.gender, gender);

/** Whether the item is a part of the other, or shares a test with it and is the smaller of the two. */
export const isCovered = (item: Item, other: Item) => checkInclusionsForItems([other], item, []);
/** Whether the settings say of the item that it is not booked together with the other. */
export const isSimilar = (item: Item, other: Item) =>
  Boolean(checkSimilarTestsToToggle([other], item).notAddedTest);

/** Whether two items can be booked together. */
export const goTogether = (item: Item, other: Item) =>
  !isCovered(item, other) && !isCovered(other, item) && !isSimilar(item, other) && !isSimilar(other, item);

/** Whether a package of the patient contains the item: not one that is for others or gives way itself. */
const givesWay = (patient: Maybe<Patient>, item: Item, items: Items): boolean =>
  items.some((one) => isCovered(item, one) && fits(patient, one) && !givesWay(patient, one, items));

/** Whether a similar item for the patient is as much selected as this one. */
const hasEqualPartner = (patient: Maybe<Patient>, item: Item, items: Items) =>
  items.some(
    (one) =>
      isSimilar(item, one) && fits(patient, one) && Boolean(one.isSelected) === Boolean(item.isSelected),
  );

/** The items of a cart that a patient may have at all. */
export const allowedFor = (patient: Maybe<Patient>, items: Items) =>
  checkPatientAge(patient) ? items.filter((item) => isRtpcrInCart([item])) : [...items];

/** What a patient gets whom the user chooses: of two similar tests the later one. */
export function itemsForChosen(patient: Patient, cartItems: Items): Item[] {
  const items = allowedFor(patient, cartItems).map((item) => ({ ...item }));
  for (const item of items)
    item.isSelected =
      fits(patient, item) && !hasEqualPartner(patient, item, items) && !givesWay(patient, item, items);
  return items;
}

/** What a patient gets unasked: all that is for them. */
export function itemsForNew(patient: Maybe<Patient>, cartItems: Items): Item[] {
  const items = allowedFor(patient, cartItems);
  return items.map((item) => ({
    ...item,
    isSelected: fits(patient, item) && !givesWay(patient, item, items),
  }));
}

/** Gives the patients what is new in the cart: of two similar tests neither, for they have to choose. */
export function withNewItems(carts: readonly PatientCart[], cartItems: Items, family: Family): PatientCart[] {
  const known = carts.flatMap((cart) => cart.cartItems);
  const added = cartItems.filter((item) => !isIn(known, item) && item.price !== 0);
  return carts.map(({ patientId, cartItems: own }) => {
    const patient = getPatientDetailsById(family, patientId);
    const allowed = allowedFor(patient, added);
    const all = [...selectedOf(own), ...allowed];
    const arriving = allowed.map((item) => ({
      ...item,
      isSelected:
        fits(patient, item) && !hasEqualPartner(patient, item, cartItems) && !givesWay(patient, item, all),
    }));
    const arrived = selectedOf(arriving);
    const kept = own.map((item) =>
      item.isSelected && arrived.some((one) => isCovered(item, one)) ? { ...item, isSelected: false } : item,
    );
    return { patientId, cartItems: [...kept, ...arriving] };
  });
}

/** A patient's items once the user has tapped one of them. */
export function itemsAfterTap(patient: Maybe<Patient>, items: Items, tapped: Item): Item[] {
  const isSelected = !tapped.isSelected;
  const left = items.filter(
    (item) => !isSame(item.id, tapped.id) && (item.isSelected || isCovered(item, tapped)),
  );
  return items.map((item) => {
    if (isSame(item.id, tapped.id)) return { ...item, isSelected };
    if (isSimilar(tapped, item)) return { ...item, isSelected: false };
    if (!isCovered(item, tapped)) return item;
    // What a package contained comes back with it gone, unless something else speaks against it.
    return { ...item, isSelected: !isSelected && fits(patient, item) && !givesWay(patient, item, left) };
  });
}

/** A patient's items with one that the user gives them: it takes the place of what it contains. */
export const itemsWith = (items: Items, added: Item) => {
  const item = { ...added, isSelected: false };
  return itemsAfterTap(undefined, [...items.filter(({ id }) => !isSame(id, added.id)), item], item);
};

// Whole carts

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
