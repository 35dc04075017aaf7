import dayjs from 'dayjs';
import type { IssuesParams, OrderTat } from '@/components/shared/help/params';
import type { HelpCategory, HelpParams, OrderRecord } from '@/components/shared/help/records';
import { helpTopics } from '@/config/tables/helpTopics';
import { getBuWiseOrderId, getBuWiseStatus } from '@/helpers/help/orders';
import {
  getCategoriesData,
  getCategoriesDataByOrderStatus,
  MY_ISSUE_NOT_LISTED_CODE_KEY,
} from '../shared/lookups';

type Text = string | null | undefined;

export const RETURN_ISSUE = 'i_would_like_to_return_the_order';
const HOURS_TO_RETURN = 48;

/** Some screens name a topic by its identifier in the older tree. */
const unitsByIdentifier = new Map([
  [helpTopics.pharmacy, 'medicines'],
  [helpTopics.returnOrder, 'medicines'],
  [helpTopics.deliveryStatus, 'medicines'],
  [helpTopics.refund, 'medicines'],
  [helpTopics.consult, 'doctor_appointments'],
  [helpTopics.diagnostic, 'lab_tests'],
  [helpTopics.vaccination, 'vaccination'],
]);

/** The parameters with what follows from them. */
export function placeOf(params: IssuesParams) {
  const { queryIdLevel1: given = '', queryIdLevel2 = '', queryIdLevel3 = '' } = params;
  const order = params.orderDetail || undefined;
  return {
    order,
    orderId: params.orderId || (order && getBuWiseOrderId(order.BU, order)) || '',
    queryIdLevel1: unitsByIdentifier.get(given ?? '') ?? given ?? '',
    queryIdLevel2,
    queryIdLevel3,
    isDiagnostics: Boolean(params.isDiagnostics),
  };
}

export type Place = ReturnType<typeof placeOf>;

export const unitIn = (tree: HelpParams['queries'], { queryIdLevel1 }: Place) =>
  getCategoriesData(tree, queryIdLevel1);

/** By which status the issues of an order are chosen. */
export const filterStatusOf = (order: OrderRecord | undefined) =>
  order && ((order.BU === 'Medicines' && order.latestOrderStatus) || getBuWiseStatus(order.BU, order));

/** When the order came to its status. */
const statusDateOf = (order: OrderRecord | undefined, status: Text) =>
  order?.medicineOrdersStatus?.findLast((one) => one?.orderStatus === status)?.statusDate ||
  order?.createdDate;

const canStillReturn = (date: Text) => Boolean(date) && dayjs().diff(date, 'hour') <= HOURS_TO_RETURN;

/** The issues to choose from, and whether the user may name another. */
export function issuesIn(
  tree: HelpParams['queries'],
  place: Place,
  status: Text,
  statusDate?: Text,
): { issues: HelpCategory[]; canNameAnother: boolean } {
  const { order, queryIdLevel1, queryIdLevel2, queryIdLevel3 } = place;
  const node = getCategoriesData(tree, queryIdLevel1, queryIdLevel2, queryIdLevel3);
  const offered = getCategoriesDataByOrderStatus(node?.children, Boolean(order), status).filter(
    ({ codeKey }) => codeKey !== RETURN_ISSUE || canStillReturn(statusDate || statusDateOf(order, status)),
  );
  const issues = offered.filter(({ codeKey }) => codeKey !== MY_ISSUE_NOT_LISTED_CODE_KEY);
  return { issues, canNameAnother: issues.length < offered.length };
}

/** What there is to tell about reports that are not late yet, if that answers the issue. */
export const answerAboutReport = ({ isDiagnostics }: Place, tat: OrderTat | undefined, codeKey: Text) =>
  isDiagnostics && !tat?.TATBreached && tat?.KB?.categories?.includes(codeKey ?? '')
    ? (tat.KB.content ?? '')
    : undefined;
