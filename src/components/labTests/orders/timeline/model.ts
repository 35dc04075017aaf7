import { compact } from 'es-toolkit/array/compact';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { DROP_DOWN_ARRAY_STATUS } from '@/config/tables/labTestLists';
import {
  DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY,
  DIAGNOSTIC_SUB_STATUS_TO_SHOW,
} from '@/config/tables/labTestStatuses';
import type { Collector } from '@/components/shared/orders/labTests/collector';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import type { GET_ORDER_LEVEL_DIAGNOSTIC_STATUS } from '@/graphql/documents/labTests/orders';
import type { ResultOf } from '@/graphql/graphql';
import { getTestOrderStatusText, statusNameFormatterStyle } from '@/helpers/orderStatus';
import { countOf, nameFormater } from '@/helpers/text';
import type { TestOrderActions } from '../actions/useTestOrderActions';

/** What is known of the order beside its statuses, and what can be done about it. */
export type TrackedOrder = {
  order: OrderDetails;
  actions: TestOrderActions;
  collector?: Collector;
  isCollectorLoading: boolean;
  /** The user has not rated the order yet. */
  mayRate: boolean;
};

/** What has happened to an order and its tests, and what comes next. */
export type Tracking = NonNullable<
  ResultOf<typeof GET_ORDER_LEVEL_DIAGNOSTIC_STATUS>['getHCOrderFormattedTrackingHistory']
>;

type Entry<List> = NonNullable<NonNullable<List> extends readonly (infer One)[] ? One : never>;
type Attributes = NonNullable<Entry<Tracking['statusHistory']>['attributes']>;
export type Refund = Entry<Attributes['refund']>;
/** The money has arrived. */
export const isBack = ({ status }: Pick<Refund, 'status'>) => status === 'SUCCESS';

export type ModifiedTest = Entry<Attributes['itemsModified']>;
export type TestStatus = Pick<Entry<Tracking['statusInclusions']>, 'itemId' | 'itemName' | 'orderStatus'>;

export type Step = {
  /** The place among all steps of the back end, including those that are not shown. */
  position: number;
  isReached: boolean;
  isLast: boolean;
  status: string;
  /** How far a change of the order has come. */
  subStatus?: string;
  title: string;
  at?: Maybe<string>;
  refunds: readonly Refund[];
  modified: readonly ModifiedTest[];
};

function titleOf(status: string, isUnderWay: boolean) {
  const text = getTestOrderStatusText(status, isUnderWay);
  return nameFormater(text, statusNameFormatterStyle(status)) ?? '';
}

/** What users are told, the oldest first. */
export function stepsOf({ statusHistory, upcomingStatuses }: Tracking): Step[] {
  const reached = compact(statusHistory ?? []);
  const all = [...reached, ...compact(upcomingStatuses ?? [])];
  return all
    .map((entry, position) => {
      const told = reached[position];
      const status = entry.orderStatus ?? '';
      const subStatus = told?.subStatus ?? '';
      const isUnderWay = status === 'ORDER_MODIFIED' && DIAGNOSTIC_SUB_STATUS_TO_SHOW.includes(subStatus);
      return {
        position,
        status,
        isReached: Boolean(told),
        isLast: position === all.length - 1,
        subStatus: isUnderWay ? subStatus : undefined,
        title: titleOf(status, isUnderWay),
        at: told?.statusDate,
        refunds: compact(told?.attributes?.refund ?? []),
        modified: isUnderWay ? [] : compact(told?.attributes?.itemsModified ?? []),
      };
    })
    .filter(({ title }) => title);
}

export const latestStatusOf = ({ statusHistory, upcomingStatuses }: Tracking) =>
  [...(statusHistory ?? []), ...(upcomingStatuses ?? [])].at(-1)?.orderStatus;

/** At which step the tests are told one by one. Once all is done nobody asks for them any more. */
export function stepOfTests({ statusHistory }: Tracking) {
  const statuses = (statusHistory ?? []).map((entry) => entry?.orderStatus);
  if (statuses.includes('ORDER_COMPLETED')) return undefined;
  return DROP_DOWN_ARRAY_STATUS.find((status) => statuses.includes(status));
}

/** How far the tests of the order are, in a line. */
export function testsSummary(tests: readonly TestStatus[], stepStatus: string) {
  const count = (isOne: (status: string) => boolean) =>
    tests.filter(({ orderStatus }) => isOne(orderStatus ?? '')).length;
  const rejected = count((status) => status === 'SAMPLE_REJECTED_IN_LAB');
  const pending = count((status) => status !== 'REPORT_GENERATED');
  const submitted = count((status) => DIAGNOSTIC_SAMPLE_SUBMITTED_STATUS_ARRAY.includes(status));
  if (pending && stepStatus === 'PARTIAL_ORDER_COMPLETED')
    return `Report pending for ${pending} of ${tests.length} tests`;
  if (rejected) return `${rejected} test in order rejected `;
  if (submitted === tests.length) return 'All samples are submitted';
  if (submitted) return `${countOf(submitted, 'test')} in order are sample submitted `;
  return 'Sample collected';
}

const SECOND_SAMPLE_TEST = 8;
/** One test takes two samples. */
export const awaitsSecondSample = ({ itemId, orderStatus }: TestStatus) =>
  Number(itemId) === SECOND_SAMPLE_TEST && orderStatus === 'SAMPLE_NOT_COLLECTED_IN_LAB';

/** What a change of the order comes to: its heading, and the tests behind it. */
export function changeOf(modified: readonly ModifiedTest[]) {
  const added = modified.filter(({ isRemoved }) => !isRemoved);
  if (added.length < modified.length) return { text: `${modified.length} items modified in order` };
  return { text: `${added.length} items added in cart`, price: sumBy(added, ({ price }) => price ?? 0) };
}

export const countOfItems = (count: number) => countOf(count, 'item');
