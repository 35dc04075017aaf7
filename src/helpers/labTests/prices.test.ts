import { calculateObservationCount, cartPricesOf, getParameterCountForAddCart } from './prices';

const plan = (groupPlan: string, mrp: number, price: number, more = {}) => ({
  groupPlan,
  mrp,
  price,
  status: 'Active',
  ...more,
});
const over = { startDate: '2020-01-01', endDate: '2020-02-01' };

test.each([
  [
    'the plan that takes most off counts',
    [plan('ALL', 1000, 900), plan('ORVANA', 1000, 700), plan('SPECIALDISCOUNTS', 1000, 800)],
    { specialPrice: 900, orvanaSpecialPrice: 700, discountSpecialPrice: 800, groupPlan: 'ORVANA' },
  ],
  [
    'between equals the one that everybody gets does not lead',
    [plan('ALL', 1000, 800), plan('ORVANA', 1000, 800), plan('SPECIALDISCOUNTS', 1000, 800)],
    { groupPlan: 'SPECIALDISCOUNTS' },
  ],
  [
    'a plan that is over has a list price only',
    [plan('ALL', 1000, 900), plan('ORVANA', 1000, 700, over)],
    { price: 1000, orvanaPrice: 1000, orvanaSpecialPrice: 0, groupPlan: 'ALL' },
  ],
  [
    'without a plan for today the last ones give the prices',
    [plan('ALL', 1000, 900, { status: 'inactive' })],
    { price: 1000, specialPrice: 900, groupPlan: undefined },
  ],
])('%s', (_, entries, prices) => {
  expect(cartPricesOf(entries)).toMatchObject(prices);
});

test('counts the values that an item measures, without their headings', () => {
  const values = [{ isHeader: 'Yes' }, { isHeader: 'No' }, { isHeader: 'no' }, { isHeader: 'yes' }];
  expect(calculateObservationCount(values)).toBe(3);
  const of = (diagnosticInclusions: object[] | null) => getParameterCountForAddCart({ diagnosticInclusions });
  expect([of(null), of([]), of([{ allObservations: values }, {}])]).toEqual([0, 1, 4]);
});
