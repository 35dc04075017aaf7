import type { Account } from '../core/accounts.ts';
import type { Cart } from './cart.ts';
import { productOf } from './catalogue.ts';
import { hasBeen, ordersOf } from './orders.ts';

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
  const verified = orders.flatMap((order) => order?.prescriptions ?? []);
  cart.prescriptions = [
    ...verified.map(({ fileUrl, lumyxFileId }) => ({
      fileUrl,
      lumyxFileId,
      uhid: null,
      appointmentId: null,
      addedBy: 'AUTO_UPLOAD' as const,
      meta: {},
    })),
    ...own,
  ];
}
