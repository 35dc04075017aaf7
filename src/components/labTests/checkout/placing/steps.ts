/*
 * Makes the calls that place an order, from saving to payment. A booking or change is saved first,
 * and a plan bought if wanted; their numbers and amounts then go into `payFor`, which puts them
 * under one payment order. A change paid in cash goes on to `payCollector` with that payment
 * order's number. Refusals that the page can explain are returned as data, while an answer with
 * nothing to explain is thrown as a `SaveError`.
 */
import type { Maybe } from '@/common/maybe';
import { createUserSubscriptionCall } from '@/components/shared/payment/calls';
import { isCompleted } from '@/components/shared/payment/completeOrder';
import { openPayment } from '@/components/shared/payment/openPayment';
import { AppConfig } from '@/config/AppConfig';
import {
  diagnosticSaveBookHcCollectionV2,
  processDiagnosticsCODOrderV2,
  saveModifyOrder,
} from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import { holdOnce, noResult, SaveError, settle } from '@/helpers/settle';
import type { BookingInput, ChangeInput } from './inputs';
import type { BookingResult } from './refusal';

/** The tests of one patient, kept until they are paid for. */
export type SavedOrder = {
  id: string;
  displayId?: Maybe<string | number>;
  amount: number;
  patientId?: string;
};
/**
 * Either every order was saved or none is reported as saved; callers tell the two apart by the key
 * that is present.
 */
type Saving = { orders: SavedOrder[] } | { refusals: BookingResult[] };

/**
 * Gives the error back and leaves the `throw` to the caller, so TypeScript knows that the code
 * after it has a result.
 */
const refused = (what: string) => new SaveError('refused', `${what} was refused`);

type PlanPurchase = { subPlanId: Maybe<string>; mobileNumber: Maybe<string>; isRenewal: boolean };

/** Buys a membership plan, which is to be paid with the order, and gives its number. */
export const buyPlan = (client: VeloraClient, { subPlanId, mobileNumber, isRenewal }: PlanPurchase) =>
  holdOnce(async () => {
    const bought = await createUserSubscriptionCall(client, {
      userSubscription: {
        mobile_number: mobileNumber ?? '',
        plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
        sub_plan_id: subPlanId,
        storeCode,
        transaction_date_time: new Date().toISOString(),
        source_meta_data: { purchase_type: isRenewal ? 'renew' : 'first_time' },
      },
    });
    // Without a number the plan could not be listed in the payment order, so such an answer counts
    // as a refusal.
    if (!bought?.response?._id) throw refused('The plan');
    return bought.response._id;
  });

export const saveBooking = (client: VeloraClient, input: BookingInput): Promise<Saving> =>
  holdOnce(async () => {
    const { data } = await diagnosticSaveBookHcCollectionV2(client, input);
    const results = (data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? []).filter(
      (one) => one !== null,
    );
    // An empty list names no patient and no reason, so there is nothing to return as a refusal.
    if (!results.length) throw refused('The booking');
    // An explicit `status` decides; only a missing one leaves it to the order number. False with a
    // number is refused, null with a number is placed. One refusal returns all results, including
    // those of patients who were accepted.
    if (results.some(({ status, orderID }) => !(status ?? orderID))) return { refusals: results };
    return {
      orders: results.map(({ orderID, displayID, amount, patientID }) => ({
        id: orderID ?? '',
        displayId: displayID,
        amount: amount ?? 0,
        patientId: patientID ?? undefined,
      })),
    };
  });

export const saveChange = (
  client: VeloraClient,
  input: ChangeInput,
  patientId: Maybe<string>,
): Promise<Saving> =>
  holdOnce(async () => {
    const result = (await saveModifyOrder(client, input)).data.saveModifyDiagnosticOrder;
    // An answer without an order id is a refusal even if its status is not false. A missing answer
    // becomes an empty result, for which `refusalOf` has a general message.
    if (result?.status === false || !result?.orderId) return { refusals: [result ?? {}] };
    const { orderId: id, displayId } = result;
    // The amount is the one that was sent, as the answer is not read for it.
    return {
      orders: [{ id, displayId, amount: input.amountToPay ?? 0, patientId: patientId ?? undefined }],
    };
  });

type PaymentOrder = {
  orders: readonly SavedOrder[];
  plan?: { id: string; price: number; buyerId: Maybe<string> };
  /**
   * Passed on as given and not added up here, so the caller has to make it match the lines and the
   * plan.
   */
  total: number;
  customerId: Maybe<string>;
};

const lineOf = ({ id, amount, patientId }: SavedOrder) => ({
  order_id: id,
  amount,
  patient_id: patientId,
});
export const paymentLinesOf = (orders: readonly SavedOrder[]) => orders.map(lineOf);

/** Puts the orders, and the plan with them, under one payment order, and gives its number. */
export const payFor = (client: VeloraClient, { orders, plan, total, customerId }: PaymentOrder) =>
  openPayment(client, {
    orders: {
      diagnostics: paymentLinesOf(orders),
      ...(plan && { subscription: [{ order_id: plan.id, amount: plan.price, patient_id: plan.buyerId }] }),
    },
    total_amount: total,
    customer_id: customerId,
  });

/** Leaves the change of an order to be paid to the collector, as the order is. */
export const payCollector = (client: VeloraClient, { id, amount }: SavedOrder, paymentId: string) =>
  settle({
    send: async () => {
      const { data } = await processDiagnosticsCODOrderV2(client, [{ orderID: id, amount }]);
      const result = data.wrapperProcessDiagnosticHCOrderCOD?.result ?? [];
      // An explicit false is final and has to be checked first. An empty list or a missing status
      // leaves the outcome open, which `noResult` reports instead of a refusal.
      if (result.some((one) => one?.status === false)) throw refused('The change');
      if (!result.length || result.some((one) => !one?.status)) throw noResult();
      return true;
    },
    ask: () => isCompleted(client, paymentId),
    // Turns false into undefined, so "not completed" counts as no result rather than as an answer.
    resultIn: (isThere) => isThere || undefined,
  });
