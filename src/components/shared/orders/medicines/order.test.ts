import { billOf, isRefundOrCod, readJson } from './order';

const billed = (billDetails: string | null) => ({
  estimatedAmount: 500,
  medicineOrderShipments: [{ medicineOrderInvoice: [{ billDetails }] }],
});

test.each([
  [{ invoiceValue: 450.1 }, { typ: 'Refund', value: 49.9 }],
  [
    { invoiceValue: 520, cashValue: 0 },
    { typ: 'Cod', value: 20 },
  ],
  [
    { invoiceValue: 520, cashValue: 120 },
    { typ: 'Cod', value: 120 },
  ],
  [
    { invoiceValue: '520.0', cashValue: '0' },
    { typ: 'Cod', value: 20 },
  ],
  [{ invoiceValue: '500.00' }, { typ: 'none' }],
  [{ invoiceValue: 500 }, { typ: 'none' }],
  [{}, { typ: 'none' }],
])('a bill of %j for an order of 500 leaves %j', (bill, expected) => {
  expect(isRefundOrCod(billed(JSON.stringify(bill)))).toEqual(expected);
});

test('an order without a readable bill has none', () => {
  expect([billOf(billed('{"invoice')), billOf(billed(null)), billOf({ medicineOrderShipments: [] })]).toEqual(
    [undefined, undefined, undefined],
  );
  expect(isRefundOrCod({ estimatedAmount: 500 })).toEqual({ typ: 'none' });
  expect(['null', '7', '"text"', ''].map(readJson)).toEqual([undefined, undefined, undefined, undefined]);
});
