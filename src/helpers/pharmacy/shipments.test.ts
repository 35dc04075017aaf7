/*
 * Checks how cart lines are grouped into shipments and how their arrival times, prices and need
 * for a prescription are told. The clock stands still during each test, so that days and hours
 * until delivery have fixed answers.
 */
import {
  getShipmentAndTatInfo,
  getShipmentPrice,
  getShipmentsArray,
  getTatInfo,
  isPrescriptionRequired,
} from './shipments';

// The 400 milliseconds are deliberate: without the rounding of the current time, 11:00 would be 1
// hour away instead of 2.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 2, 10, 9, 0, 0, 400) }));
afterEach(() => void jest.useRealTimers());

/**
 * Built from local time, like the faked clock, so the expected clock times hold in any time zone.
 * Month 2 is March.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute).toISOString();

test('shipments in words', () => {
  const items = [{ sku: 'A' }, { sku: 'B' }];
  const shown = getShipmentAndTatInfo([
    { tat: at(11, 15), items, estimatedAmount: 10 },
    { tat: at(10, 14, 30), items: [] },
    {},
  ]);
  expect(shown).toMatchObject([
    { tatDayDifference: 1, tatHourDifference: '03:00 pm', skuIds: 'A , B', estimatedAmount: 10 },
    { tatDayDifference: 0, tatHourDifference: '02:30 pm', skuIds: '' },
    { tatDayDifference: '', tatHourDifference: '' },
  ]);
});

test('hours until the first and the last shipment', () => {
  const [first, last] = [at(10, 11), at(11, 9, 30)];
  expect(getTatInfo([])).toEqual({});
  expect(getTatInfo([{ tat: first }])).toEqual({
    TAT_Min: first,
    TAT_Min_hours: 2,
    TAT_Max: null,
    TAT_Max_hours: 0,
  });
  // Given in the wrong order to show that the times are sorted. The last one is 24.5 hours away,
  // and the half hour is cut off.
  expect(getTatInfo([{ tat: last }, { tat: first }])).toMatchObject({
    TAT_Min_hours: 2,
    TAT_Max: last,
    TAT_Max_hours: 24,
  });
});

test('prices add up to the paisa', () => {
  const items = [
    { id: 'A', price: 0.1, quantity: 1 },
    { id: 'B', price: 0.1, quantity: 2 },
    { id: 'C', price: 33.333, quantity: 3 },
  ];
  // Plain addition of 0.1 and 0.2 would give 0.30000000000000004.
  expect(getShipmentPrice([{ sku: ['A'] }, { sku: ['B'] }], items)).toBe(0.3);
  // 33.333 * 3 is 99.999, rounded to 100.
  expect(getShipmentPrice([{ sku: ['C'] }], items)).toBe(100);
  expect(getShipmentPrice(undefined, items)).toBe(0);
});

test.each([
  [[{ isPrescriptionRequired: '1' }], [], true],
  [[{ isPrescriptionRequired: true }], null, true],
  [[{ isPrescriptionRequired: '0' }, {}], [], false],
  [[{ isPrescriptionRequired: 1 }], [{}], false],
  [[], [], false],
])('items %j with prescriptions %j need one: %p', (items, prescriptions, isRequired) => {
  expect(isPrescriptionRequired(items, prescriptions)).toBe(isRequired);
});

test('what cannot be delivered comes first, and items of no shipment belong to none', () => {
  const item = (shipmentNo: number, sellingPrice: number, isShippable = true) => ({
    shipmentNo,
    sellingPrice,
    isShippable,
    tat: `${sellingPrice}`,
  });
  // Shipment 2 holds one line that cannot be shipped, which puts the whole of it first with 5 + 6
  // = 11. Shipment 1 sums 100 + 50 and takes the arrival time of its first line. Number 4 has no
  // lines and is dropped, and the line of shipment 9 lies beyond the announced four.
  const items = [item(1, 100), item(3, 7), item(2, 5), item(2, 6, false), item(9, 1), item(1, 50)];
  expect(getShipmentsArray(items, 4)).toMatchObject([
    { isOutOfStockShipment: true, estimatedAmount: 11, tat: '5' },
    { isOutOfStockShipment: false, estimatedAmount: 150, tat: '100' },
    { isOutOfStockShipment: false, estimatedAmount: 7 },
  ]);
  expect(getShipmentsArray(items, 0)).toEqual([]);
  expect(getShipmentsArray(null, 2)).toEqual([]);
});
