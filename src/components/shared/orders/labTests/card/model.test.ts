/*
 * Checks the pure functions behind the order card with small hand-made orders: what is offered,
 * which notes show, how to prepare and whether the collector still needs a rating. orderOf fills
 * in the few fields that the cases share, and offered reduces the result of offersOf to the names
 * that are true. Dates that must stay near the present are computed from the clock, so the cases
 * do not age.
 */
import dayjs from 'dayjs';
import { isCollectorUnrated, noteOf, offersOf, preparationsOf, reportNoteOf, type ShownOrder } from './model';

const adult = { dateOfBirth: '1980-01-01' };
/**
 * Nine years before today, so the patient stays a child whenever the test runs.
 */
const child = { dateOfBirth: dayjs().subtract(9, 'year').format('YYYY-MM-DD') };

/**
 * The given fields are spread last and override the defaults, as the case with a null
 * patientAddressId needs. The cast allows partial orders, so fields left out read as undefined.
 */
const orderOf = (given: object) =>
  ({ id: 'a', patientId: 'b', patientAddressId: 'c', patientObj: adult, ...given }) as ShownOrder;

/**
 * Names come out in the order in which offersOf lists its properties, and toEqual compares arrays
 * by position. Reordering that object breaks the expectations below.
 */
const offered = (given: object, config = {}) =>
  Object.entries(offersOf(orderOf(given), { id: 'a', refund: false, resample: false, ...config }))
    .filter(([, isOffered]) => isOffered)
    .map(([name]) => name);

// A child loses only moreTests, while resampledOrderId takes away changeOfPatient as well, since
// moreTests builds on the same condition. Reordering needs the order, patient and address ids, so
// the cancelled order without an address offers nothing.
test.each([
  [{ orderStatus: 'PICKUP_REQUESTED' }, ['changeOfPatient', 'moreTests', 'rescheduleOrCancel']],
  [{ orderStatus: 'PICKUP_REQUESTED', patientObj: child }, ['changeOfPatient', 'rescheduleOrCancel']],
  [{ orderStatus: 'PICKUP_REQUESTED', resampledOrderId: 'z' }, ['rescheduleOrCancel']],
  [{ orderStatus: 'ORDER_COMPLETED' }, ['report', 'reorder']],
  [{ orderStatus: 'ORDER_CANCELLED' }, ['reorder']],
  [{ orderStatus: 'ORDER_CANCELLED', patientAddressId: null }, []],
  [{ orderStatus: 'NEW_LEAD' }, ['isLead']],
])('an order with %j offers %j', (given, offers) => expect(offered(given)).toEqual(offers));

test('what was rejected can be refunded or taken again as the back end allows', () => {
  // Both offers are read from the config alone; the status does not switch them on.
  const rejected = { orderStatus: 'SAMPLE_REJECTED', diagnosticOrdersStatus: [] };
  expect(offered(rejected, { refund: true })).toEqual(['refund']);
  expect(offered(rejected, { refund: true, resample: true })).toEqual(['refund', 'resample']);
});

test('a note tells why an order was cancelled or which samples were of no use', () => {
  // One sample is rejected and one is not, so the note must name Sugar and leave out Lipids.
  const diagnosticOrdersStatus = [
    { orderStatus: 'SAMPLE_REJECTED_IN_LAB', itemName: 'Sugar' },
    { orderStatus: 'SAMPLE_SUBMITTED', itemName: 'Lipids' },
  ];
  const rejected = orderOf({ orderStatus: 'PARTIAL_ORDER_COMPLETED', diagnosticOrdersStatus });
  expect(noteOf(rejected, {})).toBe('Sample for Sugar is rejected');
  // The help desk passes no rejected names on, which leaves nothing to tell.
  expect(noteOf(rejected, { isHelp: true })).toBeUndefined();
  const diagnosticOrderCancellation = { cancellationReason: 'Away', comments: '' };
  expect(noteOf(orderOf({ orderStatus: 'ORDER_CANCELLED', diagnosticOrderCancellation }), {})).toMatch(
    /Away$/,
  );
  const requested = orderOf({ orderStatus: 'CANCELLATION_REQUESTED' });
  expect(noteOf(requested, { cancelRequestedReason: 'We are on it' })).toBe('We are on it');
});

test('an overdue report is not promised again', () => {
  // Only the expected time varies; an hour to either side of now leaves ample room for the test's
  // own running time.
  const due = (expectedReportGenerationTime: string) =>
    reportNoteOf(
      orderOf({
        orderStatus: 'SAMPLE_SUBMITTED',
        attributesObj: { reportTATMessage: 'By noon', expectedReportGenerationTime },
      }),
    )?.message;
  expect(due(dayjs().add(1, 'hour').toISOString())).toBe('By noon');
  expect(due(dayjs().subtract(1, 'hour').toISOString())).toMatch(/delayed/i);
});

test('each advice shows once, and none once the samples are taken', () => {
  // The repeated code collapses in a Set before the texts are formatted, which also turns NO_FOOD
  // into "No food".
  const diagnosticOrderLineItems = ['NO_FOOD', 'NO_FOOD', '', 'Drink water'].map((testPreparationData) => ({
    itemObj: { testPreparationData },
  }));
  const order = (orderStatus: string) => orderOf({ orderStatus, diagnosticOrderLineItems });
  expect(preparationsOf(order('PICKUP_REQUESTED'))).toEqual(['No food', 'Drink water']);
  expect(preparationsOf(order('SAMPLE_SUBMITTED'))).toEqual([]);
});

// A rating of null becomes 0 through Number, and 0 is not in starCount, so both count as unrated
// while 3 does not. PHLEBO_CHECK_IN comes before the samples are submitted, so nothing is asked
// yet.
test.each([
  ['SAMPLE_SUBMITTED', null, true],
  ['SAMPLE_SUBMITTED', 0, true],
  ['SAMPLE_SUBMITTED', 3, false],
  ['PHLEBO_CHECK_IN', null, false],
])('in %s with the rating %s the collector is to be rated: %s', (orderStatus, phleboRating, isUnrated) =>
  expect(
    isCollectorUnrated(
      orderOf({
        orderStatus,
        diagnosticOrderPhlebotomists: { phleboRating, diagnosticPhlebotomists: { id: '1' } },
      }),
    ),
  ).toBe(isUnrated),
);
