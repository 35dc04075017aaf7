/*
 * Prepares a signed-in customer and returns functions that book lab tests and extend an order.
 * Both end in the same payment step, which wraps the amounts in one internal order and then places
 * it as cash. Client, patients and address are fetched once and shared by all later calls.
 */
import { fetchPatientAddressList } from '@/graphql/calls/account';
import { diagnosticSaveBookHcCollectionV2, saveModifyOrder } from '@/graphql/calls/labTestOrders';
import { diagnosticGetCustomizedSlotsV2 } from '@/graphql/calls/labTests';
import { createInternalOrder } from '@/graphql/calls/payments';
import { CREATE_ORDER } from '@/graphql/documents/payments/orders';
import { pharmacyCustomer } from './pharmacyCustomer';

const serviceability = { cityID: 9, stateID: 36 };
const item = (itemId: number, price: number) => ({ itemId, price, mrp: price, groupPlan: 'ALL' as const });
type Items = ReturnType<typeof item>[];

export const labTests = { sugar: item(102, 90), blood: item(101, 300), travel: item(2446, 650) };

/** Somebody signed in who books lab tests for their family in three days, and pays the collector in cash. */
export async function labTestBuyer(mobile: string) {
  const { client, patients } = await pharmacyCustomer(mobile);
  const list = await fetchPatientAddressList(client, patients[0]!.id);
  const patientAddressID = list.data.getPatientAddressList?.addressList?.[0]?.id ?? '';

  async function pay(lines: { order_id: string; amount: number }[]) {
    const total_amount = lines.reduce((sum, { amount }) => sum + amount, 0);
    const { data } = await createInternalOrder(client, { orders: { diagnostics: lines }, total_amount });
    const payment_order_id = data.createOrderInternal?.payment_order_id ?? '';
    // The collector gets the whole sum: lines of 390 and 650 give 1040 in cash and nothing
    // prepaid.
    const order_input = { payment_order_id, cash_to_collect: total_amount, prepaid_amount: 0 };
    await client.mutate({ mutation: CREATE_ORDER, variables: { order_input } });
    return { paymentId: payment_order_id, amount: total_amount };
  }

  return {
    client,
    patients,
    /** The tests of each of the family, in its order. */
    async book(...testsOfEach: Items[]) {
      // Position decides the patient: in book([sugar, blood], [travel]) the first patient's visit
      // costs 390 and the second's 650. More lists than patients would throw.
      const visits = testsOfEach.map((lineItems, index) => ({
        patientID: patients[index]!.id,
        totalPrice: lineItems.reduce((sum, { price }) => sum + price, 0),
        lineItems,
      }));
      // The en-CA form is year-month-day in the local zone. With tests set to Kolkata, 20:00 UTC
      // on the 1st gives the 5th, where toISOString would give the 4th.
      const selectedDate = new Date(Date.now() + 3 * 86_400_000).toLocaleDateString('en-CA');
      const free = await diagnosticGetCustomizedSlotsV2(
        client,
        { patientAddressID },
        visits,
        0,
        selectedDate,
        serviceability,
      );
      // Only a slot without a surcharge fits the paidSlot: false sent below. If there is none, the
      // time is empty and the booking is still sent.
      const slot = free.data.getCustomizedSlotsv2?.available_slots?.find(({ isPaidSlot }) => !isPaidSlot);
      const time = slot?.slotDetail?.slotDisplayTime ?? '';
      const { data } = await diagnosticSaveBookHcCollectionV2(client, {
        patientAddressID,
        patientObjWithLineItems: visits,
        selectedDate,
        slotInfo: { slotDetails: { slotDisplayTime: time, internalSlots: [time] }, paidSlot: false },
        serviceability,
        bookingSource: 'MOBILE',
        deviceType: 'ANDROID',
      });
      const booked = data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
      const orders = booked.map((one) => ({ id: one?.orderID ?? '', displayId: one?.displayID }));
      // What is paid is the amount that the booking answered with, not the total computed above.
      const lines = booked.map((one) => ({ order_id: one?.orderID ?? '', amount: one?.amount ?? 0 }));
      return { orders, ...(await pay(lines)) };
    },
    /** Adds a test to an order. */
    async change(orderId: string, before: Items, added: Items[number]) {
      // The earlier tests go along with the new one, but only the new one is paid: blood added to
      // sugar sends both and pays 300.
      const items = [...before, added].map(({ itemId, price, groupPlan }) => ({ itemId, price, groupPlan }));
      const { data } = await saveModifyOrder(client, { orderId, items });
      const changeId = data.saveModifyDiagnosticOrder?.orderId ?? '';
      return { changeId, ...(await pay([{ order_id: changeId, amount: added.price }])) };
    },
  };
}
