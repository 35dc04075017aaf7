/*
 * Checks that report values have known ranges and agree with each other, and that news of a report
 * goes out once. The first two tests build bare orders with just the fields that resultsOf needs,
 * cast to Order. The last works on the orders of an account and moves the clock instead of
 * waiting.
 */
import { labTests, twoSampleTest, withdrawnTest } from '../../demo/labItems.ts';
import { labRanges } from '../../demo/labRanges.ts';
import { accountOf } from '../core/accounts.ts';
import { DAY } from '../core/dates.ts';
import { sumOf } from '../core/money.ts';
import { sentTo } from '../core/outbox.ts';
import './history.ts';
import { hasBeen, ordersOf, type Order } from './orders.ts';
import { tellOfReports } from './reportNews.ts';
import { resultsOf } from './reports.ts';

test('a report tells every value under a name for which it is known what is normal', () => {
  // Two items outside labTests are added, so that their parameters are checked for a range too.
  const lines = [...labTests, twoSampleTest, withdrawnTest].map((item) => ({ item }));
  const order = { number: 1, events: [{ status: 'REPORT_GENERATED', at: 0 }], lines } as Order;
  const names = resultsOf(order).map(({ parameter }) => parameter);
  expect(names).toContain('Epithelial Cells');
  expect(names.filter((name) => !labRanges[name])).toEqual([]);
});

test('the values of a report fit together', () => {
  const lines = labTests.map((item) => ({ item }));
  // The 22 numbers in a row meet each remainder by 11 twice, so every parameter that is measured
  // also falls outside its range in some of these orders.
  for (let number = 1; number < 23; number += 1) {
    const order = { number, events: [{ status: 'REPORT_GENERATED', at: 0 }], lines } as Order;
    const results = resultsOf(order);
    const value = (name: string) => Number(results.find(({ parameter }) => parameter === name)!.value);
    // The slack allows for rounding: an HbA1c of 5.0 gives 96.8, which is 0.2 away from a reported
    // 97.
    expect(Math.abs(value('Estimated Average Glucose') - (28.7 * value('HbA1c') - 46.7))).toBeLessThan(0.6);
    const cells = ['Neutrophils', 'Lymphocytes', 'Monocytes', 'Eosinophils', 'Basophils'];
    expect(Math.abs(sumOf(cells, value) - 100)).toBeLessThan(0.6);
  }
});

test('a family is told once of each report that has come, and led to its order', () => {
  const mobile = '9811100051';
  const orders = ordersOf(accountOf(mobile));
  const awaited = orders.filter((order) => !hasBeen(order, 'REPORT_GENERATED'));
  // The awaited orders are picked before the clock jumps ten days; those that then have a report
  // are the ones to be told of.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * DAY);
  const come = awaited.filter((order) => hasBeen(order, 'REPORT_GENERATED'));
  tellOfReports();
  tellOfReports();
  clock.mockRestore();
  expect(come.length).toBeGreaterThan(1);
  const links = sentTo(mobile).flatMap(({ data }) => data?.link ?? []);
  // The application looks for the order of a link by the number that users know.
  const wanted = come.map(({ number }) => `vudovuderovozi://order-details?${number}`);
  // Sorting makes the sequence of messages irrelevant, but a link sent twice by the second call
  // would still fail the comparison.
  expect(links.toSorted()).toEqual(wanted.toSorted());
});
