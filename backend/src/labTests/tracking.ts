import { signedIn, type Context } from '../core/context.ts';
import { moment, reportMessage, testRecords } from './orderRecord.ts';
import {
  hasBeen,
  happened,
  isOver,
  ordersOf,
  ownOrder,
  reportPromisedAt,
  type Line,
  type OrderEvent,
  type Refund,
} from './orders.ts';

const itemOf = ({ item, price }: Line) => ({
  itemId: item.id,
  itemName: item.name,
  price,
  isRemoved: false,
});

const refundOf = ({ id, amount, reason, lines }: Refund) => ({
  txnID: id,
  amount,
  status: 'SUCCESS',
  reason,
  items: lines.map(itemOf),
});

const historyOf = ({ status, at, added, refund }: OrderEvent) => ({
  orderStatus: status,
  statusDate: moment(at),
  subStatus: '',
  attributes: { itemsModified: added?.map(itemOf) ?? [], refund: refund ? [refundOf(refund)] : [] },
});

export function getHCOrderFormattedTrackingHistory(
  _: unknown,
  { diagnosticOrderID }: { diagnosticOrderID?: string | null },
  context: Context,
) {
  const order = ownOrder(context, diagnosticOrderID);
  const reached = happened(order);
  const tests = testRecords(order);
  const pending = isOver(order) ? [] : tests.filter(({ orderStatus }) => orderStatus === 'SAMPLE_SUBMITTED');
  return {
    statusHistory: reached.map(historyOf),
    upcomingStatuses: order.events.slice(reached.length).map(({ status }) => ({ orderStatus: status })),
    statusInclusions: tests,
    groupedPendingReportInclusions: pending.length
      ? [
          {
            inclusions: pending,
            isReportPending: true,
            reportTATMessage: reportMessage(order),
            expectedReportGenerationTime: moment(reportPromisedAt(order)),
          },
        ]
      : [],
  };
}

type TATArguments = { getTATStatusForDiagnosticOrderInput?: { displayId?: string | null } | null };

/** Whether a report is late, and what to tell somebody who asks before it is. */
export function getTATStatusForDiagnosticOrder(
  _: unknown,
  { getTATStatusForDiagnosticOrderInput: input }: TATArguments,
  context: Context,
) {
  const order = ordersOf(signedIn(context)).find(({ number }) => String(number) === input?.displayId);
  if (!order?.lines.length || isOver(order)) return { TATBreached: false, KB: null };
  const isLate = Date.now() > reportPromisedAt(order);
  return {
    TATBreached: isLate,
    KB:
      isLate || !hasBeen(order, 'PHLEBO_COMPLETED')
        ? null
        : {
            contentType: 'HTML',
            content: `<p>The laboratory is working on your samples. <b>${reportMessage(order)}</b>. We tell you as soon as it is ready.</p>`,
            categories: ['report_delayed'],
          },
  };
}
