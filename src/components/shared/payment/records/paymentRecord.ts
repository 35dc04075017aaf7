import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { PAYMENT_TXN_STATUS } from '@/config/strings/payments';
import { REFUND_STATUS, REFUND_STATUSES } from '@/graphql/enums/payments';
import type {
  CONSULT_ORDER_PAYMENT_DETAILS,
  PHARMACY_ORDER_PAYMENT_DETAILS,
} from '@/graphql/documents/payments/history';
import type { ResultOf } from '@/graphql/graphql';
import { getDate, instantRead } from '@/helpers/dates';
import { isOrder } from '@/helpers/orderStatus';
import { rupees, twoDecimals } from '@/helpers/money';
import { methodName } from '@/helpers/payments/methodName';
import { givenIn, paidForMedicines, paidForPlan, type PaidBy } from '@/helpers/payments/paidBy';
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
  /** What the user gave, or is still asked for, in rupees. For medicines health credits stand beside it. */
  amount: number;
  paid?: Maybe<PaidBy>;
  /** What went back, or is on its way, in rupees. */
  back?: number;
  reference: string;
};

/** The amount beside the state: of a refund what goes back. */
export const amountText = ({ amount, back }: Pick<PaymentRecord, 'amount' | 'back'>) =>
  rupees(back || amount);

type Refund = {
  refundStatus?: Maybe<string>;
  refundAmount?: Maybe<number>;
};
type MedicineRefund = Refund & {
  refundId?: Maybe<string>;
  txnTimestamp?: Maybe<string>;
  createdDate?: Maybe<string>;
};
type Payment = {
  paymentStatus?: Maybe<string>;
  paymentRefId?: Maybe<string>;
  amountPaid?: Maybe<number>;
  paid?: Maybe<PaidBy>;
};
type PlanPayment = { payment_status?: string; invoice_url?: string | null };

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
  const made = payment ? refunds.filter(isMade) : [];
  const state = refundState(made) ?? (isAnnounced ? 'refundInitiated' : paid);
  return {
    state,
    code: isRefund(state) ? PAYMENT_TXN_STATUS.REFUND : code,
    amount: payment?.amountPaid ?? 0,
    paid: payment?.paid,
    back: sumBy(made, ({ refundAmount }) => refundAmount ?? 0),
    reference: payment?.paymentRefId ?? '',
  } satisfies PaymentRecord;
}

export const isPlan = ({ orderType }: ConsultOrder) => orderType === 'SUBSCRIPTION';

export const planPaymentOf = ({ subscriptionOrderDetails: plan }: ConsultOrder) =>
  (plan?.payment_reference ?? {}) as PlanPayment;

function planPayment(order: ConsultOrder): Payment | undefined {
  const { subscriptionOrderDetails: plan, PaymentOrders: own } = order;
  if (!plan) return undefined;
  const { payment_status } = planPaymentOf(order);
  const paid = paidForPlan(plan);
  return {
    paymentStatus: payment_status || plan.status?.toUpperCase(),
    paymentRefId: own?.paymentRefId || plan._id,
    amountPaid: givenIn(paid),
    paid,
  };
}

/** `toldStatus`: what a message said that led to the order. */
export function consultPayment(order: ConsultOrder, toldStatus?: string): PaymentRecord {
  const { PaymentOrders: own, appointmentPayments, appointmentRefunds } = order;
  const payment = own?.paymentStatus ? own : appointmentPayments?.[0];
  return recordOf(
    isPlan(order) ? planPayment(order) : payment,
    firstFilled<Refund>(own?.refund, appointmentRefunds),
    toldStatus === PAYMENT_TXN_STATUS.REFUND,
  );
}

const DAY = 86_400_000;
const ended = ['CANCELLED', 'COMPLETED', 'NO_SHOW', 'CALL_ABANDON', 'PAYMENT_FAILED', 'PAYMENT_ABORTED'];

/** The doctor is still to call. One who is late has the day. */
export const isConsultAhead = (order: ConsultOrder) =>
  !isPlan(order) &&
  !ended.includes(order.status ?? '') &&
  instantRead(order.appointmentDateTime) > Date.now() - DAY;

type MedicinePayment = PaymentRecord & {
  /** How it was paid, in words. */
  mode: string;
  /** When the money went back. */
  refundedAt?: string | null;
};

/** Whoever brings an order takes the cash for it; for what never came nobody has paid. */
function cashState({ currentStatus }: MedicineOrder): PaymentState {
  if (isOrder('received', currentStatus)) return 'paid';
  const isOff = (['over', 'failed', 'cancelling'] as const).some((trait) => isOrder(trait, currentStatus));
  return isOff ? 'unpaid' : 'inCash';
}

export function medicinePayment(order: MedicineOrder): MedicinePayment {
  const { PaymentOrdersPharma: own, medicineOrderPayments, currentStatus, estimatedAmount } = order;
  const first = medicineOrderPayments?.[0];
  const payment = own?.paymentStatus ? own : first;
  const refunds = isOrder('calledOff', currentStatus)
    ? firstFilled<MedicineRefund>(own?.refund, first?.medicineOrderRefunds)
    : [];
  const record = recordOf(payment, refunds);
  const refund = refunds.find(isMade);
  const state = record.state === 'inCash' ? cashState(order) : record.state;
  const price = estimatedAmount ?? 0;
  const paid = paidForMedicines({ ...first, ...payment });
  const amount = paid.money || twoDecimals(price - paid.healthCredits) || price;
  return {
    ...record,
    state,
    paid,
    amount: payment && state !== 'unpaid' ? amount : 0,
    reference: refund?.refundId || record.reference || first?.paymentRefId || '',
    mode: modeOf(payment, first?.paymentMode),
    refundedAt: refund?.txnTimestamp ?? refund?.createdDate,
  };
}

function modeOf(
  payment: Maybe<{ paymentMode?: Maybe<string>; paymentType?: Maybe<string> }>,
  kind: Maybe<string>,
) {
  const mode = payment?.paymentMode;
  if (!mode) return methodName(payment?.paymentType);
  return methodName(mode === 'CARD' && kind?.endsWith('_CARD') ? kind : mode);
}

/** An order without a date has none: the present moment would pass for one. */
export const momentOf = (date: Maybe<string>) => (date ? getDate(date) : '--');
