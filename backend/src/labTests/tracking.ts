/*
 * Tells how far an order of laboratory tests has come and whether its report is late. The history
 * query finds one order, pairs its events with the refunds made since, and splits its tests into
 * those still awaiting a report and the others. The lateness query looks among the user's orders
 * by number and compares the clock with the promised time. Both work out their answers anew at
 * each call and store nothing here.
 */
import { signedIn, type Context } from '../core/context.ts';
import type { Refund } from '../core/purchases.ts';
import { isBack, refundsFor } from '../core/refunds.ts';
import { moment, reportMessage, testRecords } from './orderRecord.ts';
import {
  hasBeen,
  happened,
  isOver,
  ordersOf,
  ownOrder,
  reportPromisedAt,
  shareIdsOf,
  type Line,
  type Order,
} from './orders.ts';

/**
 * The price comes from the order line, not from the item. Inside map this needs an arrow function
 * around it, since map would pass the index as isRemoved.
 */
const itemOf = ({ item, price }: Line, isRemoved = false) => ({
  itemId: item.id,
  itemName: item.name,
  price,
  isRemoved,
});

const refundOf = (refund: Refund, lines: Line[]) => ({
  txnID: refund.id,
  amount: refund.amount,
  status: isBack(refund) ? 'SUCCESS' : 'PENDING',
  reason: refund.reason,
  items: lines.map((line) => itemOf(line)),
});

/** Each event with the money that went back by it, or since. */
function historyOf(order: Order) {
  // Refunds of all payments are gathered first and only then shared out among the events by time.
  const refunds = order.payments.flatMap((purchase) => refundsFor(purchase, ...shareIdsOf(order)));
  // An event owns the time from its own moment up to, but not including, the next one. With events
  // at 10:00 and 12:00, a refund of 11:59 belongs to the first and one of 12:00 to the second. The
  // last event has no end.
  return happened(order).map(({ status, at, givenBack = [], ...event }, index, { [index + 1]: next }) => ({
    orderStatus: status,
    statusDate: moment(at),
    subStatus: event.subStatus ?? '',
    attributes: {
      itemsModified: [
        ...(event.added ?? []).map((line) => itemOf(line)),
        ...(event.removed ?? []).map((line) => itemOf(line, true)),
      ],
      refund: refunds
        // Health credits that went back are told of nowhere.
        .filter(({ amount }) => amount)
        .filter((refund) => Date.parse(refund.at) >= at && Date.parse(refund.at) < (next?.at ?? Infinity))
        .map((refund) => refundOf(refund, givenBack)),
    },
  }));
}

export function getHCOrderFormattedTrackingHistory(
  _: unknown,
  { diagnosticOrderID }: { diagnosticOrderID?: string | null },
  context: Context,
) {
  const order = ownOrder(context, diagnosticOrderID);
  // The length of this list is where the upcoming statuses begin, so it has to be the leading part
  // of order.events: with 3 of 8 reached, the last five are upcoming.
  const reached = happened(order);
  const tests = testRecords(order);
  const message = reportMessage(order);
  // Without a message nothing counts as pending, and the grouped list below stays empty.
  const pending = message ? tests.filter(({ orderStatus }) => orderStatus !== 'REPORT_GENERATED') : [];
  const others = tests.filter((test) => !pending.includes(test));
  return {
    statusHistory: historyOf(order),
    upcomingStatuses: order.events.slice(reached.length).map(({ status }) => ({ orderStatus: status })),
    statusInclusions: tests,
    groupedPendingReportInclusions: pending.length
      ? [
          {
            inclusions: pending,
            isReportPending: true,
            reportTATMessage: message,
            expectedReportGenerationTime: moment(reportPromisedAt(order)),
          },
          ...(others.length ? [{ inclusions: others, isReportPending: false, reportTATMessage: '' }] : []),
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
  // An unknown number, an order without lines and one that is over get the same answer as a report
  // in good time.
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
