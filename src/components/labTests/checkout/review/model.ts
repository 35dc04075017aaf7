import { createAddressObject, getSelectedAddress } from '@/helpers/labTests/addresses';
import {
  convertedGroupedPatientListArray,
  createCommonItemsPatientList,
  createCommonPatientItemsList,
  isDiagnosticSelectedCartEmpty,
} from '@/helpers/labTests/patients';
import type { DiagnosticsPatientCartItem } from '@/helpers/labTests/types';
import { slotMoment } from '@/helpers/slots';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { DiagnosticSlot } from '@/providers/diagnosticsCartValues';
import { orderInChange, type OrderInChange } from '../../orderInChange';
import type { PlaceAddress } from '../../place/usePlaceCheck';
import type { ChargeDetails } from '../collection/useCollectionCharges';
import type { ItemGroup, Review, ReviewOrderParams, SlotInput } from './types';

type Carts = Pick<DiagnosticsCart, 'resamplePatientCart' | 'modifiedPatientCart' | 'patientCartItems'>;

/** The carts that are reviewed, with what is not selected. */
export function cartsOf(mode: Review['mode'], cart: Carts) {
  if (mode === 'resample') return cart.resamplePatientCart;
  return mode === 'modify' ? cart.modifiedPatientCart : cart.patientCartItems;
}

/** What the user has come to review: the choice of new samples goes before an order that is being changed. */
export function subjectOf(cart: DiagnosticsCart): Pick<Review, 'mode' | 'order' | 'selectedCart'> {
  const resampleOrder = cart.resampleOrder as OrderInChange | undefined;
  const isResample = resampleOrder !== undefined && Object.keys(resampleOrder).length > 0;
  const order = isResample ? resampleOrder : orderInChange(cart);
  const mode = isResample ? 'resample' : order ? 'modify' : 'new';
  return { mode, order, selectedCart: isDiagnosticSelectedCartEmpty(cartsOf(mode, cart)) };
}

/** The items with those who share them; each counts as often as there are patients. */
export const groupsOf = (carts: readonly DiagnosticsPatientCartItem[]): ItemGroup[] =>
  convertedGroupedPatientListArray(createCommonPatientItemsList(createCommonItemsPatientList(carts))).map(
    ({ patientId, cartItems }) => ({
      patientId,
      cartItems: cartItems.map((item) => ({ ...item, mou: patientId.length })),
    }),
  );

type Booked = Pick<DiagnosticsCart, 'addresses' | 'deliveryAddressId'>;

/** Where the samples are collected: a placed order keeps its address. */
export function addressOf(
  { order }: Pick<Review, 'order'>,
  { selectedAddress, slotsInput }: ReviewOrderParams,
  { addresses, deliveryAddressId }: Booked,
): PlaceAddress | undefined {
  if (order) {
    const { patientAddressObj: placed, patientAddressId } = order;
    return placed ? { ...createAddressObject(placed), id: patientAddressId ?? undefined } : undefined;
  }
  if (selectedAddress) return selectedAddress;
  if (!slotsInput) return getSelectedAddress(addresses, deliveryAddressId);
  const { patientAddressID, ...address } = slotsInput.addressObject;
  return { ...address, id: patientAddressID ?? undefined };
}

/** When the samples are collected. */
export function visitTime({ mode, order }: Pick<Review, 'mode' | 'order'>, slot: DiagnosticSlot | undefined) {
  if (mode === 'modify') return order?.slotDateTimeInUTC ?? null;
  return slotMoment(slot?.selectedDate, slot?.slotStartTime);
}

/** What the charges of a new visit depend on. */
export const chargesQuestion = (
  { addressObject, lineItems, total, serviceabilityObj }: SlotInput,
  slot: DiagnosticSlot | undefined,
): ChargeDetails => ({
  patientAddressObj: addressObject,
  patientsObjWithLineItems: lineItems,
  billAmount: total,
  serviceability: serviceabilityObj,
  slotInfo: { slotDetails: { slotDisplayTime: slot?.slotStartTime }, paidSlot: slot?.isPaidSlot },
});
