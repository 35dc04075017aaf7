import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import type { Maybe } from '@/common/maybe';
import { AppConfig } from '@/config/AppConfig';
import { createAddressObject, getDefaultAddress, getSelectedAddress } from '@/helpers/labTests/addresses';
import type { ReportDetails } from '@/helpers/labTests/lines';
import type { DiagnosticsCartItem, ItemId } from '@/helpers/labTests/types';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import { slotText, type TestSlot } from '../picker/model';

dayjs.extend(advancedFormat);

export type TestSlotSelectionParams = {
  /** How to prepare for the tests. */
  reportGenDetails?: ReportDetails;
  /** "deeplink": nothing lies below this page. */
  movedFrom?: string;
  /** The route that opened it. */
  comingFrom?: string;
  openAddressPopup?: boolean;
  /** The address that a link names; it counts only with `showAddressSelection`. */
  selectedAddress?: PlaceAddress;
  showAddressSelection?: boolean;
  /** An earlier order is booked again whose address cannot be used. */
  isReorderNoAddress?: boolean;
};

/** The order whose rejected samples are collected again, where the first ones were. */
export type ResampleOrder = {
  cityId?: Maybe<ItemId>;
  patientAddressId?: Maybe<string>;
  patientAddressObj?: Maybe<PlaceAddress>;
};

export const isFromLink = ({ movedFrom }: TestSlotSelectionParams) => movedFrom?.toLowerCase() === 'deeplink';

type AddressChoice = {
  addresses: readonly PlaceAddress[];
  deliveryAddressId: string;
  resampleOrder?: ResampleOrder;
  /** Takes the first address if none is chosen yet, as for users who come from a consultation. */
  takesFirst: boolean;
};

/** Where the samples are collected: what the page says, what is checked and what is booked. */
export function chosenAddress(
  choice: AddressChoice,
  params: TestSlotSelectionParams,
): PlaceAddress | undefined {
  const { addresses, deliveryAddressId, resampleOrder: order, takesFirst } = choice;
  if (order) {
    const saved = getSelectedAddress(addresses, order.patientAddressId ?? '');
    return saved ?? (order.patientAddressObj ? createAddressObject(order.patientAddressObj) : undefined);
  }
  if (deliveryAddressId) return getSelectedAddress(addresses, deliveryAddressId);
  if (isFromLink(params)) return params.showAddressSelection ? params.selectedAddress : undefined;
  if (params.isReorderNoAddress) return undefined;
  return takesFirst ? addresses[0] : getDefaultAddress(addresses);
}

/** How many days ahead the picker looks for one with slots. */
export function mostDaysAhead(items: readonly DiagnosticsCartItem[]) {
  const { Covid_Items, Covid_Max_Slot_Days, Non_Covid_Max_Slot_Days } = AppConfig.Configuration;
  const isCovid = items.some(({ id }) => Covid_Items.includes(Number(id)));
  return isCovid ? Covid_Max_Slot_Days : Non_Covid_Max_Slot_Days;
}

/** The slot as the cart keeps it. */
export const collectionSlotOf = (day: Date, { slotInfo }: TestSlot): DiagnosticSlot => ({
  internalSlots: slotInfo.internalSlots,
  distanceCharges: slotInfo.isPaidSlot ? slotInfo.distanceCharges : 0,
  isPaidSlot: slotInfo.isPaidSlot,
  slotStartTime: slotInfo.startTime,
  slotEndTime: slotInfo.endTime,
  date: day.getTime(),
  selectedDate: day,
});

/** What the user has tapped, and how long the slots of that day last. */
export type ChosenSlot = { day: Date; slot: TestSlot; slotDuration: number };

export const chosenSlotTexts = ({ day, slot, slotDuration }: ChosenSlot) => ({
  day: dayjs(day).format('Do MMM'),
  time: slotText(slot.slotInfo.startTime, slotDuration),
});
