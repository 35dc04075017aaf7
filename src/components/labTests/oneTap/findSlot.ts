/*
 * Looks up whether the slot that a link names can still be booked, and fetches the report details
 * of the tests along the way. Those details come first and are returned in every outcome, while
 * the slot is asked for only if its day and the age of the link allow it. A result without
 * `slotInfo` means that the user has to choose a slot.
 */
import dayjs from 'dayjs';
import { inTime } from '@/common/inTime';
import { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import type { SavedAddress } from '@/helpers/labTests/addresses';
import { createSlotInput } from '@/helpers/labTests/lines';
import { fetchTestReportGenDetails } from '@/helpers/labTests/reportDetails';
import type { DiagnosticsCartItem, DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { formatTestSlot } from '@/helpers/slots';
import { CommonBugFender } from '@/platform/logging';
import type { City } from '../home/types';

/** How long after it was issued a link may promise its slot. */
const PROMISE = 10 * 60_000;

type Wanted = {
  /** "YYYY-MM-DD". */
  day: string;
  /** "HH:mm". */
  time: string;
  issuedAt?: number;
};
type Visit = {
  client: VeloraClient;
  isMember: boolean;
  address: SavedAddress;
  city: City;
  cartItems: readonly DiagnosticsCartItem[];
  patientCarts: readonly DiagnosticsPatientCartItem[];
};

type Slots = Awaited<ReturnType<typeof diagnosticGetCustomizedSlotsV2>>['data']['getCustomizedSlotsv2'];

/**
 * Undefined when no slot has that display time. The visit charge applies to paid slots alone: with
 * `distanceCharges` of 100, a paid slot carries 100 and a free one 0.
 */
function offered(slots: Slots, time: string) {
  const found = slots?.available_slots?.find((slot) => slot?.slotDetail?.slotDisplayTime === time);
  const isPaidSlot = Boolean(found?.isPaidSlot);
  return (
    found && {
      startTime: time,
      endTime: time,
      isPaidSlot,
      internalSlots: found.slotDetail?.internalSlots ?? [],
      distanceCharges: isPaidSlot ? (slots?.distanceCharges ?? 0) : 0,
    }
  );
}

/** The slot of the link, if it is still to be had, and how to prepare for the tests. */
export async function findSlot(wanted: Wanted, visit: Visit) {
  const { client, isMember, address, city, patientCarts } = visit;
  const reports = await fetchTestReportGenDetails(
    visit.cartItems.map(({ id }) => id),
    city.cityId,
  );
  const reportGenDetails = reports.length ? reports : undefined;
  const isOver = dayjs(wanted.day).isBefore(dayjs(), 'day');
  // A link without a time of issue does not expire. One issued exactly 600,000 ms ago does, as the
  // comparison is strict.
  const isKept = wanted.issuedAt === undefined || Date.now() - wanted.issuedAt < PROMISE;
  if (isOver || !isKept) return { reportGenDetails };

  const slotsInput = createSlotInput(address, city, patientCarts, { isMember, reports });
  const { addressObject, lineItems, total, serviceabilityObj } = slotsInput;
  try {
    const asked = diagnosticGetCustomizedSlotsV2(
      client,
      addressObject,
      lineItems,
      total,
      wanted.day,
      serviceabilityObj,
    );
    const { data } = await inTime(asked, 'Asking for the slots of a day');
    const slotInfo = offered(data.getCustomizedSlotsv2, formatTestSlot(wanted.time));
    // `slotInfo` may be undefined here although `slotsInput` is set. The date has no offset, so it
    // is read in the device's time zone.
    return { reportGenDetails, slotsInput, slotInfo, slotAt: new Date(`${wanted.day}T${wanted.time}`) };
  } catch (error) {
    // Failing to get slots does not fail the booking. The report details are fetched outside this
    // `try`, so an error there reaches the caller.
    void CommonBugFender('Deeplink_FetchSlots_Error', error);
    return { reportGenDetails };
  }
}

export type FoundSlot = Awaited<ReturnType<typeof findSlot>>;
