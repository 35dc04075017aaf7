/*
 * Turns the cart, the review and the saved orders into the plain values that travel with an order:
 * the goods paid for, the details for the payment and result pages, the attributes of an event,
 * and the items and patients as texts. Nothing is saved or changed here. A change of an existing
 * order, mode "modify", takes its time from that order, while a new booking takes it from the slot
 * in the cart.
 */
import dayjs from 'dayjs';
import { diagnosticsDisplayPrice } from '@/helpers/labTests/prices';
import { goodsOf, selectedPatientUhid } from '@/helpers/labTests/patients';
import { getAge } from '@/helpers/dates';
import { goods } from '@/helpers/payments/bankPayments';
import type { Patient } from '@/providers/appCommonValues';
import type { DiagnosticsCart } from '@/providers/DiagnosticsCart';
import type { Review, ReviewAmounts } from '../review/types';
import type { SavedOrder } from './steps';

/** What the order pays for. */
export const goodsIn = ({ isOrvanaAddedToCart }: DiagnosticsCart, { selectedCart }: Review) => [
  ...goodsOf(selectedCart),
  ...(isOrvanaAddedToCart ? [goods.membership] : []),
];

/** The order as its payment and its result page know it. */
export function orderDetails(
  cart: DiagnosticsCart,
  { mode, order, openedAt, selectedCart }: Review,
  orders: readonly SavedOrder[],
  amount: number,
) {
  // The first order stands for the whole booking. With an empty list both of its ids are
  // undefined, while `orders` is an empty list.
  const [first] = orders;
  const { slotStartTime, slotEndTime } = cart.diagnosticSlot ?? {};
  // Empty unless both ends of the slot are known, so half a range is never shown.
  const slotTime = slotStartTime && slotEndTime ? `${slotStartTime}-${slotEndTime}`.replace(' ', '') : '';
  return {
    orderId: first?.id,
    displayId: first?.displayId,
    orders: orders.map(({ displayId }) => ({ orderAutoId: displayId })),
    patientIds: selectedCart.map(({ patientId }) => patientId),
    diagnosticDate: openedAt,
    slotTime: mode === 'modify' ? order?.slotDateTimeInUTC : slotTime,
    cartSaving: cart.cartSaving,
    // What others would save as members is no saving, also if the family joins before the result shows.
    orvanaSaving: cart.paysMemberPrices ? cart.orvanaSaving : 0,
    cartHasAll: cart.cartItems.some(
      ({ groupPlan }) => groupPlan === 'ALL' || groupPlan === 'SPECIALDISCOUNTS',
    ),
    amount,
  };
}

export function eventAttributes(
  cart: DiagnosticsCart,
  { mode, order, address }: Review,
  orders: readonly SavedOrder[],
  { toPayPrice }: ReviewAmounts,
  patientId: string | undefined,
) {
  // A change concerns one order, so its id is sent alone; a new booking sends a list with one id
  // for each saved order.
  const isChange = mode === 'modify';
  // Read only for a change. For a new booking there may be no order, and `dayjs(undefined)` would
  // quietly mean the present moment.
  const visit = dayjs(order?.slotDateTimeInUTC);
  return {
    'Order id': isChange ? orders[0]?.id : orders.map(({ id }) => id),
    Pincode: Number.parseInt(address?.zipcode ?? '', 10),
    'Patient UHID': patientId,
    'Total items in order': cart.cartItems.length,
    'Order amount': toPayPrice,
    'Appointment Date': (isChange ? visit : dayjs()).format('DD/MM/YYYY'),
    'Appointment time': isChange ? visit.format('hh:mm') : cart.diagnosticSlot?.slotStartTime,
    'Item ids': cart.cartItems.map(({ id }) => Number(id)),
    'Orvana user': cart.isDiagnosticOrvanaSubscription ? 'Yes' : 'No',
  };
}

/** What is ordered for whom, each list as a text. */
export function verticalSpecificData(
  { selectedCart }: Review,
  family: readonly Patient[],
  areMemberPricesShown: boolean,
) {
  // A test ordered for two patients appears twice, so these lists count what is ordered, not the
  // distinct tests.
  const items = selectedCart.flatMap(({ cartItems }) => cartItems);
  const patients = selectedPatientUhid(selectedCart, family).filterSelectedPatients;
  // Each list becomes one JSON text, such as `["101","201"]`. The item lists share one order, so
  // the same position means the same item in each, and likewise for the patient lists. An
  // undefined value is written as null and keeps its position.
  const listOf = <One>(list: readonly One[], value: (one: One) => unknown) => JSON.stringify(list.map(value));
  return {
    itemId: listOf(items, ({ id }) => String(id)),
    itemName: listOf(items, ({ name }) => name),
    itemPrice: listOf(items, (item) =>
      String(diagnosticsDisplayPrice(item, areMemberPricesShown).priceToShow),
    ),
    itemType: listOf(items, ({ inclusions }) => ((inclusions?.length ?? 0) > 1 ? 'Package' : 'Test')),
    patientName: listOf(patients, ({ firstName, lastName }) =>
      [firstName, lastName].filter(Boolean).join(' '),
    ),
    patientUhid: listOf(patients, ({ uhid }) => uhid),
    patientAge: listOf(patients, ({ dateOfBirth }) => getAge(dateOfBirth)),
    patientGender: listOf(patients, ({ gender }) => gender),
  };
}
