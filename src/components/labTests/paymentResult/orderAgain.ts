/*
 * Repeats a failed lab test order and prepares the params for paying it. Control runs in a fixed
 * order: settle the membership plan, save the new or changed order, add up the lines, then create
 * the payment order from them. Both kinds of order come back as Ordered, so the steps after saving
 * need not know which it was. Each step awaits the one before and throws on failure, so no payment
 * order is created for an order that was not saved.
 */
import { compact } from 'es-toolkit/array/compact';
import { inTime } from '@/common/inTime';
import { createInternalOrder, createUserSubscriptionCall } from '@/components/shared/payment/calls';
import type { OrderDetails, PaymentParams } from '@/components/shared/payment/types';
import { AppConfig } from '@/config/AppConfig';
import { diagnosticSaveBookHcCollectionV2, saveModifyOrder } from '@/graphql/calls/labTestOrders';
import type { VeloraClient } from '@/graphql/client/client';
import { storeCode } from '@/graphql/thisDevice';
import type { JsonRecord, Patient } from '@/providers/appCommonValues';
import type { PlanInCart } from '@/providers/diagnosticsCartValues';
import {
  confirmFullPrice,
  OrderRefused,
  planStillNeeded,
  type FailedPayment,
} from '@/components/shared/payment/orderAgain';
import { refusalOf } from '../checkout/placing/refusal';

/**
 * One payable entry of the payment order: either a patient's tests or the plan.
 */
type Line = { order_id: string; amount: number; patient_id?: string | null };
/**
 * The lines go into the payment; the details replace the ids of the failed order.
 */
type Ordered = { lines: Line[]; details: OrderDetails };

/**
 * Places the lab tests again, or changes their order again, under a new payment order. One that was placed without
 * an answer is replaced by the next one.
 */
export async function onRetryDiagPayment(
  client: VeloraClient,
  failed: FailedPayment,
): Promise<PaymentParams> {
  const { modifiedOrder, selectedOrvanaPlan, paymentId, customerId, orderDetails } = failed;
  const plan = await planStillNeeded(client, selectedOrvanaPlan);
  // Either undefined or a list of one line, which lets the code below leave the subscription out
  // altogether when no plan is needed.
  const subscription = plan && [await planLine(client, plan, failed.currentPatient)];
  // The saved input of the failed attempt is sent again. Its type is merely asserted here, by
  // whether an order was being modified; the helpers check that it exists.
  const { lines, details } = modifiedOrder
    ? await retryModifiedDiagOrder(client, modifiedOrder, orderDetails.input as ChangeInput | undefined)
    : await retryNewDiagOrder(client, orderDetails.input as NewInput | undefined);
  // Test lines of 600 and 400 with a plan of 99 give 1099. The same sum is sent to the back end
  // and returned for the payment, so the two agree.
  const amount = [...lines, ...(subscription ?? [])].reduce((sum, line) => sum + line.amount, 0);
  const created = await inTime(
    createInternalOrder(client, {
      order: {
        orders: { diagnostics: lines, ...(subscription && { subscription }) },
        total_amount: amount,
        previous_payment_order_id: paymentId,
      },
    }),
    'Making the payment',
  );
  // A missing success flag is accepted as long as there is an id; an explicit false is a failure
  // even with one.
  if (created?.success === false || !created?.payment_order_id)
    throw new Error('Error While Creating Order ID');
  // Spread order matters: the new ids and amount override the old ones, while the original input
  // stays in orderDetails, where a further retry looks for it.
  return {
    paymentId: created.payment_order_id,
    amount,
    businessLine: 'diagnostics',
    customerId,
    orderDetails: { ...orderDetails, ...details, amount },
    modifiedOrder,
    eventAttributes: {},
    isOrvanaAddedToCart: plan !== undefined,
  };
}

/** The plan that was bought with the order is still to be paid: the order stands on its prices. */
const planLine = async (client: VeloraClient, plan: PlanInCart, buyer?: Patient): Promise<Line> => ({
  order_id: plan.boughtAs ?? (await buyPlan(client, plan, buyer)),
  amount: Number(plan.currentSellingPrice),
  patient_id: buyer?.id,
});

/**
 * Reached when the plan has no boughtAs id. The returned id becomes the order_id of the plan's
 * line, so an answer without one must throw.
 */
async function buyPlan(client: VeloraClient, plan: PlanInCart, buyer?: Patient) {
  const bought = await inTime(
    createUserSubscriptionCall(client, {
      userSubscription: {
        mobile_number: buyer?.mobileNumber ?? '',
        plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
        sub_plan_id: plan.subPlanId,
        storeCode,
        transaction_date_time: new Date().toISOString(),
      },
    }),
    'Buying the plan again',
  );
  const id = bought?.response?._id;
  if (!id) throw new Error('Unable to create user subscription');
  return id;
}

type ChangeInput = Parameters<typeof saveModifyOrder>[1];

async function retryModifiedDiagOrder(
  client: VeloraClient,
  order: JsonRecord,
  input: ChangeInput | undefined,
): Promise<Ordered> {
  if (!input) throw new Error('Diagnostic Update Order Details are not available');
  // Without a subscription in the input the full price has to be confirmed first. This is awaited
  // before saving, so a rejection leaves the order unchanged.
  if (!input.userSubscriptionId) await confirmFullPrice(client);
  const { data } = await inTime(saveModifyOrder(client, input), 'Changing the order again');
  const changed = data.saveModifyDiagnosticOrder;
  if (changed?.status === false || !changed?.orderId)
    throw new Error('Error While Updating Order of Diagnostics');
  const { orderId, displayId } = changed;
  // A change concerns one patient and so gives one line. Its amount comes from the input that was
  // sent, not from the answer.
  const line = {
    order_id: orderId,
    amount: input.amountToPay ?? 0,
    patient_id: order.patientId as string | undefined,
  };
  return { lines: [line], details: { orderId, displayId } };
}

type NewInput = Parameters<typeof diagnosticSaveBookHcCollectionV2>[1];

/**
 * Gives one line for each patient's order, with the amounts the back end answered.
 */
async function retryNewDiagOrder(client: VeloraClient, input: NewInput | undefined): Promise<Ordered> {
  if (!input) throw new Error('Diagnostic Order Details are not available');
  if (!input.userSubscriptionId) await confirmFullPrice(client);
  const { data } = await inTime(diagnosticSaveBookHcCollectionV2(client, input), 'Ordering again');
  const orders = data.saveDiagnosticBookHCOrderv2?.patientsObjWithOrderIDs ?? [];
  if (!orders.length) throw new Error('Unable to book the order');
  // The status decides where there is one, otherwise the presence of an id. A status of false is a
  // refusal even with an orderID, while a null status with an orderID passes. One refused patient
  // stops the whole retry.
  if (orders.some((order) => !(order?.status ?? order?.orderID)))
    throw new OrderRefused(refusalOf(compact(orders)).message);
  const lines = orders.map((order) => ({
    order_id: order?.orderID ?? '',
    amount: order?.amount ?? 0,
    patient_id: order?.patientID,
  }));
  // The first order's ids stand for the booking as a whole; the list keeps the display id of each
  // patient's order.
  const details = {
    orderId: orders[0]?.orderID,
    displayId: orders[0]?.displayID,
    orders: orders.map((order) => ({ orderAutoId: order?.displayID })),
  };
  return { lines, details };
}
