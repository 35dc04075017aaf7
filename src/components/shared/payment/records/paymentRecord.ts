import type { Maybe } from '@/common/maybe';
import { PaymentModes, TRANSACTION_STATUS_CODE } from '@/config/strings/payments';
import { PAYMENT_METHOD_TYPE } from '@/config/tables/paymentMethods';
import { REFUND_STATUS, REFUND_STATUSES } from '@/graphql/enums/payments';
import type {
  CONSULT_ORDER_PAYMENT_DETAILS,
  PHARMACY_ORDER_PAYMENT_DETAILS,
} from '@/graphql/documents/payments/history';
import type { ResultOf } from '@/graphql/graphql';
import { getDate } from '@/helpers/dates';
import { isOrder } from '@/helpers/orderStatus';
import { paymentStateOf, type PaymentState } from '@/helpers/payments/paymentStates';

type Present<Value> = NonNullable<Value>;
/** A consultation, or a membership plan, as the payment history has it. */
export type ConsultOrder = Present<
  Present<ResultOf<typeof CONSULT_ORDER_PAYMENT_DETAILS>['consultOrders']>['appointments']
>[number];
export type MedicineOrder = Present<
  Present<ResultOf<typeof PHARMACY_ORDER_PAYMENT_DETAILS>['pharmacyOrders']>['pharmaOrders']
>[number];

/** What became of the money of an order: the same on every page. */
export type PaymentRecord = {
  state: PaymentState;
  /** The back end's code, by which the ways on differ; one for all refunds. */
  code: string;
  /** In rupees; unknown where nobody has paid. */
  amount?: Maybe<number>;
  reference: string;
};

type Refund = { refundStatus?: Maybe<string> };
type MedicineRefund = Refund & {
  refundId?: Maybe<string>;
  txnTimestamp?: Maybe<string>;
  createdDate?: Maybe<string>;
};
type Payment = { paymentStatus?: Maybe<string>; paymentRefId?: Maybe<string>; amountPaid?: Maybe<number> };
type PlanPayment = { payment_status?: string; amount_paid?: number; invoice_url?: string | null };

/** Orders and the payment gateway each have words of their own. */
const refundStates: Record<string, PaymentState | undefined> = {
  [REFUND_STATUS.REFUND_SUCCESSFUL]: 'refunded',
  [REFUND_STATUSES.SUCCESS]: 'refunded',
  [REFUND_STATUS.REFUND_FAILED]: 'refundFailed',
  [REFUND_STATUSES.FAILURE]: 'refundFailed',
};
const notMade: Maybe<string>[] = [
  REFUND_STATUS.REFUND_REQUEST_NOT_RAISED,
  REFUND_STATUSES.REFUND_REQUEST_NOT_SENT,
];

export const refundStateOf = (status: Maybe<string>) => refundStates[status ?? ''] ?? 'refundInitiated';

const names: Record<string, string | undefined> = PAYMENT_METHOD_TYPE;

const isRefund = (state: PaymentState) => state.startsWith('refund');
const isMade = ({ refundStatus }: Refund) => !notMade.includes(refundStatus);
const firstFilled = <Item>(...lists: Maybe<readonly Item[]>[]) => lists.find((list) => list?.length) ?? [];

/** Of several refunds nothing final is told before all agree. */
function refundState(refunds: readonly Refund[]) {
  const [first, ...others] = new Set(refunds.map(({ refundStatus }) => refundStateOf(refundStatus)));
  return others.length ? 'refundInitiated' : first;
}

function recordOf(payment: Maybe<Payment>, refunds: readonly Refund[], wasToldOfRefund = false) {
  const code = payment?.paymentStatus || 'PENDING';
  const paid = paymentStateOf(code);
  // The message about a refund may come before its record.
  const isAnnounced = wasToldOfRefund && paid === 'paid' && refunds.length === 0;
  const state = (payment && refundState(refunds.filter(isMade))) ?? (isAnnounced ? 'refundInitiated' : paid);
  return {
    state,
    code: isRefund(state) ? TRANSACTION_STATUS_CODE.REFUND : code,
    amount: payment?.amountPaid,
    reference: payment?.paymentRefId ?? '',
  } satisfies PaymentRecord;
}

export const isPlan = ({ orderType }: ConsultOrder) => orderType === 'SUBSCRIPTION';

export const planPaymentOf = ({ subscriptionOrderDetails: plan }: ConsultOrder) =>
  (plan?.payment_reference ?? {}) as PlanPayment;

function planPayment(order: ConsultOrder): Payment | undefined {
  const { subscriptionOrderDetails: plan } = order;
  if (!plan) return undefined;
  const { payment_status, amount_paid } = planPaymentOf(order);
  return {
    paymentStatus: payment_status || plan.status?.toUpperCase(),
    paymentRefId: plan._id,
    amountPaid: amount_paid,
  };
}

/** `toldStatus`: what a message said that led to the order. */
export function getConsultPaymentSummary(order: ConsultOrder, toldStatus?: string): PaymentRecord {
  const { PaymentOrders: own, appointmentPayments, appointmentRefunds } = order;
  const payment = own?.paymentStatus ? own : appointmentPayments?.[0];
  return recordOf(
    isPlan(order) ? planPayment(order) : payment,
    firstFilled<Refund>(own?.refund, appointmentRefunds),
    toldStatus === TRANSACTION_STATUS_CODE.REFUND,
  );
}

type MedicinePayment = PaymentRecord & {
  /** How it was paid, in words. */
  mode: string;
  /** When the money went back. */
  refundedAt?: string | null;
};

export const medicinePaymentOf = ({ PaymentOrdersPharma: own, medicineOrderPayments }: MedicineOrder) =>
  own?.paymentStatus ? own : medicineOrderPayments?.[0];

export function medicinePayment(order: MedicineOrder, payment = medicinePaymentOf(order)): MedicinePayment {
  const { PaymentOrdersPharma: own, medicineOrderPayments, currentStatus, estimatedAmount } = order;
  const first = medicineOrderPayments?.[0];
  const refunds =
    currentStatus === 'CANCELLED'
      ? firstFilled<MedicineRefund>(own?.refund, first?.medicineOrderRefunds)
      : [];
  const record = recordOf(payment, refunds);
  const refund = refunds.find(isMade);
  // Whoever brings an order takes the cash for it.
  const isCashTaken = record.state === 'inCash' && isOrder('received', currentStatus);
  return {
    ...record,
    state: isCashTaken ? 'paid' : record.state,
    amount: payment ? record.amount || (estimatedAmount ?? 0) : 0,
    reference: refund?.refundId || record.reference,
    mode: modeOf(payment, first?.paymentMode),
    refundedAt: refund?.txnTimestamp ?? refund?.createdDate,
  };
}

function modeOf(
  payment: Maybe<{ paymentMode?: Maybe<string>; paymentType?: Maybe<string> }>,
  kind: Maybe<string>,
) {
  const mode = payment?.paymentMode;
  if (!mode) return payment?.paymentType ?? '';
  if (mode === 'CARD' && (kind === 'CREDIT_CARD' || kind === 'DEBIT_CARD')) return PaymentModes[kind];
  return names[mode] ?? '';
}

/** An order without a date has none: the present moment would pass for one. */
export const momentOf = (date: Maybe<string>) => (date ? getDate(date) : '--');
