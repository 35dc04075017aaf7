/*
 * Turns a finished lab test payment into events for CleverTap, Firebase and AppsFlyer. For a new
 * order, one Purchase object is handed to three exported functions: two post to CleverTap, and the
 * third goes through firePurchaseEvent to Firebase and AppsFlyer. Tests added to an existing order
 * skip CleverTap here and use firePurchaseEvent alone, so both kinds of sale have the same shape
 * there. The payment supplies tests, patient and prices as the back end has them, while ids, dates
 * and the sale value come from the params the page was opened with.
 */
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Maybe } from '@/common/maybe';
import { AppConfig, AppEnv } from '@/config/AppConfig';
import { CleverTapEventName } from '@/helpers/analytics/names';
import type { Profile } from '@/helpers/analytics/people';
import {
  postAppsFlyerEvent,
  postCleverTapChargedEvent,
  postCleverTapEvent,
  postFirebaseEvent,
} from '@/helpers/analytics/senders';
import { getAge } from '@/helpers/dates';
import { storage } from '@/platform/storage';
import {
  boughtItems,
  testsOf,
  type ChangedOrder,
  type LabTestResultParams,
  type PaidTest,
  type Payment,
} from './model';

type Purchase = {
  params: LabTestResultParams;
  payment: Payment;
  /** What the user owes for the order, less what the bank gave. */
  amount: number;
  /** What members saved, in rupees. */
  savings: number;
  /** What the order saved altogether. */
  cartSavings: number;
  /** What members earned, in health credits. */
  cashback: number;
  /**
   * Also true when the membership is being bought with this very order, which sets it apart from
   * isSubscribed.
   */
  isMember: boolean;
  /** Whether the membership was there before the order. */
  isSubscribed: boolean;
  /** The price of the plan that the user holds, if none was bought with the order. */
  planPrice: unknown;
  city: string;
};

/**
 * Each field is optional because the payment reference is merely cast to this type; nothing checks
 * it at run time.
 */
type PlanPayment = { purchase_via_HC?: boolean; HC_used?: number; selling_price?: number };

const planPaymentIn = ({ plan }: Payment) => (plan?.payment_reference ?? {}) as PlanPayment;

/**
 * Held credits win over those spent on the plan, and the two are not added up. With heldCredits 30
 * and HC_used 50 the result is 30; with heldCredits 0 it is 50 if purchase_via_HC is set, and
 * otherwise 0.
 */
function creditsIn(payment: Payment) {
  const { purchase_via_HC, HC_used = 0 } = planPaymentIn(payment);
  return payment.heldCredits || (purchase_via_HC ? HC_used : 0);
}

/** The main order, to which the orders of the other patients belong. */
const mainOrderOf = ({ orders }: Payment) =>
  orders.find(({ id }) => id === orders[0]?.parentOrderId) ?? orders[0];

/**
 * A test can carry several prices; the one whose groupPlan equals the test's own counts. Without a
 * match the list price is 0, which lowers the sums built on it instead of making them NaN.
 */
const listPriceOf = ({ pricingObj, groupPlan }: PaidTest) =>
  pricingObj?.find((price) => price?.groupPlan === groupPlan)?.mrp ?? 0;

/** The operator's reports expect 100 on top for each order. */
const reportedCashback = ({ orders }: Payment) =>
  orders.length * Math.round((orders[0]?.totalOrvanaCashback ?? 0) + 100);

const yesNo = (value: unknown) => (value ? 'Yes' : 'No');

/**
 * Sends nothing when the page was opened without eventAttributes. The number of patients is taken
 * from 'Order id': an array of three ids gives 3, a single id gives 1.
 */
export function DiagnosticOrderPlaced({ params, payment, ...purchase }: Purchase) {
  const { eventAttributes: order, isCOD } = params;
  if (!order) return;
  // Whichever screen opened the page, its naming of the ordered tests is accepted. The fallback to
  // an empty object leaves the item and patient fields undefined instead of throwing.
  const tests = params.verticalSpecificEventAttributes ?? params.verticalSpecificData ?? {};
  const mode = isCOD ? 'Cash' : 'Prepaid';
  const { DIAGNOSTIC_ORDER_PLACED, DIAGNOSTIC_ORDER_PLACED_QA } = CleverTapEventName;
  // The event name depends on the environment, so that orders from test builds stay out of the
  // production event.
  postCleverTapEvent(
    AppConfig.APP_ENV === AppEnv.PROD ? DIAGNOSTIC_ORDER_PLACED : DIAGNOSTIC_ORDER_PLACED_QA,
    {
      'Order id': order['Order id'],
      Pincode: order.Pincode,
      'Order amount': order['Order amount'],
      'Appointment Date': order['Appointment Date'],
      'Appointment time': order['Appointment time'],
      'Total items in order': order['Total items in order'],
      'No of patients': [order['Order id']].flat().length,
      'Payment Mode': mode,
      'Payment type': mode,
      'Orvana discount': purchase.isSubscribed ? purchase.savings : 0,
      'Orvana user': yesNo(purchase.isMember || params.isOrvanaAddedToCart),
      'Item Id': tests.itemId,
      'Item Name': tests.itemName,
      'Item Type': tests.itemType,
      'Item Price': tests.itemPrice,
      'Patient Name': tests.patientName,
      'Patient Uhid': tests.patientUhid,
      'Patient Gender': tests.patientGender,
      'Patient Age': tests.patientAge,
      City: purchase.city,
      Source: 'App',
      'Coupon code': mainOrderOf(payment)?.couponCode || '',
      // The operator's reports expect the savings and the cashback under these names.
      'Orvana cashback': purchase.cartSavings,
      'HCs used': purchase.cashback,
    },
  );
}

/**
 * What a new order and a change have in common. The value is passed in rather than summed from the
 * tests, so it need not equal the item prices added up.
 */
type Sale = {
  orderId: Maybe<string>;
  value: number;
  tests: readonly Pick<PaidTest, 'itemId' | 'itemName' | 'price'>[];
  patient: Maybe<Profile>;
};

/**
 * Repeated tests are merged first: the same itemId ordered for two patients becomes one item with
 * quantity 2, at the price of its first occurrence.
 */
function firePurchaseEvent({ orderId, value, tests, patient }: Sale) {
  const bought = boughtItems(tests);
  const currency = 'INR';
  // Positions are counted from 1, in the order in which the tests first occur.
  const items = bought.map(({ itemName, itemId, price, quantity }, index) => ({
    item_name: itemName,
    item_id: itemId,
    price,
    item_category: 'Diagnostics',
    item_variant: 'HC',
    index: index + 1,
    quantity,
    currency,
  }));
  postFirebaseEvent('diagnostics_order_placed', {
    transaction_id: orderId,
    currency,
    value,
    items,
    shipping: 0,
  });
  // Firebase gets the same sale under a second name, with the same id, value and items.
  postFirebaseEvent('purchase', { currency, items, transaction_id: orderId, value, LOB: 'Diagnostics' });
  // AppsFlyer takes parallel lists: position n in each describes the same item, so all of them
  // must be mapped from bought in the same order.
  postAppsFlyerEvent('purchase', {
    af_content: bought.map(({ itemName }) => itemName),
    af_content_id: bought.map(({ itemId }) => itemId),
    af_price: bought.map(({ price }) => price),
    af_category: bought.map(() => 'Diagnostics'),
    item_variant: bought.map(() => 'HC'),
    af_quantity: bought.map(({ quantity }) => quantity),
    af_revenue: value,
    af_currency: currency,
    af_order_id: orderId,
    af_customer_user_id: patient?.id,
  });
}

/**
 * Joins the tests of all patients into one sale, which is what lets firePurchaseEvent count a test
 * across patients.
 */
export function newOrderSold({ params, payment }: Purchase, patient: Maybe<Profile>) {
  firePurchaseEvent({
    orderId: params.orderDetails.orderId,
    value: params.orderDetails.amount ?? 0,
    tests: payment.orders.flatMap(testsOf),
    patient,
  });
}

/** Reports only the added tests: the others were reported when the order was placed. */
export function changeSold(
  { orderDetails }: LabTestResultParams,
  changed: ChangedOrder,
  patient: Maybe<Profile>,
) {
  // The changed order also holds the tests from before. Those that came with this change carry its
  // id as editOrderID.
  const tests = testsOf(changed).filter(({ editOrderID }) => editOrderID === orderDetails.orderId);
  firePurchaseEvent({
    orderId: orderDetails.orderId,
    value: orderDetails.amount ?? 0,
    tests,
    patient,
  });
}

/**
 * Unlike DiagnosticOrderPlaced, this still reports when eventAttributes are missing; the fields
 * read from them are then undefined.
 */
export async function labTestsCharged({ params, payment, amount, ...purchase }: Purchase) {
  const { eventAttributes: order = {}, isCOD } = params;
  const main = mainOrderOf(payment);
  const patient = main?.patientObj;
  const tests = payment.orders.flatMap(testsOf);
  const listPrice = sumBy(tests, listPriceOf);
  // With a plan in the payment its selling price is used, or 0 if that is unknown. The price of a
  // plan already held is reported separately and does not enter the discount.
  const boughtPlan = payment.plan ? (planPaymentIn(payment).selling_price ?? 0) : 0;
  const collection = main?.collectionCharges ?? 0;
  // What is left after health credits. With a list price of 1500, a plan of 99, collection charges
  // of 50, an amount of 1000 and credits of 200, paid is 800 and Discount_amount is 1500 + 99 + 50
  // - 800 = "849.00".
  const paid = amount - creditsIn(payment);
  // A failed read gives null, so that a storage error costs the event one field and not the whole
  // event.
  const userType = await storage.get('diagnosticUserType').catch(() => null);
  postCleverTapChargedEvent(
    {
      Transaction_Id: params.paymentId,
      LOB: 'Diagnostics',
      'Orvana Member': yesNo(purchase.isMember),
      'Orvana Membership Value': payment.plan ? boughtPlan : purchase.planPrice,
      'Coupon Applied': main?.couponCode,
      'Customer ID': main?.patientId,
      Discount_amount: (listPrice + boughtPlan + collection - paid).toFixed(2),
      'Orvana Discount': purchase.savings,
      'Orvana Cashback': isCOD ? 0 : reportedCashback(payment),
      Total_quantites_in_cart: tests.length,
      Total_items_in_cart: order['Total items in order'],
      Amount: amount,
      'Payment Instrument': payment.instrument,
      'Payment Mode': payment.method,
      Grand_Total: listPrice,
      Pincode: order.Pincode,
      Net_amount: Math.abs(paid),
      'Net after discount': amount,
      'Service Area': main?.city,
      City: main?.city,
      'Shipping Charges': collection,
      'Order Status': main?.orderStatus,
      'User Type': userType,
      'Appointment Date': order['Appointment Date'],
      'Appointment time': order['Appointment time'],
      'Patient Age': getAge(patient?.dateOfBirth),
      'Patient UHID': patient?.uhid,
      'Patient Gender': patient?.gender,
      'Patient Name': `${patient?.firstName ?? ''} ${patient?.lastName ?? ''}`,
    },
    boughtItems(tests).map((item) => ({
      SKUID: item.itemId,
      Name: item.itemName,
      MRP: listPriceOf(item),
      Price: item.price,
      productType: item.diagnostics?.itemType,
      'Item Quantity': item.quantity,
    })),
  );
}
