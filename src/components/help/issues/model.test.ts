/*
 * Checks which issues `issuesIn` offers for a place made by `placeOf`, using a small tree with one
 * unit. Each row gives route parameters, the issue keys expected in order, and whether the user
 * may name another issue.
 */
import dayjs from 'dayjs';
import type { IssuesParams } from '@/components/shared/help/params';
import { helpTopics } from '@/config/tables/helpTopics';
import { issuesIn, placeOf, RETURN_ISSUE } from './model';

const issue = (codeKey: string, visibleForStatus: string[], nonOrderQuery = false) => ({
  codeKey,
  metadata: { visibleForStatus, nonOrderQuery },
});
/**
 * Both 'how' and the not-listed entry are marked as questions without an order, so they are what
 * remains when no order is given. The not-listed entry shows up as the boolean, not among the
 * keys.
 */
const queries = [
  {
    codeKey: 'medicines',
    children: [
      issue('late', ['SHIPPED']),
      issue(RETURN_ISSUE, ['DELIVERED']),
      { ...issue('broken', ['DELIVERED']), children: [issue('bottle', [])] },
      issue('how', [], true),
      issue('my_issue_not_listed', ['DELIVERED'], true),
    ],
  },
];
/**
 * The extra 59 minutes test the rounding: 48 hours 59 minutes counts as 48 whole hours and may
 * still be returned, while 49 hours 59 minutes counts as 49 and may not.
 */
const ago = (hours: number) => dayjs().subtract(hours, 'hour').subtract(59, 'minute').toISOString();
/**
 * Created 200 hours ago, so the return issue can pass only if the delivery date is used instead of
 * the creation date.
 */
const delivered = (hours: number) => ({
  BU: 'Medicines',
  currentStatus: 'DELIVERED',
  createdDate: ago(200),
  medicineOrdersStatus: [{ orderStatus: 'DELIVERED', statusDate: ago(hours) }],
});

test.each<[string, IssuesParams, string[], boolean]>([
  ['no order', {}, ['how'], true],
  ['an order that arrived 48 hours ago', { orderDetail: delivered(48) }, [RETURN_ISSUE, 'broken'], true],
  ['one that arrived 49 hours ago', { orderDetail: delivered(49) }, ['broken'], true],
  [
    'an order whose latest status says more',
    { orderDetail: { BU: 'Medicines', currentStatus: 'DELIVERED', latestOrderStatus: 'SHIPPED' } },
    ['late'],
    false,
  ],
  [
    'a status that no issue names',
    { orderDetail: { BU: 'Medicines', currentStatus: 'LOST', createdDate: ago(1) } },
    ['late', RETURN_ISSUE, 'broken', 'how'],
    true,
  ],
  ['a topic named by its older identifier', { queryIdLevel1: helpTopics.returnOrder }, ['how'], true],
  ['an issue with others below it', { queryIdLevel2: 'broken' }, ['bottle'], false],
  ['a third level', { queryIdLevel2: 'broken', queryIdLevel3: 'bottle' }, [], false],
])('the issues for %s', (_, params, keys, canNameAnother) => {
  // The row's parameters come last, so a row can replace the unit, as the one with the older
  // identifier does.
  const place = placeOf({ queryIdLevel1: 'medicines', ...params });
  const { order } = place;
  const found = issuesIn(queries, place, order?.latestOrderStatus ?? order?.currentStatus);
  expect(found.issues.map(({ codeKey }) => codeKey)).toEqual(keys);
  expect(found.canNameAnother).toBe(canNameAnother);
});
