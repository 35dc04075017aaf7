/*
 * Answers the questions about a user's orders: lists by mobile number, orders booked together,
 * single orders, and short lists of open and closed ones. The account or order is looked up for
 * the signed-in context first, and `orderRecord` then shapes what is found. Nothing here changes
 * an order. Lists from `ordersOf` come with the newest booking first and leave out bookings
 * without events.
 */
import { patientOf } from '../account/profiles.ts';
import { originOf, ownMobile, ownPerson, signedIn, type Context } from '../core/context.ts';
import { cancellationRequested } from './changes.ts';
import { orderRecord } from './orderRecord.ts';
import { bookedTogether, canChooseAfterRejection, isOver, ordersOf, ownOrder, type Order } from './orders.ts';

/**
 * Both are false while no sample has been reported as rejected, and again once the patient has
 * chosen.
 */
const choices = (order: Order) => ({
  resample: canChooseAfterRejection(order, 'RESAMPLE'),
  refund: canChooseAfterRejection(order, 'REFUND'),
});

type ListArguments = {
  mobileNumber?: string | null;
  paginated?: boolean | null;
  limit?: number | null;
  /** The number of the page, from 1. */
  offset?: number | null;
  patientId?: string | null;
};

export function getDiagnosticOrdersListByMobile(
  _: unknown,
  { mobileNumber, paginated, limit, offset, patientId }: ListArguments,
  context: Context,
) {
  const account = ownMobile(context, mobileNumber);
  if (patientId) ownPerson(context, patientId);
  const all = ordersOf(account, patientId);
  const size = Math.max(1, limit ?? 10);
  // Pages count from 1: page 3 with a limit of 10 starts at index 20. Page numbers and limits
  // below 1 count as 1.
  const from = (Math.max(1, offset ?? 1) - 1) * size;
  const page = paginated ? all.slice(from, from + size) : all;
  // Taken from all orders of the account, not from those of `patientId`, so the other patients
  // stay listed while one is selected.
  const people = new Set(ordersOf(account).map(({ patient }) => patient));
  return {
    ordersList: page.map((order) => orderRecord(originOf(context), order)),
    ordersCount: all.length,
    cancellationRequestedDisplayText: cancellationRequested,
    membersDetails: [...people].map((person) => patientOf(account, person)),
    ordersListWithResampleConfig: page.map((order) => ({ id: order.id, ...choices(order) })),
  };
}

export function getDiagnosticOrdersListByParentOrderID(
  _: unknown,
  { parentOrderID }: { parentOrderID: string },
  context: Context,
) {
  // Called for its refusal alone: an unknown order throws here instead of giving an empty list.
  ownOrder(context, parentOrderID);
  // Unlike `ordersOf`, this also finds bookings that have no events yet.
  const orders = bookedTogether(signedIn(context), parentOrderID);
  return {
    ordersCount: orders.length,
    ordersList: orders.map((order) => orderRecord(originOf(context), order)),
  };
}

const details = (context: Context, order: Order) => ({
  ordersList: orderRecord(originOf(context), order),
  ...choices(order),
});

export const getDiagnosticOrderDetails = (
  _: unknown,
  { diagnosticOrderId }: { diagnosticOrderId?: string | null },
  context: Context,
) => details(context, ownOrder(context, diagnosticOrderId));

/** A number that is none of the user's orders is no failure: links bring any. */
export function getDiagnosticOrderDetailsByDisplayID(
  _: unknown,
  { displayId }: { displayId: number },
  context: Context,
) {
  const order = ordersOf(signedIn(context)).find(({ number }) => number === displayId);
  return order ? details(context, order) : { ordersList: null };
}

type HomeArguments = { mobileNumber: string; skip?: number | null; take?: number | null };

/**
 * Without `take` three orders are returned, so a `skip` of 3 gives the fourth to the sixth.
 */
const homeOrders = ({ skip, take }: HomeArguments, context: Context, orders: Order[]) =>
  orders.slice(skip ?? 0, (skip ?? 0) + (take ?? 3)).map((order) => orderRecord(originOf(context), order));

/** The next visit first. */
export const getDiagnosticOpenOrdersList = (_: unknown, given: HomeArguments, context: Context) => ({
  openOrders: homeOrders(
    given,
    context,
    ordersOf(ownMobile(context, given.mobileNumber))
      .filter((order) => !isOver(order))
      .toSorted((a, b) => a.at - b.at),
  ),
});

/**
 * Cancelled orders and those whose payment failed count as closed too.
 */
export const getDiagnosticClosedOrdersList = (_: unknown, given: HomeArguments, context: Context) => ({
  closedOrders: homeOrders(given, context, ordersOf(ownMobile(context, given.mobileNumber)).filter(isOver)),
});
