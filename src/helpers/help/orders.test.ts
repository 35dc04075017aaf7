/*
 * Checks the titles, numbers, statuses and dates that the help desk shows for orders of each unit.
 * Small builders make the orders and date rules, and the tables pair them with the exact text
 * expected. The date cases matter most, since medicines and lab tests follow the same rules
 * differently.
 */
import * as orders from './orders';

const medicines = (...names: string[]) => ({
  medicineOrderLineItems: names.map((medicineName) => ({ medicineName })),
});

// Names are cut at 15 characters: "Crocin 650mg 15" fits exactly, and one more letter brings the
// dots. With several items the dots and the count are added in any case, and an empty entry still
// counts, so "a" and null give "+1".
test.each([
  ['Medicines', medicines('PARACETAMOL 650MG TABLET', 'B', 'C'), 'Paracetamol 650... +2'],
  ['Medicines', medicines('CROCIN 650MG 15'), 'Crocin 650mg 15'],
  ['Medicines', medicines('CROCIN 650MG 15S'), 'Crocin 650mg 15...'],
  ['Medicines', medicines(), undefined],
  ['Doctor Appointments', { doctorInfo: { displayName: 'Dr. Venkataraman Rao' } }, 'Dr. Venkatarama...'],
  ['Lab Tests', { diagnosticOrderLineItems: [{ itemName: 'HbA1c' }] }, 'HbA1c'],
  [
    'Lab Tests',
    { isNonCartOrder: true, prescriptionItemsObj: { prescriptions: [{ prescriptionName: 'a' }, null] } },
    'a... +1',
  ],
  ['Lab Tests', {}, ''],
  ['Others', {}, undefined],
])('a title for %s %j', (unit, order, expected) => {
  expect(orders.getStorePickupItemName(unit, order)).toBe(expected);
});

// One order carries the fields of all units with different values, so reading the wrong field
// shows up. The bill number replaces the order number only for medicines bought in a store.
test('each unit has its own number and status', () => {
  const order = {
    currentStatus: 'PURCHASED_IN_STORE',
    orderStatus: 'ORDER_COMPLETED',
    status: 'COMPLETED',
    orderAutoId: 1,
    billNumber: 'bill',
    displayId: 2,
  };
  const units = ['Medicines', 'Lab Tests', 'Doctor Appointments', 'Others'];
  expect(units.map((unit) => orders.getBuWiseOrderId(unit, order))).toEqual(['bill', 2, 2, undefined]);
  expect(units.map((unit) => orders.getBuWiseOrderIdNumber(unit, order))).toEqual([1, 2, 2, undefined]);
  expect(units.map((unit) => orders.getBuWiseStatus(unit, order))).toEqual([
    'PURCHASED_IN_STORE',
    'ORDER_COMPLETED',
    'COMPLETED',
    undefined,
  ]);
  expect(orders.getBuWiseOrderId('Medicines', { ...order, currentStatus: 'SHIPPED' })).toBe(1);
});

describe('the date that matters at a status', () => {
  const order = {
    placed: '2024-06-10T10:00:00',
    empty: null,
    slot: { start: '2024-06-11T10:00:00' },
    steps: [{ name: 'SHIPPED', on: '2024-06-12T10:00:00' }],
    minutes: 30,
  };
  const none = (...paths: orders.DataPath[]) => ({ operation: 'NONE', dataPaths: paths });
  // The first path leads to the start and the second to the minutes to add, here 30.
  const later = (path: string) => ({
    operation: 'ADD_MIN_TO_TIME',
    dataPaths: [{ path }, { path: 'minutes' }],
  });
  // Picks the list entry whose name equals the value, then reads its "on" field.
  const step = (value: string) => ({
    path: 'steps',
    type: 'ARRAY',
    arrayCondition: { key: 'name', value },
    arrayPath: 'on',
  });

  const defaultDate = '2024-06-14T10:00:00';
  const shownDefault = 'Fri,  14 Jun 2024, 10:00 AM';
  // An empty text counts as an answer and stops the search, whereas a rule that does not apply
  // passes on to the fallback and then to the default. Medicines ignore the adding of minutes, so
  // that row ends at the default. For lab tests a text without a zone is read as local time and
  // shown by the network's clocks, so 10:00 stays 10:00 only where the tests run at the network's
  // offset.
  test.each([
    ['Medicines', none({ path: 'slot.start' }), undefined, 'Tue,  11 Jun 2024, 10:00 AM'],
    ['Medicines', none(step('SHIPPED')), undefined, 'Wed,  12 Jun 2024, 10:00 AM'],
    ['Medicines', none(step('BILLED')), undefined, shownDefault],
    ['Medicines', none(), none({ path: 'placed' }), 'Mon,  10 Jun 2024, 10:00 AM'],
    ['Medicines', later('placed'), undefined, shownDefault],
    ['Medicines', none({ path: 'empty' }), none({ path: 'placed' }), ''],
    ['Lab Tests', none({ path: 'placed' }), undefined, 'Mon,  10 Jun 2024, 10:00 AM'],
    ['Lab Tests', none(), none({ path: 'placed' }), ''],
    ['Lab Tests', later('placed'), undefined, 'Mon,  10 Jun 2024, 10:30 AM'],
    ['Lab Tests', later('empty'), none({ path: 'placed' }), ''],
    ['Lab Tests', undefined, later('placed'), 'Mon,  10 Jun 2024, 10:30 AM'],
    ['Lab Tests', undefined, undefined, shownDefault],
  ])('%s: %j, else %j', (BU, dataToDisplay, fallbackDataToDisplay, expected) => {
    const statusDates = { SHIPPED: { dataToDisplay, fallbackDataToDisplay } };
    expect(orders.getOrderLatestStatusDate(statusDates, 'SHIPPED', defaultDate, { ...order, BU })).toBe(
      expected,
    );
  });

  test('without a rule the default date, without both nothing', () => {
    // This order has no unit, so the default is shown in local time.
    expect(orders.getOrderLatestStatusDate(null, 'SHIPPED', defaultDate, {})).toBe(shownDefault);
    expect(orders.getOrderLatestStatusDate({}, 'SHIPPED', undefined, {})).toBeUndefined();
  });
});
