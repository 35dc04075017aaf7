/*
 * Checks which status a payment of ₹300 gets, depending on what it bought and how much was
 * refunded.
 */
import { paymentStatusOf } from './payments';

const [visit, plan, medicines] = [
  { AppointmentDetails: [{ displayId: 7 }] },
  { SubscriptionOrderDetails: { _id: 'S1' } },
  { PharmaOrderDetails: { medicineOrderDetails: [{ orderAutoId: 8 }] } },
];

// A refund of 200 out of 300 is enough for a package alone, but not once a consultation is in the
// same payment; there it takes the full 300.
test.each([
  ['a consultation', visit, 300, 'AUTO_REFUNDED'],
  ['a package, of which a part was used', plan, 200, 'AUTO_REFUNDED'],
  ['a consultation, but not the membership that came with it', { ...visit, ...plan }, 200, 'TXN_SUCCESS'],
  ['a consultation and its membership', { ...visit, ...plan }, 300, 'AUTO_REFUNDED'],
  ['one of two orders of medicines', medicines, 200, 'TXN_SUCCESS'],
  ['nothing', visit, 0, 'TXN_SUCCESS'],
])('a payment of ₹300 after %s was cancelled', async (_name, bought, amount, status) => {
  const order = { payment_status: 'TXN_SUCCESS', paid: { money: 300 }, refunds: [{ amount }], ...bought };
  const client = { query: async () => ({ data: { getOrderInternal: order } }) };
  expect(await paymentStatusOf(client as never, '1')).toBe(status);
});
