import { sortBy } from 'es-toolkit/array/sortBy';
import type { Maybe } from '@/common/maybe';
import { goods } from '@/helpers/payments/bankPayments';
import type { ItemId } from './types';

type Item = {
  id?: Maybe<ItemId>;
  isSelected?: Maybe<boolean | number>;
  inclusions?: Maybe<readonly unknown[]>;
};
type PatientCart<One> = { patientId: string; cartItems: readonly One[] };
type Carts<One> = Maybe<readonly PatientCart<One>[]>;

const isSelected = (item: Item) => item.isSelected === true || item.isSelected === 1;

/** What each patient has selected; empty when nobody has. */
export const isDiagnosticSelectedCartEmpty = <One extends Item>(carts: Carts<One>) =>
  (carts ?? [])
    .map(({ patientId, cartItems }) => ({ patientId, cartItems: cartItems.filter(isSelected) }))
    .filter(({ cartItems }) => cartItems.length > 0);

/** The tests that the cart counts: those selected for somebody and those not yet given to anybody, each once. */
export function calculateDiagnosticCartItems<One extends Item>(
  cartItems: Maybe<readonly One[]>,
  carts: Carts<One>,
): One[] {
  if (!carts?.length) return cartItems?.filter(isSelected) ?? [];
  const assigned = carts.flatMap((cart) => cart.cartItems).filter(({ id }) => id);
  const assignedIds = new Set(assigned.map(({ id }) => String(id)));
  const counted = [
    ...assigned.filter(isSelected),
    ...(cartItems ?? []).filter(({ id }) => !assignedIds.has(String(id))),
  ];
  return [...new Map(counted.map((item) => [String(item.id), item])).values()];
}

/** What is selected for all patients together; a test for two of them counts twice. */
export function getAllPatientCartItems<One extends Item>(carts: Carts<One>) {
  return {
    getAllPatientCartArray: isDiagnosticSelectedCartEmpty(carts).flatMap(({ cartItems }) => cartItems),
  };
}

/** What an order of these tests pays for. */
export const goodsOf = <One extends Item>(carts: readonly PatientCart<One>[]) =>
  carts.flatMap(({ patientId, cartItems }) => cartItems.map(({ id }) => goods.labTest(patientId, id)));

const idsOf = (items: readonly Item[]) => [...new Set(items.map(({ id }) => Number(id)))];

/** The last record with each value of a field, where the first one stood. */
export const getUniqueObject = <One extends object>(field: keyof One, list: readonly One[]) => [
  ...new Map(list.map((one) => [one[field], one])).values(),
];

export function getSelectedUniquePatientCartItems<One extends Item>(carts: Carts<One>) {
  const selected = getAllPatientCartItems(carts?.filter(({ patientId }) => patientId)).getAllPatientCartArray;
  return {
    selectedUniqueItems: selected,
    selectedUniqueItemIds: idsOf(selected),
    uniqueItemObject: getUniqueObject<One>('id', selected),
    hasPackageSKU: selected.some(({ inclusions }) => (inclusions?.length ?? 0) > 1),
  };
}

/** The items that a request is about. Those of a placed order count while it is being changed. */
export function getUniquePatientCartItemIds<One extends Item, Ordered>(
  carts: Carts<One>,
  isModification: boolean,
  orderedIds?: Maybe<ItemId | readonly ItemId[]>,
  orderedItems?: readonly Ordered[],
) {
  const ordered = [orderedIds ?? []].flat();
  if (isModification) return { itemIdArray: ordered, mainItems: orderedItems ?? [] };
  const selected = getAllPatientCartItems(carts).getAllPatientCartArray;
  return { itemIdArray: selected.length ? idsOf(selected) : ordered, mainItems: selected };
}

const orderOf = ({ id }: Item) => (Number.isInteger(Number(id)) ? Number(id) : Infinity);

/** Each item with the patients who have it, by its id. */
export function createCommonItemsPatientList<One extends Item>(carts: Carts<One>) {
  const items = new Map<string, One & { patientCartItems: string[] }>();
  for (const { patientId, cartItems } of carts ?? [])
    for (const item of cartItems) {
      const known = items.get(String(item.id));
      if (known) known.patientCartItems.push(patientId);
      else items.set(String(item.id), { ...item, patientCartItems: [patientId] });
    }
  return sortBy([...items.values()], [orderOf]);
}

/** The items that the same patients have, under the ids of these. */
export function createCommonPatientItemsList<One extends { patientCartItems: string[] }>(
  items: readonly One[],
) {
  const groups = new Map<string, One[]>();
  for (const item of items) {
    const key = item.patientCartItems.join(',');
    groups.set(key, [...(groups.get(key) ?? []), item]);
  }
  return groups;
}

/** The groups of `createCommonPatientItemsList`, as a list. */
export const convertedGroupedPatientListArray = <One>(groups: ReadonlyMap<string, One[]>) =>
  [...groups].map(([ids, cartItems]) => ({ patientId: ids.split(','), cartItems }));

// The family

type Profile = { id?: Maybe<string>; uhid?: Maybe<string> };

const ADD_MEMBER = '+ADD MEMBER';

/** Patients with something in the cart come first, but for those who are to keep their place. */
export function getPatientOrderingList<One extends Profile>(
  carts: Carts<unknown>,
  idsInPlace: readonly string[],
  profiles: readonly One[],
) {
  const first = new Set(carts?.map(({ patientId }) => patientId).filter((id) => !idsInPlace.includes(id)));
  return sortBy(profiles, [({ id }) => (first.has(id ?? '') ? 0 : 1)]);
}

export const getPatientDetailsById = <One extends Profile>(
  profiles: Maybe<readonly One[]>,
  id: Maybe<ItemId>,
) => profiles?.find((profile) => String(profile.id) === String(id));

/** The profiles with something in the cart, and their hospital IDs. */
export function selectedPatientUhid<One extends Profile>(
  carts: Carts<unknown>,
  profiles: Maybe<readonly One[]>,
) {
  const ids = new Set(carts?.map(({ patientId }) => patientId));
  const selected = (profiles ?? []).filter(({ id }) => ids.has(id ?? ''));
  return { filterSelectedPatients: selected, selectedPatientUhidArray: selected.map(({ uhid }) => uhid) };
}

/** The profiles that have a hospital ID. */
export const checkUhidForAllPatient = <One extends Profile>(profiles: readonly One[]) =>
  profiles.filter(({ uhid }) => uhid);

/** The profiles without the row by which somebody is added. */
export const filteredPatientsList = <One extends Profile>(profiles: readonly One[]) =>
  profiles.filter(({ id }) => id && id !== ADD_MEMBER);

/** The patient of the first order, as a list; empty without an order. */
export const getModifiedPatientList = <One extends Profile>(
  profiles: readonly One[],
  orders: readonly { patientId?: Maybe<string> }[],
) => (orders[0] ? profiles.filter(({ id }) => id === orders[0]?.patientId) : []);
