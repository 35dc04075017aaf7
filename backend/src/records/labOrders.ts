/*
 * Makes the reports of laboratory orders appear among an account's records without copying them
 * into the store. Loading the module pushes a source onto `alsoFrom`; when asked, it picks the
 * orders whose report is out and turns their results into one record per test. The records of an
 * order are built once per account and then reused.
 */
import { perAccount } from '../core/accounts.ts';
import { hasBeen, happened, ordersOf, type Order } from '../labTests/orders.ts';
import { isPackage, testsOf } from '../labTests/items.ts';
import { reportAddress, resultsOf } from '../labTests/reports.ts';
import { moment } from './dates.ts';
import { measured } from './labResults.ts';
import { alsoFrom, newRecord, type HealthRecord } from './store.ts';

/** The report of an order as records, one for each test. */
function recordsIn(order: Order): HealthRecord[] {
  // The source below passes on orders that have had this status, which is what the assertion rests
  // on.
  const at = happened(order).find(({ status }) => status === 'REPORT_GENERATED')!.at;
  // A Map keeps the order in which tests first appear, and testSequence is counted from it. A
  // group holds at least one value, so `values[0]` exists.
  const results = Map.groupBy(resultsOf(order), ({ testId }) => testId);
  const file = {
    id: order.reportFile,
    fileName: `Report ${order.number}.pdf`,
    mimeType: 'application/pdf',
    addressAt: (origin: string) => reportAddress(origin, order),
  };
  return [...results].map(([testId, values], index) => {
    const { testName } = values[0]!;
    // Looks inside packages as well, since a test may have been ordered as part of one. Package
    // fields stay undefined for a test ordered by itself.
    const line = order.lines.find(({ item }) => testsOf(item).some(({ id }) => id === testId));
    const ofPackage = line && isPackage(line.item) ? line.item : undefined;
    return newRecord({
      id: `${order.number}${testId}`,
      documentId: `${order.id}-${testId}`,
      kind: 'TEST_REPORT',
      owner: order.patient,
      source: 'Hospital',
      site: 'Velora Diagnostics',
      addedAt: at,
      date: moment(at),
      files: order.reportIn === 'document' ? [file] : [],
      fields: {
        documentName: testName,
        labTestName: testName,
        labTestSource: 'Hospital',
        labTestDate: moment(order.at),
        date: moment(at),
        packageId: ofPackage && String(ofPackage.id),
        packageName: ofPackage?.name,
        // The number by which the application finds the report of an order.
        identifier: `V${order.number}`,
        billNo: String(order.number),
        testSequence: String(index + 1),
        labTestResults: values.map(({ parameter, value, unit, range, isOutside }) =>
          measured({ parameterName: parameter, result: value, unit, range, outOfRange: isOutside }, at),
        ),
      },
    });
  });
}

/**
 * Handing out the same record objects matters to labResults, which remembers printed reports by
 * object.
 */
const known = perAccount(() => new Map<Order, HealthRecord[]>());

alsoFrom.push((account) =>
  ordersOf(account)
    .filter((order) => hasBeen(order, 'REPORT_GENERATED') && order.reportIn !== 'nowhere')
    .flatMap((order) => {
      const records = known(account).get(order) ?? recordsIn(order);
      known(account).set(order, records);
      return records;
    }),
);
