/*
 * Decides whether to ask the user if another maker's medicine may be sent, and stores the answer.
 * The question is raised for a group of orders as soon as one line in one of them qualifies; the
 * answer is then written to the orders of a payment or to a single one.
 */
import { signedIn, type Context } from '../core/context.ts';
import { refuse } from '../core/errors.ts';
import { substitutesOf } from './catalogue.ts';
import { ordersPaidBy, ownOrder, type Order } from './orders.ts';

/** A medicine that needs no prescription may be replaced by the same of another maker, if the user agrees. */
export function substitutionFor(orders: Order[]) {
  const isSubstitution = orders.some((order) =>
    order.lines.some(({ product }) => !product.needsPrescription && substitutesOf(product).length),
  );
  return {
    isSubstitution,
    substitutionTime: isSubstitution ? 10 : null,
    substitutionMessage: isSubstitution
      ? 'If a medicine runs out, may we send the same medicine of another maker?'
      : null,
  };
}

type Substitution = { transactionId?: number | null; orderId?: number | null; substitution?: string | null };

export function updateMedicineOrderSubstitution(
  _: unknown,
  { transactionId, orderId, substitution }: Substitution,
  context: Context,
) {
  if (substitution !== 'OK' && substitution !== 'not-OK') throw refuse('INVALID_SUBSTITUTION');
  // A transaction may cover several orders, and they get the same answer. Without one, or with 0,
  // the order number decides.
  const orders = transactionId
    ? ordersPaidBy(signedIn(context), transactionId)
    : [ownOrder(context, { number: orderId })];
  if (!orders.length) throw refuse('INVALID_ORDER_ID');
  for (const order of orders) order.substitution = substitution;
  return { message: 'Thank you. We have noted your answer.' };
}
