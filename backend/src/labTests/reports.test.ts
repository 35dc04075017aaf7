import { labTests, twoSampleTest, withdrawnTest } from '../../demo/labItems.ts';
import { labRanges } from '../../demo/labRanges.ts';
import type { Order } from './orders.ts';
import { resultsOf } from './reports.ts';

test('a report tells every value under a name for which it is known what is normal', () => {
  const lines = [...labTests, twoSampleTest, withdrawnTest].map((item) => ({ item }));
  const order = { number: 1, events: [{ status: 'REPORT_GENERATED', at: 0 }], lines } as Order;
  const names = resultsOf(order).map(({ parameter }) => parameter);
  expect(names).toContain('Epithelial Cells');
  expect(names.filter((name) => !labRanges[name])).toEqual([]);
});
