import type { Order } from '@/components/shared/orders/medicines/order';
import { cashbackEarned, cashbackLines } from './cashback';
import { placeOf } from './OrderAddressSection';
import { paymentOf } from './payment';
import { shipmentOf } from './shipment';

const orderOf = (given: object) => given as Order;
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
  medicineOrderPayments: [
    {
      paymentMethod: 'UPI',
      paymentType: 'CASHLESS',
      paid: { money: 500, healthCredits: 40, voucher: 0, cash: 0, offer: 0 },
    },
  ],
};
const amounts = (order: object) => {
  const payment = paymentOf(orderOf(order));
  return payment && [...payment.rows.map(({ amount }) => amount), payment.total?.amount];
};

test('before the bill the order tells its price, and what of it is paid in money', () => {
  expect(amounts(cart)).toEqual(['₹590.00', '- ₹50.00', 'Free', 'Free', '₹540.00']);
  expect(paymentOf(orderOf(cart))?.method).toEqual({
    name: 'UPI',
    paid: '₹500.00',
    besides: [],
    healthCredits: '40 HCs',
  });
  expect(paymentOf(orderOf({ ...cart, medicineOrderPayments: null }))).toBeUndefined();
  expect(paymentOf(orderOf({ ...cart, medicineOrderPayments: [] }))?.method).toMatchObject({
    name: '',
    paid: '₹540.00',
  });
});

test.each([
  ['an offer', { money: 450, offer: 50 }, '₹450.00', [['Payment offer', '- ₹50.00']]],
  ['a membership', { money: 699 }, '₹699.00', [['Membership bought along', '+ ₹199.00']], 199],
  ['a voucher', { money: 300, voucher: 200 }, '₹300.00', [['By Voucher', '- ₹200.00']]],
  ['cash to come', { money: 0 }, '₹500.00', []],
  ['cash that was taken', { money: 0, cash: 500 }, '₹500.00', []],
  ['cash, and late by a bank that gets it back', { money: 500, cash: 500 }, '₹500.00', []],
])('the bill tells what was charged with %s', (_name, ways, paid, besides, membership = 0) => {
  const payment = cart.medicineOrderPayments[0]!;
  const medicineOrderPayments = [{ ...payment, membership, paid: { ...payment.paid, ...ways } }];
  const method = paymentOf(orderOf({ ...cart, medicineOrderPayments }))?.method;
  expect(method?.paid).toBe(paid);
  expect(method?.besides?.map(({ label, amount }) => [label, amount])).toEqual(besides);
});

test('a bill that came to less than was charged tells both', () => {
  const order = {
    ...cart,
    ...billedBy({ invoiceValue: 520, deliveryCharges: 25 }),
    billedItems: [item('A', 2, 1, 295), item('C', 0, 3)],
  };
  expect(amounts(order)).toEqual(['₹325.00', '+ ₹25.00', 'Free', '₹520.00']);
  expect(paymentOf(orderOf(order))).toMatchObject({
    total: { before: '(was ₹540.00 before items were modified)' },
    method: { paid: '₹500.00' },
  });
  // A bill that cannot be read leaves the price of the order.
  expect(amounts({ ...cart, ...billedBy('{') })?.at(-1)).toBe('₹540.00');
});

test('a purchase in a store and a prescription have forms of their own', () => {
  const inStore = { ...cart, billNumber: 'HYD-1', redeemedAmount: 12 };
  expect(amounts(inStore)).toEqual(['₹590.00', '- ₹50.00', '- ₹12.00', '₹540.00']);
  expect(paymentOf(orderOf(inStore))?.method).toBeUndefined();

  const prescribed = { ...cart, orderType: 'UPLOAD_PRESCRIPTION' };
  expect(paymentOf(orderOf(prescribed))).toEqual({ rows: [], method: { name: 'Paid online' } });
  expect(amounts({ ...prescribed, ...billedBy({ invoiceValue: 99 }) })?.at(-1)).toBe('₹99.00');
});

test('a shipment as ordered, as billed, and as the pharmacy changed it', () => {
  const ordered = { ...cart, meta: { shipmentNo: 1, totalShipments: 2 } };
  expect(shipmentOf(orderOf(ordered))).toEqual({
    count: '(Total 2 items in this shipment 1 of 2)',
    hasChanges: false,
    items: [
      { name: 'A', quantity: '2', value: '₹590.00' },
      { name: 'B', quantity: '1', value: '₹0.00' },
    ],
  });
  const billed = { ...billedBy({}), billedItems: [item('A', 2, 2)] };
  expect(shipmentOf(orderOf(billed))).toEqual({
    count: '(Total 1 item in this shipment)',
    hasChanges: false,
    items: [{ name: 'A', quantity: '2', value: '₹20.00' }],
  });
  const billedItems = [
    item('A', 2, 2),
    item('B', 3, 1),
    item('C', 1, 0),
    item('D', null, 4),
    item('E', 0, 0),
  ];
  expect(shipmentOf(orderOf({ ...billed, billedItems }))).toEqual({
    count: '(Total 3 items in this shipment)',
    hasChanges: true,
    items: [
      { name: 'A', quantity: '2', value: '₹20.00' },
      { name: 'B', quantity: '3', billed: '1', value: '₹10.00', look: 'changed' },
      { name: 'C', quantity: '1', billed: '-', value: '-', look: 'removed' },
      { name: 'D', quantity: '-', billed: '4', value: '₹40.00', look: 'added' },
    ],
  });
});

const home = { name: 'Asha', addressLine1: '1 Lake Road', addressLine2: null, zipcode: '500001' };
const shopAddress = '{"storename": "Velora Lake", "address": "2 Lake Road", "phone": "040"}';
test.each([
  ['HOME_DELIVERY', home, 'DELIVER TO', 'Asha', '1 Lake Road - 500001'],
  ['STORE_PICKUP', home, 'STORE ADDRESS', 'Velora Lake', '2 Lake Road'],
  ['HOME_DELIVERY', null, 'STORE ADDRESS', 'Velora Lake', '2 Lake Road'],
])('%s with the address %j: %s', (deliveryType, medicineOrderAddress, title, name, address) => {
  const order = orderOf({ deliveryType, medicineOrderAddress, shopAddress });
  expect(placeOf(order)).toMatchObject({ title, name, address });
});

test('cashback by what it is given for, and none for an order that came to nothing', () => {
  const cashback = { totalCashBack: 30, orvanaCashBack: 30, couponCashBack: null };
  expect(cashbackLines(cashback).map(({ label }) => label)).toEqual(['Membership Cashback (HC)']);
  expect(cashbackLines({ ...cashback, orvanaCashBack: 0 })).toEqual([
    { label: 'Total Cashback (HC)', amount: 30 },
  ]);
  expect(cashbackEarned(cashback, 'DELIVERED')).toBe(30);
  expect(cashbackEarned(cashback, 'LOST')).toBe(0);
});
