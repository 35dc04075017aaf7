/*
 * Turns a link's wishes into a booking as complete as the lookups allow. The place comes first,
 * because its city and pincode go into the price query; the priced tests are then shared out to
 * the patients, and a slot is sought last with all of that. Address, place and price lookups that
 * fail are logged and replaced by a default city or an empty cart. Nothing is stored here: the
 * caller gets plain data and applies it.
 */
import { inTime } from '@/common/inTime';
import { askForAddresses } from '@/components/shared/addresses/savedAddresses';
import { AppConfig } from '@/config/AppConfig';
import { DIAGNOSTIC_DEFAULT_NON_SERVICEABLE } from '@/config/tables/labTestLists';
import { getDiagnosticsByItemIdCityId } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { getSelectedAddress, type SavedAddress } from '@/helpers/labTests/addresses';
import { itemsForChosen } from '@/helpers/labTests/itemRules';
import { cartItemOf } from '@/helpers/labTests/items';
import { isOnSale } from '@/helpers/labTests/prices';
import type { DiagnosticsCartItem } from '@/helpers/labTests/types';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import type { City } from '../home/types';
import { askPlace } from '../home/useHomePlace';
import { itemIdsOf, patientsIn, type LinkedBooking } from './link';
import { findSlot, type FoundSlot } from './findSlot';

type BookedFor = {
  client: VeloraClient;
  currentPatientId?: string;
  family: readonly Patient[];
  addresses: readonly SavedAddress[];
  isMember: boolean;
};

type PatientCart = { patientId: string; cartItems: DiagnosticsCartItem[] };

type Place = {
  city: City;
  /** The address that the link names; undefined if the user has no such address. */
  address?: SavedAddress;
  isServed: boolean;
};

/**
 * The slot fields are partial, because a booking without a served address, a wanted day and time,
 * or a patient with a selected test is returned before any slot is sought.
 */
export type PreparedBooking = Place &
  Partial<FoundSlot> & { cartItems: DiagnosticsCartItem[]; patientCarts: PatientCart[] };

/** A part that fails is left out: the user then chooses it by hand. */
async function attempt<Found>(issue: string, find: () => Promise<Found>) {
  try {
    // The await keeps a rejection inside this try; a bare returned promise would carry it past the
    // catch to the caller. As find is also called in here, a throw before its promise exists is
    // caught too.
    return await inTime(find(), issue);
  } catch (error) {
    void CommonBugFender(issue, error);
    return undefined;
  }
}

/**
 * The default city still goes into the price query, so tests are looked up even when no address is
 * known.
 */
const nowhere: Place = { city: DIAGNOSTIC_DEFAULT_NON_SERVICEABLE, isServed: false };

async function placeOf({ addressId }: LinkedBooking, given: BookedFor): Promise<Place> {
  const { client, currentPatientId, addresses } = given;
  if (!addressId) return nowhere;
  // The addresses already held are searched first. They are fetched afresh only if the id is not
  // among them and a current patient is known.
  const address =
    getSelectedAddress(addresses, addressId) ??
    (currentPatientId &&
      (await attempt('Deeplink_FetchAddressError', async () =>
        getSelectedAddress(await askForAddresses(client, currentPatientId), addressId),
      )));
  if (!address) return nowhere;
  const found = await attempt('Deeplink_ServiceabilityCheck_Error', () => askPlace(client, address));
  // When the check itself fails, the address is dropped too, unlike below, where an unserved
  // address is kept with the default city.
  if (!found) return nowhere;
  return found.kind === 'served' ? { city: found.city, address, isServed: true } : { ...nowhere, address };
}

/** The tests of the link that can be had in the city. */
async function cartItemsOf(booking: LinkedBooking, client: VeloraClient, { city, address }: Place) {
  const ids = itemIdsOf(booking);
  const pincode = Number(address?.zipcode ?? AppConfig.Configuration.DIAGNOSTIC_DEFAULT_LOCATION.pincode);
  const found = await attempt('Helpers_FetchPricesByItemIdCityId_error', async () => {
    const { data } = await getDiagnosticsByItemIdCityId(client, Number(city.cityId), ids, pincode);
    return data.findDiagnosticsByItemIDsAndCityID?.diagnostics;
  });
  // Walking the ids keeps the order of the link, not that of the answer. Ids that are unanswered
  // or not on sale give an empty array, which flatMap drops: 7, 9, 12 with 9 off sale leaves 7 and
  // 12. After a failed lookup, found is undefined and the cart is empty.
  return ids.flatMap((id) => {
    const item = found?.find((one) => one?.itemId === id);
    if (!item || !isOnSale(item)) return [];
    return cartItemOf(item, { name: item.itemName, thumbnail: item.imageUrl, inclusions: item.inclusions });
  });
}

/** All that a link asks for, as far as it can be had. */
export async function prepareBooking(booking: LinkedBooking, given: BookedFor): Promise<PreparedBooking> {
  const patients = patientsIn(booking, given.family);
  // Without a patient the address is not even looked up, and the tests are priced for the default
  // city.
  const place = patients.length ? await placeOf(booking, given) : nowhere;
  const cartItems = await cartItemsOf(booking, given.client, place);
  // Ids are turned into numbers before the comparison, since includes does not match the text '7'
  // with the number 7.
  const carts = patients.map(({ profile, itemIds }) => ({
    patientId: profile.id,
    cartItems: itemsForChosen(
      profile,
      cartItems.filter(({ id }) => itemIds.includes(Number(id))),
    ),
  }));
  // A patient for whom no item is selected gets no cart, which may leave the list empty and so
  // skip the slot search.
  const patientCarts = carts.filter((cart) => cart.cartItems.some(({ isSelected }) => isSelected));
  const prepared = { ...place, cartItems, patientCarts };
  const { address, city, isServed } = place;
  const { slotDate, slotTime } = booking;
  if (!address || !isServed || !slotDate || !slotTime || !patientCarts.length) return prepared;
  // The parts of the day are turned round at the dashes: DD-MM-YYYY becomes YYYY-MM-DD.
  const wanted = {
    day: slotDate.split('-').toReversed().join('-'),
    time: slotTime,
    issuedAt: booking.issuedAt,
  };
  const slot = await findSlot(wanted, { ...given, address, city, patientCarts, cartItems });
  // An undefined slot spreads to nothing, so the slot fields then stay unset.
  return { ...prepared, ...slot };
}
