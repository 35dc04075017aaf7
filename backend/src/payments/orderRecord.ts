/*
 * Describes a payment order after or during payment, in two forms: a full record with
 * appointments, tests, medicines, membership, refunds and offers, and a shorter status for
 * medicines. Both start from the caller's payment order and derive their figures from its
 * purchases at the time of the call. The full record covers all purchases of the order, while the
 * status reads the plan and amount from the first one.
 */
import { appointmentsOf, toPay } from '../consultations/appointments.ts';
import type { Account } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { creditsHeldFor } from '../core/healthCredits.ts';
import { givenIn } from '../core/ledger.ts';
import { round } from '../core/money.ts';
import { paidFor, standingOf, type Purchase } from '../core/purchases.ts';
import { isBack, refundsFor } from '../core/refunds.ts';
import { boughtRecord, boughtWith } from '../membership/subscriptions.ts';
import { planShare } from '../pharmacy/orderRecord.ts';
import { ordersPaidBy } from '../pharmacy/orders.ts';
import { substitutionFor } from '../pharmacy/substitution.ts';
import { customerIdOf } from './customers.ts';
import { dueOf, paidWith, totalOf, type PaymentOrder } from './orderAmounts.ts';
import { ownPaymentOrder } from './paymentOrders.ts';

const orderIdsOf = (purchases: readonly Purchase[], line: Purchase['businessLine']) =>
  purchases.filter(({ businessLine }) => businessLine === line).flatMap(({ orderIds }) => orderIds);

/**
 * The result follows the order of the account's appointments, not that of the ids, and an id
 * without an appointment is left out.
 */
const appointmentsIn = (account: Account, ids: string[]) =>
  appointmentsOf(account)
    .filter(({ id }) => ids.includes(id))
    .map((appointment) => {
      // A booking for BOTH modes has no single fee to look up, so its own price serves as the
      // actual one. While nothing has been paid, the 0 falls through to what is still to pay.
      const { displayId, doctor, mode, costs } = appointment;
      return {
        displayId,
        amountBreakup: {
          actual_price: mode === 'BOTH' ? costs.price : doctor.fees[mode],
          slashed_price: costs.price,
          couponCode: costs.couponCode,
          final_paid_amount: givenIn(paidFor(appointment.purchase)) || toPay(appointment),
        },
      };
    });

/**
 * Refunds of nothing are dropped. One that is not back yet shows as PENDING, and both times are
 * that of the refund itself.
 */
const refundsOf = (purchases: readonly Purchase[]) =>
  purchases
    .flatMap((purchase) => refundsFor(purchase))
    .filter(({ amount }) => amount > 0)
    .map((refund) => ({
      status: isBack(refund) ? 'SUCCESS' : 'PENDING',
      unique_request_id: refund.id,
      sent_to_gateway: true,
      initiated_by: 'API',
      created_at: refund.at,
      updated_at: refund.at,
      amount: refund.amount,
    }));

/**
 * An order has at most one offer, so the list holds one entry or none. The share becomes a
 * percentage: 0.25 is told as 25.
 */
function offersOf({ offer }: PaymentOrder) {
  if (!offer) return [];
  const { code, title, description, share } = offer.offer;
  return [
    {
      offer_code: code,
      offer_description: { offer_code: code, title, description },
      benefits: [{ amount: offer.amount, calculation_info: { value: share * 100 } }],
    },
  ];
}

export function getOrderInternal(_: unknown, { order_id }: { order_id: string }, context: Context) {
  const order = ownPaymentOrder(context, order_id);
  const { id, account, purchases, instrument } = order;
  const paid = paidWith(order);
  const medicines = orderIdsOf(purchases, 'pharma');
  // Not every purchase has testOrders, so a missing one adds nothing; with no tests at all the
  // record carries null.
  const tests = purchases.flatMap(({ testOrders }) => testOrders?.() ?? []);
  // Takes the first membership bought with the order; without one, plan is undefined and the
  // subscription details are null.
  const [plan] = boughtWith(order);
  return {
    id,
    payment_order_id: id,
    encrypted_payment_order_id: id,
    customer_id: customerIdOf(account),
    payment_status: order.status,
    payment_method: instrument?.method,
    payment_method_type: instrument?.type,
    // A payment link asks for what is left to pay.
    total_amount: order.status === 'TXN_SUCCESS' ? totalOf(order) : dueOf(order),
    txn_id: order.transactionId,
    card: instrument?.cardType ? { card_type: instrument.cardType } : null,
    AppointmentDetails: appointmentsIn(account, orderIdsOf(purchases, 'consult')),
    DiagnosticsPaymentDetails: tests.length ? { ordersList: tests } : null,
    PharmaOrderDetails: {
      medicineOrderDetails: medicines.map((number) => ({ orderAutoId: Number(number) })),
    },
    SubscriptionOrderDetails: plan ? boughtRecord(context, plan) : null,
    internal_orders: [
      {
        health_credits_redeemed: paid.credits,
        health_credits: { health_credits_blocked: round(paid.credits + creditsHeldFor(account, id)) },
      },
    ],
    refunds: refundsOf(purchases),
    offers: offersOf(order),
  };
}

type StatusArguments = { paymentOrderId?: string | null };

export function pharmaPaymentStatusV2(_: unknown, { paymentOrderId }: StatusArguments, context: Context) {
  const { account, id, purchases, status, instrument } = ownPaymentOrder(context, paymentOrderId);
  const orders = ordersPaidBy(account, id);
  // The assertions below rely on an order having at least one purchase.
  const [purchase] = purchases;
  const payment = purchase!.payment;
  const bought = purchase!.shares.find(({ orderId }) => orderId === planShare);
  // The plan counts as bought while its share of the purchase still stands; once that share is
  // gone, the answer says that no plan was purchased.
  const plan = bought && standingOf(purchase!, bought) !== 'gone' ? purchase!.membershipPlan : undefined;
  // Once something was given, the credits are taken off: 500 with 100 in credits tells 400, and a
  // payment wholly in credits tells 0. Before that, the full amount of the purchase is told.
  const paid = paidFor(purchase);
  return {
    paymentRefId: id,
    bankTxnId: payment?.reference,
    // Without the health credits.
    amountPaid: givenIn(paid) ? round(givenIn(paid) - paid.credits) : purchase!.amount,
    paymentStatus: status,
    paymentDateTime: payment?.at,
    paymentMode: instrument?.type,
    paymentMethod: instrument?.method,
    // Whoever has answered is not asked again.
    ...substitutionFor(orders.filter(({ substitution }) => !substitution)),
    planPurchaseDetails: {
      planPurchased: !!plan,
      totalCashBack: round(orders.reduce((sum, { cashback }) => sum + cashback.orvana + cashback.coupon, 0)),
      planValidity: plan ? planValidity(plan) : null,
    },
  };
}

/**
 * An id of orvana-6 gives "6 months". The constant may stand below its use because it is read when
 * a request runs, after the module has loaded.
 */
const planValidity = (subPlanId: string) => `${subPlanId.replace('orvana-', '')} months`;
