import type { Hono } from 'hono';
import { nameOf } from '../core/accounts.ts';
import { originOf, ownPerson, signedIn, type Context } from '../core/context.ts';
import { dayText, MINUTE } from '../core/dates.ts';
import { refuse } from '../core/errors.ts';
import { exactRupees } from '../core/money.ts';
import { paidLines } from '../core/paidRecord.ts';
import { pdfOf } from '../core/pdf.ts';
import { paidFor } from '../core/purchases.ts';
import { refundsFor } from '../core/refunds.ts';
import { cartOf, changeLines, changePrescriptions } from './cart.ts';
import { arrival, expressHours } from './delivery.ts';
import {
  billedAmount,
  billedLines,
  journeyFrom,
  ordersPlacedWith,
  ownOrder,
  statusOf,
  replaceAhead,
  type Order,
} from './orders.ts';
import { standingOf } from './standing.ts';

type PickupArguments = {
  alertMedicineOrderPickupInput?: { orderId: number; patientId?: string | null } | null;
};

/** Tells the pharmacy that somebody is coming for the order. */
export function alertMedicineOrderPickup(
  _: unknown,
  { alertMedicineOrderPickupInput: input }: PickupArguments,
  context: Context,
) {
  if (input?.patientId) ownPerson(context, input.patientId);
  const order = ownOrder(context, { number: input?.orderId });
  if (order.delivery !== 'STORE_PICKUP') throw refuse('NOT_A_PICKUP_ORDER');
  // Who says so has fetched the order some minutes later.
  if (!order.storeAlerted && standingOf(order) === 'awaited')
    order.events.push({
      status: 'PICKEDUP',
      at: Math.max(Date.now(), ...order.events.map(({ at }) => at)) + 2 * MINUTE,
    });
  order.storeAlerted = true;
  return { status: 'SUCCESS', message: 'The pharmacy has been informed.' };
}

type ReUploadArguments = {
  prescriptionInput?: {
    orderId: number;
    fileUrl?: string | null;
    lumyxPrescriptionFileId?: string | null;
  } | null;
};

/** Goes on with an order that waited for a readable prescription. */
export function reUploadPrescription(
  _: unknown,
  { prescriptionInput: input }: ReUploadArguments,
  context: Context,
) {
  const order = ownOrder(context, { number: input?.orderId });
  const files = (input?.fileUrl ?? '').split(',').filter(Boolean);
  const ids = (input?.lumyxPrescriptionFileId ?? '').split(',');
  if (!files.length || !order.wantsPrescriptionAgain || statusOf(order) !== 'ON_HOLD')
    return { success: false };
  order.prescriptions = files.map((fileUrl, at) => ({ fileUrl, lumyxFileId: ids[at] ?? '' }));
  order.wantsPrescriptionAgain = false;
  order.promisedAt = arrival(expressHours).getTime();
  // The order stays on hold until the pharmacy has looked at them.
  replaceAhead(order, journeyFrom('plain', Date.now() + MINUTE));
  return { success: true };
}

/**
 * Puts what was ordered, or the prescriptions that it was ordered by, back into the cart of the same patient. What is on
 * its way of orders that were placed together is not wanted twice.
 */
export function pharmaReOrder(_: unknown, { transactionId }: { transactionId: number }, context: Context) {
  const all = ordersPlacedWith(signedIn(context), transactionId);
  const settled = all.filter((order) => standingOf(order) !== 'awaited');
  const orders = settled.length ? settled : all;
  const [first] = orders;
  if (!first) throw refuse('INVALID_ORDER_ID');
  const cart = cartOf(first.account, first.patient.id);
  const isCart = first.type === 'CART_ORDER';
  if (isCart)
    changeLines(
      cart,
      orders.flatMap(({ lines }) =>
        lines
          .filter(({ product }) => product.price > 0) // Gifts come by themselves.
          .map(({ product, quantity }) => ({ medicineSKU: product.sku, quantity })),
      ),
    );
  else {
    const meta = { createdAt: new Date(first.createdAt).toISOString(), patientName: nameOf(first.patient) };
    changePrescriptions(
      cart,
      first.prescriptions.map((one) => ({ ...one, meta })),
    );
  }
  cart.revision += 1;
  return { success: true, isCart };
}

// Whoever holds the address of an invoice can read it, so it is not to be guessed: it ends in the order's id.
const invoices = new Map<string, Order>();

export function getMedicineOrderInvoice(_: unknown, { orderId }: { orderId: string }, context: Context) {
  const order = ownOrder(context, { id: orderId });
  if (standingOf(order) !== 'received') return { invoiceLink: null };
  invoices.set(order.id, order);
  return { invoiceLink: `${originOf(context)}/pharmacy/invoices/${order.id}.pdf` };
}

export function invoiceRoute(app: Hono) {
  app.get('/pharmacy/invoices/:name', (c) => {
    const order = invoices.get(c.req.param('name').replace(/\.pdf$/, ''));
    if (!order) return c.notFound();
    const { patient, store, purchase } = order;
    const share = String(order.number);
    const page = pdfOf([
      '# Velora Pharmacy: invoice',
      `${store.storename}, ${store.address}`,
      `Order #${order.number} of ${dayText(order.createdAt)}`,
      `Patient: ${nameOf(patient)}`,
      '',
      ...billedLines(order).map(
        ({ product, quantity, unitPrice }) =>
          `${quantity} x ${product.name}: ${exactRupees(quantity * unitPrice)} (MRP ${exactRupees(quantity * product.price)})`,
      ),
      '',
      `Delivery: ${exactRupees(order.deliveryCharges)}`,
      `Total: ${exactRupees(billedAmount(order))}`,
      ...paidLines(paidFor(purchase, share), refundsFor(purchase, share)),
    ]);
    return c.body(page, 200, { 'Content-Type': 'application/pdf' });
  });
}
