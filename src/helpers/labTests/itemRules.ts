import { omit } from 'es-toolkit/object/omit';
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

export const isOffered = ({ price, isNotOffered }: Item) => price !== 0 && !isNotOffered;
/** Nothing is known of a patient whose profile has not been read yet. */
export const fits = (patient: Maybe<Patient>, { gender }: Item) =>
  !patient || !gender || checkSku(patient.gender, gender);

/** Whether the item is a part of the other, or shares a test with it and is the smaller of the two. */
export const isCovered = (item: Item, other: Item) => checkInclusionsForItems([other], item, []);
/** Whether the settings say of the item that it is not booked together with the other. */
export const isSimilar = (item: Item, other: Item) =>
  Boolean(checkSimilarTestsToToggle([other], item).notAddedTest);

/**
 * Which of two items is left out where both are wanted: the smaller of two that overlap, else of two similar tests the
 * earlier one in the cart.
 */
function givesWay(item: Item, other: Item, items: Items) {
  if (isCovered(item, other) || isCovered(other, item)) return isCovered(item, other);
  return isSimilar(item, other) && (!isSimilar(other, item) || items.indexOf(item) < items.indexOf(other));
}

/** Whether two items can be booked together. */
export const goTogether = (item: Item, other: Item) =>
  !isCovered(item, other) && !isCovered(other, item) && !isSimilar(item, other) && !isSimilar(other, item);

/** What can be booked together of these. An item gives way only to one that is booked itself. */
function bookable(items: Items): Items {
  const first = items.find((item) => !items.some((other) => givesWay(item, other, items))) ?? items.at(-1);
  return first ? [first, ...bookable(items.filter((item) => item !== first && goTogether(item, first)))] : [];
}

/** The items of a cart that a patient may have at all. */
export const allowedFor = (patient: Maybe<Patient>, items: Items) =>
  checkPatientAge(patient) ? items.filter((item) => isRtpcrInCart([item])) : [...items];

/**
 * What a patient gets of the items in the cart. It follows from these, the patient and what was unticked by hand
 * alone, so that the way by which the user has come there makes no difference.
 */
export function itemsFor(patient: Maybe<Patient>, items: Items): Item[] {
  const listed = allowedFor(patient, items);
  const booked = bookable(
    listed.filter((item) => !item.isDeselected && isOffered(item) && fits(patient, item)),
  );
  return listed.map((item) => {
    const isSelected = booked.includes(item);
    return item.isSelected === isSelected ? item : { ...item, isSelected };
  });
}

const chosen = (item: Item): Item => omit(item, ['isDeselected']);
const refused = (item: Item): Item => ({ ...item, isDeselected: true });

/** A patient's items once the user has tapped one of them. Whoever decides on one of two similar tests decides on both. */
export const itemsAfterTap = (patient: Maybe<Patient>, items: Items, tapped: Item) =>
  itemsFor(
    patient,
    items.map((item) => {
      if (isSame(item.id, tapped.id)) return tapped.isSelected ? refused(item) : chosen(item);
      return isSimilar(tapped, item) ? refused(item) : item;
    }),
  );

/** Whether somebody is to have an item, now or once nothing stands in its way. */
export const isWantedFor = (patient: Maybe<Patient>, item: Item) =>
  !item.isDeselected && fits(patient, item) && allowedFor(patient, [item]).length > 0;

/**
 * The lists of the patients for what the cart holds: each has all of it, as it stands there, with their own choice.
 * What nobody has yet is for all of them; what only others have is not.
 */
export function cartsInStep(carts: readonly PatientCart[], cartItems: Items, family: Family): PatientCart[] {
  const known = carts.flatMap((cart) => cart.cartItems);
  return carts.map(({ patientId, cartItems: own }) => {
    const all = cartItems.map((item) => {
      const mine = own.find(({ id }) => isSame(id, item.id));
      return (mine ? mine.isDeselected : isIn(known, item)) ? refused(item) : item;
    });
    const others = own.filter((item) => !isIn(cartItems, item));
    const patient = getPatientDetailsById(family, patientId);
    return { patientId, cartItems: itemsFor(patient, [...all, ...others]) };
  });
}

/** Earlier versions did not keep what was unticked by hand: it is what gives way to nothing that is booked. */
export const withOwnChoices = (carts: readonly PatientCart[]) =>
  carts.map(({ patientId, cartItems }): PatientCart => {
    const booked = selectedOf(cartItems);
    const isByHand = (item: Item) =>
      !item.isSelected && isOffered(item) && !booked.some((other) => givesWay(item, other, cartItems));
    return { patientId, cartItems: cartItems.map((item) => (isByHand(item) ? refused(item) : item)) };
  });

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
