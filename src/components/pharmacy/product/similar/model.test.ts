/*
 * Checks the prices and arrival texts of substitutes, running productOfSubstitute and
 * substitutePrices together as one chain.
 */
import { arrivalOf, productOfSubstitute, substitutePrices } from './model';

/**
 * The cast allows a fixture with just these three fields.
 */
const substitute = { sku: 'B', name: 'B', price: 100 } as Parameters<typeof productOfSubstitute>[0];

// Equal prices (100 and 100) must not show a discount.
test.each([
  [85, { price: '₹85', listPrice: 'MRP ₹100', discount: '15.0% off' }],
  [100, { price: '₹100' }],
  [null, { price: '₹100' }],
])('a substitute that is delivered for %p costs %j', (tatPrice, texts) => {
  expect(substitutePrices(productOfSubstitute({ ...substitute, tatPrice }))).toEqual(texts);
});

// These cases need an express limit of at least 4 and below 12 hours.
test.each([
  [[4], { isExpress: true, text: 'within 4 hours' }],
  [[12], { text: 'Delivery By\n3 Mar | 09:30 AM' }],
  [null, { text: 'Delivery By\n3 Mar | 09:30 AM' }],
])('a substitute that takes %p hours comes %j', (tatDuration, arrival) => {
  expect(arrivalOf({ tat: new Date(2027, 2, 3, 9, 30).toISOString(), tatDuration })).toEqual(arrival);
});
