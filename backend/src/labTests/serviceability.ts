/*
 * Answers what a booking needs to know before it is paid: whether a place is served, which slots
 * are free, what the visit costs, when reports are ready and how payment may be made. Most answers
 * are worked out from the address, the slots and the catalogue, and nothing is booked here. Where
 * an order or patient is named, it is first fetched through the own... functions for the signed-in
 * user. An order id changes the answer: slots are then sought for a visit that is moved, and
 * charges fall away.
 */
import { ownAddress } from '../account/addresses.ts';
import { isOnBadDay } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { HOUR, slotName, soonText } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { creditsOf } from '../core/healthCredits.ts';
import { purchasesPaidBy } from '../core/purchases.ts';
import { chargesFor } from './charges.ts';
import { cityAt, cityWith, servedCity } from './cities.ts';
import type { PatientInput, SlotInput } from './inputs.ts';
import { itemWith, reportHours, type Item } from './items.ts';
import { bookedTogether, ownOrder } from './orders.ts';
import { DAYS_AHEAD, EARLY_VISIT, freeSlots, HELD_MINUTES, nextSlot, slotMinutesIn } from './slots.ts';

export const MOST_PATIENTS = 6;
const ARRIVAL_MINUTES = 45;

type Place = { latitude: number; longitude: number };

/**
 * Outside the served places status is false and serviceability carries no city.
 */
export function getDiagnosticServiceability(_: unknown, { latitude, longitude }: Place) {
  const city = cityAt(latitude, longitude);
  return {
    status: !!city,
    serviceability: city && { cityID: city.id, stateID: city.stateId, state: city.state, city: city.name },
  };
}

/**
 * Only the slot length depends on the city; the other settings are the same everywhere.
 */
export const findDiagnosticSettings = (_: unknown, { cityId }: { cityId?: number | null }) => ({
  phleboETAInMinutes: ARRIVAL_MINUTES,
  maxAllowedUhidsCount: MOST_PATIENTS,
  maxUhidsLimitExceededMessage: `You can add only ${MOST_PATIENTS} patients to an order. Please place another order for more.`,
  showDiscountPercent: true,
  slotDurationInMinutes: slotMinutesIn(cityWith(cityId)),
  slotDaysByCity: DAYS_AHEAD,
});

type AddressInput = {
  zipcode?: string | null;
  latitude?: number | null;
  longitude?: number | null;
  patientAddressID?: string | null;
};
type SlotsArguments = {
  patientAddressObj: AddressInput;
  patientsObjWithLineItems?: (PatientInput | null)[] | null;
  selectedDate: string;
  diagnosticOrdersId?: string | null;
  patientAddressID?: string | null;
};

/** The slots of a day with room for everybody who is to be visited. */
export function getCustomizedSlotsv2(
  _: unknown,
  { patientAddressObj, patientsObjWithLineItems, selectedDate, ...ids }: SlotsArguments,
  context: Context,
) {
  // The id beside the address object wins over the one inside it, and an empty one counts as
  // missing.
  const addressId = ids.patientAddressID || patientAddressObj.patientAddressID;
  const moved = ids.diagnosticOrdersId ? ownOrder(context, ids.diagnosticOrdersId) : undefined;
  // A placed order keeps its address, also when the user has deleted it since.
  const address = moved?.address ?? (addressId ? ownAddress(context, addressId) : patientAddressObj);
  // Each patient goes through ownPerson even when a visit is moved, though the number of patients
  // then has no effect.
  const patients = (patientsObjWithLineItems ?? []).map((one) => ownPerson(context, one?.patientID));
  const city = servedCity(address);
  // A moved visit needs room for all orders booked together with it, whatever patients the request
  // lists: three booked together need room for three.
  const visited = moved ? bookedTogether(signedIn(context), moved.parentId).length : patients.length;
  // Nothing is paid when a visit is moved.
  const paidAlready = !moved || moved.charges.distance > 0;
  // A request without patients still asks for room for one. When a visit is moved, paid slots are
  // offered only if the order already bore a distance charge.
  const slots = freeSlots(address.zipcode ?? '', selectedDate, Math.max(1, visited)).filter(
    ({ isPaid }) => paidAlready || !isPaid,
  );
  /** On a bad day nobody is planned for the last one: it cannot be kept when the booking changes. */
  const unplanned = isOnBadDay(signedIn(context)) ? slots.at(-1) : undefined;
  // The unplanned slot is still shown, but with no internal slots. A moved visit never shows a
  // slot as paid, and the distance charge is named as soon as one slot of the day costs extra.
  return {
    available_slots: slots.map((slot) => ({
      slotDetail: {
        slotDisplayTime: slotName(slot.at),
        internalSlots: slot === unplanned ? [] : [slotName(slot.at)],
      },
      isPaidSlot: slot.isPaid && !moved,
    })),
    distanceCharges: !moved && slots.some(({ isPaid }) => isPaid) ? EARLY_VISIT : 0,
    slotDurationInMinutes: slotMinutesIn(city),
  };
}

export function getUpcomingSlotInfo(
  _: unknown,
  { zipcode, latitude, longitude }: Place & { zipcode: string },
) {
  // The city is not used; the call comes first so that the place has passed servedCity before a
  // slot is sought.
  servedCity({ zipcode, latitude, longitude });
  // There may be no free slot, and then status is false and the text empty.
  const slot = nextSlot(zipcode);
  return {
    status: !!slot,
    slotInfo: slot ? `Earliest collection: ${soonText(slot.at)}` : '',
  };
}

type ChargesArguments = {
  chargeDetailsInput?: {
    patientAddressObj?: AddressInput | null;
    patientsObjWithLineItems?: (PatientInput | null)[] | null;
    slotInfo?: SlotInput | null;
    diagnosticOrdersId?: string | null;
  } | null;
};

export function getPhleboCharges(
  _: unknown,
  { chargeDetailsInput: input }: ChargesArguments,
  context: Context,
) {
  // Whoever adds tests to an order has paid for the visit.
  if (input?.diagnosticOrdersId) {
    // The order is looked up before the zero charges are given, though nothing of it is needed for
    // them.
    ownOrder(context, input.diagnosticOrdersId);
    return { charges: 0, distanceCharges: 0 };
  }
  const addressId = input?.patientAddressObj?.patientAddressID;
  if (addressId) ownAddress(context, addressId);
  const lines = (input?.patientsObjWithLineItems ?? []).flatMap((one) => {
    ownPerson(context, one?.patientID);
    return one?.lineItems ?? [];
  });
  // Adds the coupon discount back, so the charge depends on the sum before coupons: a price of 450
  // with 50 off counts as 500. Missing lines and amounts count as 0.
  const amount = lines.reduce((total, line) => total + (line?.price ?? 0) + (line?.couponDiscAmount ?? 0), 0);
  const { collection, distance } = chargesFor(amount, !!input?.slotInfo?.paidSlot);
  return { charges: collection, distanceCharges: distance };
}

type ReportArguments = {
  slotDateTimeInUTC?: string | null;
  cityId: number;
  pincode: number;
  itemIds: (number | null)[];
  latitude?: number | null;
  longitude?: number | null;
};

/** When reports are ready: by the day and time once a slot is chosen, before that counted from the visit. */
export function getConfigurableReportTAT(
  _: unknown,
  { slotDateTimeInUTC, cityId, pincode, itemIds }: ReportArguments,
) {
  // The pincode is tried only when the city id is unknown; a pincode of 0 skips the step.
  if (pincode && !cityWith(cityId)) servedCity({ zipcode: String(pincode) });
  // NaN stands both for no slot and for a time that cannot be read. The visit is then taken to be
  // the next free slot or, without one, now.
  const chosen = slotDateTimeInUTC ? Date.parse(slotDateTimeInUTC) : NaN;
  const visit = Number.isNaN(chosen) ? (nextSlot(String(pincode))?.at ?? Date.now()) : chosen;
  // With a chosen slot the main message names a day and time; the other one keeps counting hours
  // from the visit.
  const told = (hours: number) => {
    const within = `Report within ${hours} hours of visit`;
    return {
      reportTATMessage: Number.isNaN(chosen) ? within : `Report by ${soonText(visit + hours * HOUR)}`,
      preOrderReportTATMessage: within,
    };
  };
  const items = itemIds.flatMap((id) => itemWith(id ?? 0) ?? []);
  // Needed before the maximum: Math.max of nothing is -Infinity, and toISOString throws on the
  // invalid date that would follow.
  if (!items.length) return { itemLevelReportTATs: [] };
  const hoursFor = (item: Item) => reportHours(item, String(pincode));
  // The order as a whole waits for its slowest item: with 12 and 48 hours the common message says
  // 48, while each item below keeps its own time.
  const longest = Math.max(...items.map(hoursFor));
  return {
    ...told(longest),
    maxReportTAT: new Date(visit + longest * HOUR).toISOString(),
    itemLevelReportTATs: items.map((item) => ({
      ...told(hoursFor(item)),
      itemId: item.id,
      reportTATInUTC: new Date(visit + hoursFor(item) * HOUR).toISOString(),
    })),
  };
}

export function getDiagnosticPaymentSettings(
  _: unknown,
  { paymentOrderId }: { paymentOrderId: string },
  context: Context,
) {
  const account = signedIn(context);
  const purchases = purchasesPaidBy(account, paymentOrderId);
  // An empty list must stop here, as every() below would be true for it and cash would be offered.
  if (!purchases.length) throw refuse('INVALID_PAYMENT_ORDER_ID');
  // Decides the wording and the redirect together: whoever is told to start again is not sent back
  // to the cart.
  const startsAnew = isOnBadDay(account);
  const again = startsAnew ? 'start again' : 'choose a slot again';
  return {
    // A membership that is bought along is paid online.
    cod: purchases.every(({ cashOnDelivery }) => cashOnDelivery),
    hc_credits_message: creditsOf(account).available ? 'Health Credits cannot be used with cash.' : '',
    paymentTimeOutInMinutes: HELD_MINUTES,
    paymentTimeOutErrorString: `We kept your slot for ${HELD_MINUTES} minutes. Please ${again}.`,
    redirectToCartOnError: !startsAnew,
  };
}
