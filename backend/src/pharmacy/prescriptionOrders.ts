/*
 * Turns uploaded prescriptions into pharmacy orders, by two resolvers that share
 * orderPrescription. saveMedicineOrderV3 takes the prescriptions from the patient's cart,
 * savePrescriptionMedicineOrderOMS a comma-separated list of file addresses. Both first look for
 * an order that an earlier, identical request has made: the one by the cart's revision, the other
 * by the files of recent orders. Only when there is none does orderPrescription fill in the lines
 * and amounts, keep the order and send the text message. Missing files or a missing address come
 * back as an answer with code 400, while a wrong cart type is thrown.
 */
import { randomUUID } from 'node:crypto';
import { ownAddress } from '../account/addresses.ts';
import { findingsFor } from '../consultations/findings.ts';
import type { Account, Person } from '../core/accounts.ts';
import { ownPerson, signedIn, type Context } from '../core/context.ts';
import { MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { sumOf } from '../core/money.ts';
import { send } from '../core/outbox.ts';
import { cartOf, prescriptionsFor, type Cart } from './cart.ts';
import { priceCart } from './cartAnswer.ts';
import { productOf } from './catalogue.ts';
import { isServed, prescriptionArrival, storeOf } from './delivery.ts';
import { hasBeen, journeyFrom, keepOrders, newOrder, ordersOf, type Order } from './orders.ts';

/**
 * Fills in what an upload leaves open, then lays the given fields over it. As they are spread
 * last, a key in given wins over the default, even where its value is undefined. Without a
 * delivery type the journey is that of an upload.
 */
function orderPrescription(account: Account, patient: Person, given: Partial<Order>) {
  // The pharmacist reads on every prescription what doctors usually write.
  const lines = findingsFor(patient).medicines.map((line) => {
    // Relies on the catalogue holding what the findings name; a product that is missing there
    // would throw at its selling price.
    const product = productOf(line.product)!;
    return { product, quantity: 1, unitPrice: product.sellingPrice };
  });
  const order = newOrder(account, patient, {
    type: 'UPLOAD_PRESCRIPTION',
    promisedAt: prescriptionArrival(given.address?.zipcode).getTime(),
    store: storeOf(given.address?.zipcode),
    lines,
    productDiscount: sumOf(lines, ({ product, unitPrice }) => product.price - unitPrice),
    amount: sumOf(lines, ({ unitPrice }) => unitPrice),
    events: journeyFrom(given.delivery === 'STORE_PICKUP' ? 'pickup' : 'uploaded', Date.now()),
    ...given,
  });
  // Kept before the message goes out, so that the number in the text belongs to an order that can
  // be found.
  keepOrders(account, [order]);
  send(account.mobile, {
    channel: 'sms',
    text: `Velora Pharmacy: we have received your prescription for order #${order.number}.`,
  });
  return order;
}

type V3Input = {
  medicineOrderInput?: { patientId: string; cartType: string; customerComment?: string | null } | null;
};

/** The latest order of a cart's prescriptions, and the state in which it left the cart. */
const latest = new WeakMap<Cart, { order: Order; revision: number }>();

/**
 * Gives the first thing that stands in the way, or undefined when the order can go ahead. The
 * address has to be checked for presence before its zipcode is read.
 */
const obstacle = (prescriptions: Cart['prescriptions'], address: Order['address']) => {
  if (!prescriptions.length) return 'Please upload a prescription.';
  if (!address) return 'Please select a delivery address.';
  if (!isServed(address.zipcode)) return 'We do not deliver to this address yet. Please choose another one.';
  return undefined;
};

/** Orders what the prescriptions of the cart name. Who asks again, nothing having changed, is told the same order. */
export function saveMedicineOrderV3(_: unknown, { medicineOrderInput: input }: V3Input, context: Context) {
  // An input that is null ends here too, which lets the lines below read its fields.
  if (input?.cartType !== 'UPLOAD_PRESCRIPTION') throw refuse('INVALID_CART_TYPE');
  const account = signedIn(context);
  const patient = ownPerson(context, input.patientId);
  const cart = cartOf(account, patient.id);
  const before = latest.get(cart);
  // A repeated request finds the revision that the order left behind. If the cart was at 4,
  // ordering takes it to 5 and remembers 5, so a request at 5 gets that order and one at 6 makes a
  // new one.
  let order = before?.revision === cart.revision ? before.order : undefined;
  if (!order) {
    const { address } = priceCart(context, cart);
    const prescriptions = prescriptionsFor(account, patient, cart);
    const reason = obstacle(prescriptions, address);
    // Nothing in the cart has changed up to here, so the customer can mend the matter and ask
    // again.
    if (reason) return { errorCode: 400, errorMessage: reason, data: null };
    order = orderPrescription(account, patient, {
      address,
      prescriptions: prescriptions.map(({ fileUrl, lumyxFileId }) => ({ fileUrl, lumyxFileId })),
      comment: input.customerComment ?? '',
      prescriptionOption: (input.customerComment ?? '').split(',')[0],
    });
    cart.prescriptions = [];
    cart.revision += 1;
    // Remembered after the increment: with the revision from before it, the comparison above would
    // fail for the very next request.
    latest.set(cart, { order, revision: cart.revision });
  }
  return {
    errorCode: null,
    errorMessage: '',
    data: {
      transactionId: order.transactionId,
      orders: [{ id: order.id, orderAutoId: order.number, estimatedAmount: 0 }],
      isSubstitution: false,
      isCodEligible: true,
      codMessage: '',
      paymentOrderId: null,
    },
  };
}

/** The order that a request made before its answer was lost: the same files within some minutes. */
const sentBefore = (account: Account, patient: Person, files: string[]) =>
  ordersOf(account, patient.id).find(
    (order) =>
      order.type === 'UPLOAD_PRESCRIPTION' &&
      order.createdAt > Date.now() - 10 * MINUTE &&
      !hasBeen(order, 'CANCELLED') &&
      order.prescriptions.map(({ fileUrl }) => fileUrl).join() === files.join(),
  );

/**
 * Splitting an empty text gives one empty part, which would count as a file; the filter makes it
 * an empty list.
 */
const parts = (text: string | null | undefined) => (text ?? '').split(',').filter(Boolean);

type OmsInput = {
  prescriptionMedicineOMSInput?: {
    patientId: string;
    medicineDeliveryType: Order['delivery'];
    shopId?: string | null;
    patinetAddressId?: string | null;
    prescriptionImageUrl?: string | null;
    lumyxPrescriptionFileId?: string | null;
    prescriptionOptionSelected?: string | null;
    durationDays?: number | null;
  } | null;
};

export function savePrescriptionMedicineOrderOMS(
  _: unknown,
  { prescriptionMedicineOMSInput: input }: OmsInput,
  context: Context,
) {
  const patient = ownPerson(context, input?.patientId);
  const files = parts(input?.prescriptionImageUrl);
  // Testing the input as well narrows its type for the lines below.
  if (!input || !files.length)
    return { status: null, errorCode: 400, errorMessage: 'Please upload a prescription.' };
  const ids = parts(input.lumyxPrescriptionFileId);
  const address = input.patinetAddressId ? ownAddress(context, input.patinetAddressId) : null;
  // A delivery to the home needs an address; any other kind needs a shop, and lacks it with the
  // same message.
  if (input.medicineDeliveryType === 'HOME_DELIVERY' ? !address : !input.shopId)
    return { status: null, errorCode: 400, errorMessage: 'Please select a delivery address.' };
  const account = signedIn(context);
  // The files are compared in their order, so a,b and b,a are two requests. A cancelled order does
  // not count, which lets the same files be ordered again at once.
  const same = sentBefore(account, patient, files);
  // File addresses and file ids are paired by position: with two files and one id, the second file
  // gets a random one. The comment joins option and days, as in "Call me,30", the form from which
  // saveMedicineOrderV3 takes the option before the comma.
  const order =
    same ??
    orderPrescription(account, patient, {
      address,
      delivery: input.medicineDeliveryType,
      prescriptions: files.map((fileUrl, at) => ({ fileUrl, lumyxFileId: ids[at] ?? randomUUID() })),
      prescriptionOption: input.prescriptionOptionSelected ?? '',
      comment: [input.prescriptionOptionSelected, input.durationDays].filter(Boolean).join(','),
    });
  return {
    status: 'PRESCRIPTION_UPLOADED',
    orderId: order.id,
    orderAutoId: order.number,
    errorCode: null,
    errorMessage: null,
  };
}
