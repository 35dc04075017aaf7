/*
 * Checks how the model turns a tracking history into steps, a place for the tests, a summary line
 * and a change heading. Small histories are built by trackingOf and passed to the real functions,
 * so the expected titles and places also rest on the status tables and text helpers that the model
 * uses.
 */
import { changeOf, stepOfTests, stepsOf, testsSummary, type Tracking } from './model';

type Past = { orderStatus: string; subStatus?: string; itemsModified?: object[] };

/**
 * Moves itemsModified under attributes, where stepsOf looks for it. The cast is needed because
 * these entries carry only a few of the fields of Tracking.
 */
const trackingOf = (history: Past[], ahead: string[] = []) =>
  ({
    statusHistory: history.map(({ itemsModified, ...entry }) => ({
      ...entry,
      attributes: { itemsModified },
    })),
    upcomingStatuses: ahead.map((orderStatus) => ({ orderStatus })),
  }) as unknown as Tracking;

// Position and isLast are set before steps without a title are filtered out. DEPT_RECEIVED has
// none, so of two entries only position 0 is left, and it is not last.
test('a status without words leaves a gap, so that what comes before it is not the end', () => {
  const history = [{ orderStatus: 'PICKUP_REQUESTED' }, { orderStatus: 'DEPT_RECEIVED' }];
  expect(stepsOf(trackingOf(history))).toMatchObject([{ title: 'Order Confirmed', isLast: false }]);
  // With a status ahead there are three entries. The middle one vanishes, and the others keep
  // positions 0 and 2.
  expect(stepsOf(trackingOf(history, ['ORDER_COMPLETED']))).toMatchObject([
    { position: 0, isReached: true },
    { position: 2, isReached: false, isLast: true },
  ]);
});

test('a change that waits for its payment is no change of the tests yet', () => {
  const itemsModified = [{ itemId: 1 }];
  const change = { orderStatus: 'ORDER_MODIFIED', itemsModified };
  // The pending sub-status changes the title and empties modified, although both entries carry the
  // same item.
  expect(stepsOf(trackingOf([change, { ...change, subStatus: 'PAYMENT_PENDING' }]))).toMatchObject([
    { title: 'Order Modified', modified: itemsModified },
    { title: 'Order Modification', subStatus: 'PAYMENT_PENDING', modified: [] },
  ]);
});

// The order of DROP_DOWN_ARRAY_STATUS decides, not that of the history: the third case finds the
// partial status although the submitted one came first.
test.each([
  [['PICKUP_REQUESTED'], undefined],
  [['SAMPLE_SUBMITTED'], 'SAMPLE_SUBMITTED'],
  [['SAMPLE_SUBMITTED', 'PARTIAL_ORDER_COMPLETED'], 'PARTIAL_ORDER_COMPLETED'],
  [['SAMPLE_SUBMITTED', 'PARTIAL_ORDER_COMPLETED', 'ORDER_COMPLETED'], undefined],
])('after %j the tests stand at %s', (statuses, step) =>
  expect(stepOfTests(trackingOf(statuses.map((orderStatus) => ({ orderStatus }))))).toBe(step),
);

const [ready, rejected, submitted, collected] = [
  'REPORT_GENERATED',
  'SAMPLE_REJECTED_IN_LAB',
  'SAMPLE_SUBMITTED',
  'PHLEBO_COMPLETED',
];

// In the first case one of four tests is ready, so 3 are pending, the rejected one included. In
// the second the rejection is told before the submitted test is counted. Trailing spaces belong to
// the expected texts.
test.each([
  ['PARTIAL_ORDER_COMPLETED', [ready, submitted, submitted, rejected], 'Report pending for 3 of 4 tests'],
  ['SAMPLE_SUBMITTED', [submitted, rejected], '1 test in order rejected '],
  ['SAMPLE_SUBMITTED', [submitted, submitted], 'All samples are submitted'],
  ['SAMPLE_SUBMITTED', [submitted, collected], '1 test in order are sample submitted '],
  ['SAMPLE_SUBMITTED', [submitted, submitted, ready], '2 tests in order are sample submitted '],
  ['SAMPLE_SUBMITTED', [collected], 'Sample collected'],
])('at %s tests that are %j read: %s', (step, statuses, text) =>
  expect(
    testsSummary(
      statuses.map((orderStatus) => ({ orderStatus }) as Parameters<typeof testsSummary>[0][number]),
      step,
    ),
  ).toBe(text),
);

test('tests that were taken out cost nothing', () => {
  const added = { itemId: 1, itemName: 'Sugar', price: 499.1, isRemoved: false };
  // Twice 499.1 makes 998.2. As soon as one item is removed, the result has no price at all.
  expect(changeOf([added, added])).toEqual({ text: '2 items added in cart', price: 998.2 });
  expect(changeOf([added, { ...added, isRemoved: true }])).toEqual({ text: '2 items modified in order' });
});
