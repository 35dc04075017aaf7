import { nameOf, type Account } from '../core/accounts.ts';
import type { Cart } from './cart.ts';
import { productOf } from './catalogue.ts';
import { hasBeen, ordersOf, type Order } from './orders.ts';

const prescriptionsOf = ({ prescriptions, createdAt, patient, lines }: Order) =>
  prescriptions.map(({ fileUrl, lumyxFileId }) => ({
    fileUrl,
    lumyxFileId,
    uhid: null,
    appointmentId: null,
    addedBy: 'AUTO_UPLOAD' as const,
    meta: {
      fileName: 'Rx.pdf',
      createdAt: new Date(createdAt).toISOString(),
      patientName: nameOf(patient),
      medicineNames: lines.flatMap(({ product }) => (product.needsPrescription ? product.name : [])),
    },
  }));

/**
 * Attaches the prescriptions by which the patient received the same medicines before. One that covers only a
 * part of the cart would let the rest pass without any.
 */
export function attachVerified(account: Account, cart: Cart) {
  const own = cart.prescriptions.filter(({ addedBy }) => addedBy === 'PATIENT');
  const before = ordersOf(account, cart.patientId).filter(
    (order) => order.prescriptions.length && hasBeen(order, 'DELIVERED'),
  );
  const covering = cart.lines
    .filter(({ sku }) => productOf(sku)?.needsPrescription)
    .map(({ sku }) => before.find(({ lines }) => lines.some(({ product }) => product.sku === sku)));
  const orders = covering.every(Boolean) ? [...new Set(covering)] : [];
  cart.prescriptions = [...orders.flatMap((order) => (order ? prescriptionsOf(order) : [])), ...own];
}
