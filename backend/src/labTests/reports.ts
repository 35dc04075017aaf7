/*
 * Makes up the laboratory values of an order and offers its report and invoice as documents.
 * resultsOf collects the tests that were not rejected and resultOf gives each parameter a value,
 * either measured from the order's number or reckoned from other values. reportLines and
 * invoiceLines turn the order into text, and the two address functions offer that text once the
 * order has come far enough. No value is stored: each is worked out again from the same numbers.
 */
import type { LabTest } from '../../demo/labItems.ts';
import { labRanges, reckoned } from '../../demo/labRanges.ts';
import { nameOf } from '../core/accounts.ts';
import { dayText } from '../core/dates.ts';
import { offerDocument } from '../core/documents.ts';
import { paidBy, plus } from '../core/ledger.ts';
import { rupees } from '../core/money.ts';
import { paidLines } from '../core/paidRecord.ts';
import { paidFor } from '../core/purchases.ts';
import { refundsFor } from '../core/refunds.ts';
import { observations, testsOf } from './items.ts';
import { amountOf, hasBeen, happened, isRejected, shareIdsOf, type Order } from './orders.ts';

type Result = {
  testId: number;
  testName: string;
  parameter: string;
  value: string;
  unit: string;
  /** Such as "13 - 17"; empty for what is told in words. */
  range: string;
  isOutside: boolean;
};

/** The same for an order whenever it is asked for: spread over the range, now and then a little above it. */
function measured({ number }: Order, testId: number, at: number, { from, to }: { from: number; to: number }) {
  // Order 12, test 5 and position 2 give 471, so a spread of 0.1. In a range of 13 to 17 that is
  // 13 + 4 * 0.26 = 14.04.
  const spread = ((number * 31 + testId * 17 + at * 7) % 10) / 10;
  // Consecutive order numbers hit this once in eleven. The value then lies 12% above the upper
  // end: 19.04 for a range up to 17.
  const isOutside = (number + testId + at) % 11 === 3;
  return isOutside ? to * 1.12 : from + (to - from) * (0.2 + spread * 0.6);
}

/**
 * A parameter without a known range reads 'Normal', one that is told in words takes its usual
 * wording, and neither can be outside.
 */
function resultOf(order: Order, test: LabTest, parameter: string): Result {
  const about = { testId: test.id, testName: test.name, parameter };
  const known = labRanges[parameter];
  if (!known) return { ...about, value: 'Normal', unit: '', range: '', isOutside: false };
  if ('normal' in known) return { ...about, value: known.normal, unit: '', range: '', isOutside: false };
  const { from, to, unit } = known;
  const rule = reckoned[parameter];
  // A reckoned value starts from the rounded values that the report shows, so a reader can check
  // it. The names in a rule must lead to numbers and never back to the parameter itself, or the
  // calls would not end.
  const exact = rule
    ? rule.value(...rule.from.map((name) => Number(resultOf(order, test, name).value)))
    : measured(order, test.id, parametersOf(test).indexOf(parameter), known);
  // Small ranges get more decimals: two for an upper end of 1.2, one for 17, none for 100.
  const digits = to < 2 ? 2 : to < 20 ? 1 : 0;
  const value = exact.toFixed(digits);
  // Judged on the rounded value, so that flag and print agree: 17.04 is shown as 17.0 and is still
  // within 13 to 17.
  const isOutside = Number(value) < from || Number(value) > to;
  return { ...about, value, unit, range: `${from} - ${to}`, isOutside };
}

/**
 * Headings are left out. The order matters, since the position of a parameter feeds into its
 * measured value.
 */
const parametersOf = (test: LabTest) =>
  observations(test)
    .filter(({ isHeader }) => isHeader === 'No')
    .map(({ observationName }) => observationName);

/** What the laboratory measured for an order; nothing before its report is ready. */
export function resultsOf(order: Order): Result[] {
  if (!hasBeen(order, 'REPORT_GENERATED')) return [];
  const tests = order.lines.flatMap((line) => testsOf(line.item).filter((test) => !isRejected(line, test)));
  // A test that came both alone and in a package is reported once. Rejection is judged line by
  // line, so it stays if one of its lines was not rejected.
  return [...new Set(tests)].flatMap((test) =>
    parametersOf(test).map((parameter) => resultOf(order, test, parameter)),
  );
}

const heading = ({ number, patient }: Order) => [
  `${nameOf(patient)}, UHID ${patient.uhid ?? '-'}`,
  `Order #${number}`,
];

function reportLines(order: Order) {
  // Tests appear in the order of their first result. Empty parts of a line are filtered out, so a
  // value in words has no range behind it.
  const groups = Map.groupBy(resultsOf(order), ({ testName }) => testName);
  return [
    '# Velora Diagnostics: laboratory report',
    ...heading(order),
    `Sample collected on ${dayText(order.at)}`,
    ...[...groups].flatMap(([testName, results]) => [
      '',
      `# ${testName}`,
      ...results.map(({ parameter, value, unit, range, isOutside }) =>
        [
          `${parameter}: ${value} ${unit}`.trim(),
          range && `(normal: ${range})`,
          isOutside && 'Outside the range',
        ]
          .filter(Boolean)
          .join('   '),
      ),
    ]),
  ];
}

/**
 * Payments are added up over all purchases for the shares of this order, starting from paidBy() so
 * that an order without purchases also gets a sum.
 */
const invoiceLines = (order: Order) => [
  '# Velora Diagnostics: invoice',
  ...heading(order),
  `Ordered on ${dayText(order.createdAt)}`,
  '',
  ...order.lines.map(({ item, price }) => `${item.name}: ${rupees(price)}`),
  `Home collection: ${rupees(order.charges.collection + order.charges.distance)}`,
  `Total: ${rupees(amountOf(order))}`,
  ...paidLines(
    order.payments.map((purchase) => paidFor(purchase, ...shareIdsOf(order))).reduce(plus, paidBy()),
    order.payments.flatMap((purchase) => refundsFor(purchase, ...shareIdsOf(order))),
  ),
];

/**
 * Passes the function and not its text, so no lines are built at this point; the address follows
 * from the name alone.
 */
const offered = (origin: string, name: string, lines: () => string[]) => {
  offerDocument(name, lines);
  return `${origin}/documents/${name}`;
};

/**
 * Empty until the report is ready, and also when the order's report is not in the form of a
 * document.
 */
export const reportAddress = (origin: string, order: Order) =>
  hasBeen(order, 'REPORT_GENERATED') && order.reportIn === 'document'
    ? offered(origin, order.reportFile, () => reportLines(order))
    : '';

/** There is an invoice once the samples are taken. */
export const invoiceAddress = (origin: string, order: Order) =>
  happened(order).some(({ status }) => status === 'PHLEBO_COMPLETED')
    ? offered(origin, order.invoiceFile, () => invoiceLines(order))
    : '';
