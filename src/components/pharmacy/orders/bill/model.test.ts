/*
 * Checks the plain functions that turn an order into the texts of its page: prices and payment,
 * the shipment, the address and the cashback. No component is rendered. The tests start from small
 * objects such as cart and spread changes over them, so each case shows only what differs.
 * Expected texts include the sign and the decimals, because the functions return finished strings.
 */
import type { Order } from '@/components/shared/orders/medicines/order';
import { cashbackEarned, cashbackLines } from './cashback';
import { placeOf } from './OrderAddressSection';
import { paymentOf } from './payment';
import { shipmentOf } from './shipment';

/**
 * The cast lets a test give only the fields that matter to it; whatever else a function reads is
 * undefined.
 */
const orderOf = (given: object) => given as Order;
/**
 * The bill travels inside the order as JSON text. An object is turned into that text here, while a
 * string goes in unchanged, so that a test can also supply text that does not parse.
 */
const billedBy = (bill: object | string) => ({
  medicineOrderShipments: [
    { medicineOrderInvoice: [{ billDetails: typeof bill === 'string' ? bill : JSON.stringify(bill) }] },
  ],
});
const item = (itemName: string, orderedQty: number | null, billedQty: number, billedMrp = 10) => ({
  itemName,
  orderedQty,
  billedQty,
  billedMrp,
});

const cart = {
  orderType: 'CART_ORDER',
  estimatedAmount: 540,
  productDiscount: 50,
  couponDiscount: null,
  devliveryCharges: 0,
  packagingCharges: 0,
  medicineOrderLineItems: [
    { medicineName: 'A', mrp: 295, quantity: 2 },
    { medicineName: 'B', mrp: null, quantity: 1 },
  ],
  medicineOrderPayments: [{ paymentMethod: 'UPI', paymentType: 'CASHLESS', healthCreditsRedeemed: 40 }],
};
/**
 * Puts the amounts of the rows and then the total in one list, so at(-1) is the total. It is
 * undefined when there is no payment to show.
 */
const amounts = (order: object) => {
  const payment = paymentOf(orderOf(order));
  return payment && [...payment.rows.map(({ amount }) => amount), payment.total?.amount];
};

test('before the bill the order tells its price, and what of it is paid in money', () => {
  // The first amount is 2 × 295 for A, and B adds nothing because its price is null: 590. The
  // total is the estimate of the order, not a sum of the rows.
  expect(amounts(cart)).toEqual(['Rs. 590.00', '- Rs. 50.00', 'Free', '+ Rs. 0.00', 'Rs. 540.00']);
  // Of the 540, 40 are covered by health credits, which leaves 500 to be paid in money.
  expect(paymentOf(orderOf(cart))?.method).toEqual({
    name: 'UPI',
    paid: 'Rs. 500.00',
    healthCredits: 'Rs. 40',
  });
  // Null payments give no payment at all, whereas an empty list further down still gives a method,
  // with an empty name and the full 540 as paid.
  expect(paymentOf(orderOf({ ...cart, medicineOrderPayments: null }))).toBeUndefined();
  const untold = paymentOf(orderOf({ ...cart, estimatedAmount: null }));
  expect([untold?.total, untold?.method?.paid]).toEqual([undefined, undefined]);
  expect(paymentOf(orderOf({ ...cart, medicineOrderPayments: [] }))?.method).toMatchObject({
    name: '',
    paid: 'Rs. 540.00',
  });
});

test('what is paid and the health credits come to the total of the bill', () => {
  // A was packed once instead of twice and C was added three times, so the billed price is 1 × 295
  // + 3 × 10 = 325. The bill has no discount, hence the row without decimals. The paid amount
  // follows the invoice: 520 − 40 = 480.
  const order = {
    ...cart,
    ...billedBy({ invoiceValue: 520, deliveryCharges: 25 }),
    billedItems: [item('A', 2, 1, 295), item('C', 0, 3)],
  };
  expect(amounts(order)).toEqual(['Rs. 325.00', '- Rs. 0', '+ Rs. 25.00', '+ Rs. 0.00', 'Rs. 520.00']);
  expect(paymentOf(orderOf(order))).toMatchObject({
    total: { before: '(was Rs. 540.00 before items were modified)' },
    method: { paid: 'Rs. 480.00' },
  });
  // A bill that cannot be read leaves the price of the order.
  expect(amounts({ ...cart, ...billedBy('{') })?.at(-1)).toBe('Rs. 540.00');
});

test('a purchase in a store and a prescription have forms of their own', () => {
  // The bill number alone makes it a purchase in a store. The payments are still there, yet no
  // method is shown, because that case is decided first.
  const inStore = { ...cart, billNumber: 'HYD-1', redeemedAmount: 12 };
  expect(amounts(inStore)).toEqual(['Rs. 590.00', '- Rs. 50.00', '- Rs. 12.00', 'Rs. 540.00']);
  expect(paymentOf(orderOf(inStore))?.method).toBeUndefined();

  const prescribed = { ...cart, orderType: 'UPLOAD_PRESCRIPTION' };
  // Without a bill the estimate of 540 is not shown, though the order has one. The name is the
  // payment type, not UPI. With an invoice value the total appears.
  expect(paymentOf(orderOf(prescribed))).toEqual({
    rows: [],
    method: { name: 'CASHLESS', healthCredits: 'Rs. 40' },
  });
  expect(amounts({ ...prescribed, ...billedBy({ invoiceValue: 99 }) })?.at(-1)).toBe('Rs. 99.00');
});

test('a shipment as ordered, as billed, and as the pharmacy changed it', () => {
  // The order has no bill, so its own lines are listed and the shipment numbers of meta are added
  // to the count.
  const ordered = { ...cart, meta: { shipmentNo: 1, totalShipments: 2 } };
  expect(shipmentOf(orderOf(ordered))).toEqual({
    count: '(Total 2 item(s) in this shipment 1 of 2)',
    hasChanges: false,
    items: [
      { name: 'A', quantity: '2', value: 'Rs. 295.00' },
      { name: 'B', quantity: '1', value: 'Rs. 0.00' },
    ],
  });
  expect(shipmentOf(orderOf({ medicineOrderLineItems: null })).count).toBeUndefined();
  const billed = { ...billedBy({}), billedItems: [item('A', 2, 2)] };
  expect(shipmentOf(orderOf(billed))).toEqual({
    count: '(Total 1 item(s) in this shipment)',
    hasChanges: false,
    items: [{ name: 'A', quantity: '2', value: 'Rs. 20.00' }],
  });
  // One item for each outcome: A as ordered, B short, C left out, D added, and E neither ordered
  // nor packed. E has no row. C keeps its row but is not counted, which is why four rows go with a
  // count of 3.
  const billedItems = [
    item('A', 2, 2),
    item('B', 3, 1),
    item('C', 1, 0),
    item('D', null, 4),
    item('E', 0, 0),
  ];
  expect(shipmentOf(orderOf({ ...billed, billedItems }))).toEqual({
    count: '(Total 3 item(s) in this shipment)',
    hasChanges: true,
    items: [
      { name: 'A', quantity: '2', value: 'Rs. 20.00' },
      { name: 'B', quantity: '3', billed: '1', value: 'Rs. 10.00', look: 'changed' },
      { name: 'C', quantity: '1', billed: '-', value: '-', look: 'removed' },
      { name: 'D', quantity: '-', billed: '4', value: 'Rs. 40.00', look: 'added' },
    ],
  });
});

const home = {
  name: 'Asha',
  addressLine1: '1 Lake Road',
  addressLine2: null,
  zipcode: '500001',
  city: 'Hyderabad',
};
const shopAddress = '{"storename": "Velora Lake", "address": "2 Lake Road", "phone": "040"}';
// The address of the user shows only for a home delivery that has one; a pickup, or a delivery
// without an address, falls back to the store, whose details are JSON text. Empty parts such as
// the second line are left out of the joined address.
test.each([
  ['HOME_DELIVERY', home, 'DELIVER TO', 'Asha', '1 Lake Road, 500001, Hyderabad'],
  ['STORE_PICKUP', home, 'STORE ADDRESS', 'Velora Lake', '2 Lake Road'],
  ['HOME_DELIVERY', null, 'STORE ADDRESS', 'Velora Lake', '2 Lake Road'],
])('%s with the address %j: %s', (deliveryType, medicineOrderAddress, title, name, address) => {
  const order = orderOf({ deliveryType, medicineOrderAddress, shopAddress });
  expect(placeOf(order)).toMatchObject({ title, name, address });
});

test('cashback by what it is given for, and none for an order that came to nothing', () => {
  // The coupon part is null, so only the membership line remains. Once the membership part is 0 as
  // well, the total of 30 stands in for the parts.
  const cashback = { totalCashBack: 30, orvanaCashBack: 30, couponCashBack: null };
  expect(cashbackLines(cashback).map(({ label }) => label)).toEqual(['Membership Cashback (HC)']);
  expect(cashbackLines({ ...cashback, orvanaCashBack: 0 })).toEqual([
    { label: 'Total Cashback (HC)', amount: 30 },
  ]);
  expect(cashbackEarned(cashback, 'DELIVERED')).toBe(30);
  expect(cashbackEarned(cashback, 'LOST')).toBe(0);
});
