/*
 * Runs the three retries that follow a failed payment, each from an order that was made first. The
 * consultation and lab-test cases book through a client, then compare what the retry returns with
 * what the new payment order asks for. The pharmacy case answers the order mutation itself and
 * counts the calls. Within a test the steps build on each other: memberships, cancelled payments
 * and taken times stay in force for the lines after them.
 */
import { waitFor } from '@testing-library/react-native';
import { doctorWho } from '../../jest/doctorWho';
import { handedToBank } from '../../jest/lateBank';
import { billFor } from '@/components/shared/booking/amounts';
import { createInternalOrder } from '@/components/shared/payment/calls';
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { getNextAvailableSlots } from '@/graphql/calls/consultations';
import { diagnosticSaveBookHcCollectionV2 } from '@/graphql/calls/labTestOrders';
import { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { BOOK_APPOINTMENT } from '@/graphql/documents/consultations/booking';
import { CANCEL_PAYMENT, GET_INTERNAL_ORDER } from '@/graphql/documents/payments/orders';
import { FETCH_CART_V2 } from '@/graphql/documents/pharmacy/cart';
import { store } from '@/store/store';
import { lines, pharmacyCustomer } from '../../jest/pharmacyCustomer';
import { planBuyer } from '../../jest/planBuyer';
import { onRetryConsultPayment } from '@/components/consultations/paymentResult/orderAgain';
import { onRetryDiagPayment } from '@/components/labTests/paymentResult/orderAgain';
import { onRetryPharmaPayment } from '@/components/pharmacy/paymentResult/orderAgain';

/**
 * The "en-CA" locale writes a date as YYYY-MM-DD, in the local time zone.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toLocaleDateString('en-CA');

/**
 * Reads the total back from the payment order itself, so that a test does not rely on the amount
 * that the retry reports.
 */
async function askedFor(client: VeloraClient, paymentId: string) {
  const variables = { order_id: paymentId };
  return (await client.query({ query: GET_INTERNAL_ORDER, variables })).data.getOrderInternal?.total_amount;
}

/**
 * The empty string stands in when no id comes back; a refusal is thrown, and one case below waits
 * for that.
 */
const orderOf = async (client: VeloraClient, orders: object, total_amount: number) =>
  (await createInternalOrder(client, { order: { orders, total_amount } }))?.payment_order_id ?? '';

const plan = { subPlanId: 'orvana-3', currentSellingPrice: 199 };

// One failed booking goes through its whole life here: retried with a plan, retried as a member,
// given up, and lost to another customer.
test('a consultation is booked again with the plan that goes with it, and only once', async () => {
  const other = await pharmacyCustomer('9716300714');
  const mobile = '9716390002';
  const { client, patients } = await pharmacyCustomer(mobile);
  // The doctor needs a price for plan holders, since the amounts with and without a plan are
  // compared below.
  const doctor = await doctorWho(mobile, ({ doctorPricing }) =>
    doctorPricing?.some((price) => price?.available_to === 'CARE_PLAN'),
  );
  const slots = await getNextAvailableSlots(client, [doctor.id], inDays(11));
  // The appointment is for the second profile, while the retry below runs with the first one as
  // the current patient.
  const input = {
    patientId: patients[1]!.id,
    doctorId: doctor.id,
    appointmentDateTime: slots.data[0]?.availableSlot ?? '',
    appointmentType: 'ONLINE' as const,
    hospitalId: '',
  };
  const { data } = await client.mutate({
    mutation: BOOK_APPOINTMENT,
    variables: { bookAppointment: input },
  });
  const first = data.bookAppointment!.appointment!;
  const price = (await askedFor(client, first.paymentOrderId ?? '')) ?? 0;
  const consult = [{ order_id: first.id, amount: price, patient_id: input.patientId }];
  const sale = { doctor, selectedTab: 'Video Consult', price, isMember: false, plan };
  // `toPay` is what the first retry has to ask for, with the plan; `consultAmount` is what is left
  // once the membership is held.
  const { toPay: amount, consultAmount } = billFor(sale);
  // Without a `paymentId`, each call first makes a new payment order for the first appointment.
  // `more` is spread last, so a case can replace or blank out single details.
  const retry = async (paymentId?: string, more = {}) =>
    onRetryConsultPayment(client, {
      paymentId: paymentId ?? (await orderOf(client, { consult }, price)),
      currentPatient: patients[0]!,
      orderDetails: {
        appointmentInput: input,
        price: amount,
        consultAmount,
        planSelected: plan,
        orderId: first.id,
        doctorName: 'Dr. Who',
        cleverTapConsultBookedEventAttributes: { 'Consult ID': first.id, 'Doctor name': 'Dr. Who' },
        appsflyerEventAttributes: { 'consult id': first.id, displayId: String(first.displayId) },
        fireBaseEventAttributes: { Consult_ID: first.id },
        ...more,
      },
    });

  // This refusal leaves the first appointment as it was: the next call can still make a payment
  // order for it and retry.
  await expect(retry(undefined, { appointmentInput: undefined })).rejects.toThrow(
    'Current Appointment Details are not available',
  );
  const again = await retry();
  expect(again).toMatchObject({ amount, businessLine: 'consult' });
  expect(again.orderDetails.doctorName).toBe('Dr. Who');
  expect(again.orderDetails.orderId).not.toBe(first.id);
  // The ids inside the stored event attributes have to move to the new appointment, while what
  // does not depend on it, such as the doctor's name, is kept.
  expect(again.orderDetails.cleverTapConsultBookedEventAttributes).toEqual({
    'Consult ID': again.orderDetails.orderId,
    'Doctor name': 'Dr. Who',
  });
  expect(again.orderDetails).toMatchObject({
    appsflyerEventAttributes: {
      'consult id': again.orderDetails.orderId,
      displayId: String(again.orderDetails.displayId),
    },
    fireBaseEventAttributes: { Consult_ID: again.orderDetails.orderId },
  });
  expect(await askedFor(client, again.paymentId)).toBe(amount);
  // The retry has closed the first appointment to payment, so the same booking cannot be paid for
  // twice.
  await expect(orderOf(client, { consult }, price)).rejects.toThrow('PAYMENT_ORDER_CLOSED');

  const buyer = await planBuyer(mobile);
  const joined = await buyer.buy();
  await buyer.begin(joined, 199);
  // The details still name the plan, but the account has it by now: only the consultation is
  // charged.
  const asMember = await retry(again.paymentId);
  expect(asMember.amount).toBe(consultAmount);
  expect(await askedFor(client, asMember.paymentId)).toBe(consultAmount);

  // Here no plan is selected, so there is none to take off the bill; the retry stops and names the
  // membership instead of booking.
  const atFullPrice = { isOrvanaDoctor: true, planSelected: null };
  await expect(retry(again.paymentId, atFullPrice)).rejects.toThrow('Orvana membership: active');

  // Who gives the time up may lose it.
  await client.mutate({ mutation: CANCEL_PAYMENT, variables: { payment_order_id: asMember.paymentId } });
  // The second customer books the very same doctor and time, which the cancelled payment has set
  // free.
  const bookAppointment = { ...input, patientId: other.patients[0]!.id };
  const taken = await other.client.mutate({ mutation: BOOK_APPOINTMENT, variables: { bookAppointment } });
  await expect(retry(asMember.paymentId)).rejects.toThrow(/slot is unavailable/);

  // Those who have it need no other one.
  const { paymentOrderId } = taken.data.bookAppointment!.appointment!;
  // The other customer's booking is paid for in full, so that the time is theirs for good when
  // they retry.
  const theirs = await planBuyer('9716300714');
  await theirs.begin(paymentOrderId!, 0, (await theirs.order(paymentOrderId!)).total_amount!);
  // The inner await yields a function, and calling that one with 'SUCCESS' reports the outcome.
  await (
    await handedToBank(other.client, paymentOrderId!)
  )('SUCCESS');
  // The failed payment is given as '7' and not as `paymentOrderId`: the retry must find the paid
  // booking by the appointment's own details.
  const orderDetails = { appointmentInput: bookAppointment, price, consultAmount: price };
  const failed = { paymentId: '7', currentPatient: other.patients[0]!, orderDetails };
  await expect(onRetryConsultPayment(other.client, failed)).rejects.toThrow(/has been booked since/);
});

// Two patients share one visit, and the plan is paid for together with their tests.
test('lab tests are booked again as they were, with the membership that was in the cart', async () => {
  const { client, patients } = await pharmacyCustomer('9716390003');
  const [asha, rohan] = patients;
  const list = await fetchPatientAddressList(client, asha!.id);
  const patientAddressID = list.data.getPatientAddressList?.addressList?.[0]?.id ?? '';
  const serviceability = { cityID: 9, stateID: 36 };
  const testFor = (patientID: string, itemId: number, price: number) => ({
    patientID,
    totalPrice: price,
    lineItems: [{ itemId, price, mrp: price, groupPlan: 'ALL' as const }],
  });
  const visits = [testFor(asha!.id, 102, 90), testFor(rohan!.id, 101, 300)];
  const day = inDays(4);
  const slots = await diagnosticGetCustomizedSlotsV2(
    client,
    { patientAddressID },
    visits,
    0,
    day,
    serviceability,
  );
  // A slot without a surcharge is picked, to agree with `paidSlot: false` in the input.
  const slot = slots.data.getCustomizedSlotsv2?.available_slots?.find(({ isPaidSlot }) => !isPaidSlot);
  const time = slot?.slotDetail?.slotDisplayTime ?? '';
  const input: Parameters<typeof diagnosticSaveBookHcCollectionV2>[1] = {
    patientAddressID,
    patientObjWithLineItems: visits,
    selectedDate: day,
    slotInfo: { slotDetails: { slotDisplayTime: time, internalSlots: [time] }, paidSlot: false },
    serviceability,
    bookingSource: 'MOBILE',
    deviceType: 'ANDROID',
  };
  const { data } = await diagnosticSaveBookHcCollectionV2(client, input);
  const booked = data.saveDiagnosticBookHCOrderv2!.patientsObjWithOrderIDs!;
  // The booking gives an order for each patient, and one payment order covers them all.
  const diagnostics = booked.map((one) => ({ order_id: one!.orderID, amount: one!.amount }));
  const paymentId = await orderOf(client, { diagnostics }, 440);
  // The 500 is deliberately not the 440 of the payment order, which shows whether the retry takes
  // over the old amount.
  const orderDetails = { input, orderId: booked[0]!.orderID, slotTime: time, amount: 500 };
  const details = { orderDetails, paymentId, currentPatient: asha! };
  // `details` has no plan and `failed` adds one; the later cases choose between them.
  const failed = { ...details, selectedOrvanaPlan: plan };

  await expect(onRetryDiagPayment(client, { ...failed, orderDetails: {} })).rejects.toThrow(
    'Diagnostic Order Details are not available',
  );
  const again = await onRetryDiagPayment(client, failed);
  // 440 for the tests and 199 for the plan make 639; the stored 500 has no part in it.
  expect(again).toMatchObject({
    amount: 639,
    orderDetails: { slotTime: time, amount: 639 },
    isOrvanaAddedToCart: true,
  });
  expect(again.orderDetails.orderId).not.toBe(booked[0]!.orderID);
  expect(await askedFor(client, again.paymentId)).toBe(639);

  // A plan that waits to be paid is not bought anew.
  const bought = { ...plan, boughtAs: 'a plan of somebody else' };
  // `boughtAs` is used as the id of the plan's order, so one that the account does not own is
  // refused.
  await expect(onRetryDiagPayment(client, { ...failed, selectedOrvanaPlan: bought })).rejects.toThrow(
    'INVALID_ORDER_ID',
  );

  // Only the slot differs from the booking that worked, so the refusal can come from nothing else.
  const taken = { slotDetails: { slotDisplayTime: '03:00', internalSlots: ['03:00'] } };
  const late = { ...orderDetails, input: { ...input, slotInfo: taken } };
  await expect(onRetryDiagPayment(client, { ...details, orderDetails: late })).rejects.toThrow(
    'This slot has been booked',
  );

  const buyer = await planBuyer('9716390003');
  await buyer.begin(await buyer.buy(), 199);
  // Even without a plan in the details, a membership gained since the failure stops the retry.
  await expect(onRetryDiagPayment(client, details)).rejects.toThrow('Orvana membership: active');
});

// The cart is a real one, but the order mutation is a mock: its answers decide each outcome, and
// no pharmacy order is placed.
test('a cart that the pharmacy wants priced anew is read again once, and ordered twice at most', async () => {
  const { client, patientId, patients, change } = await pharmacyCustomer('9716300713');
  change('ADD_TO_CART', { medicineOrderCartLineItems: lines({ vitamins: 1 }) });
  // The retry reads the cart from the server, so the added line has to be there before it starts.
  await waitFor(() => expect(store.getState().pharmacyCart.serverCartItems).toHaveLength(1));
  // This answer comes every time, so a retry without a limit would never end.
  const answer = { saveMedicineOrderV4: { status: false, refreshCart: true } };
  const mutate = jest.fn().mockResolvedValue({ data: answer });
  // The queries still reach the client; the wrapper only records them.
  const query = jest.fn(client.query);
  const failed = { paymentId: '7', currentPatient: patients[0]!, orderDetails: {} };
  const retry = () =>
    onRetryPharmaPayment({ ...client, mutate, query: query as typeof client.query }, failed);
  await expect(retry()).rejects.toThrow('Unable to proceed now');
  const cartsRead = query.mock.calls.filter(([asked]) => asked.query === FETCH_CART_V2);
  // Two orders and two cart reads: after the second request to refresh, the retry gives up. The
  // counts are taken before the next calls add to them.
  expect([mutate.mock.calls.length, cartsRead.length]).toEqual([2, 2]);
  expect(cartsRead[0]![0].variables).toEqual({ patientId });

  const paymentAttrs = { paymentOrderId: '8' };
  // In floating point 0.1 + 0.2 is 0.30000000000000004, so the expected 0.3 needs a rounded sum.
  const orders = [{ estimatedAmount: 0.1 }, { estimatedAmount: 0.2 }];
  mutate.mockResolvedValue({ data: { saveMedicineOrderV4: { data: { orders, paymentAttrs } } } });
  expect(await retry()).toMatchObject({ paymentId: '8', amount: 0.3, disableCOD: true });
  const message = { value: 'Vitamins are sold out.' };
  mutate.mockResolvedValue({ data: { saveMedicineOrderV4: { status: false, message } } });
  await expect(retry()).rejects.toThrow(message.value);
  // These are the orders and payment that succeeded above; `status: false` alone must turn them
  // into a failure.
  const data = { orders, paymentAttrs };
  mutate.mockResolvedValue({ data: { saveMedicineOrderV4: { status: false, data } } });
  await expect(retry()).rejects.toThrow('Unable to proceed now');
});
