import type { Order } from '@/components/shared/orders/medicines/order';

type BilledItem = NonNullable<Order['billedItems']>[number];

/** The pharmacy has packed something else than was ordered. */
export const checkIfLineItemChange = ({ billedItems }: Order) =>
  !!billedItems?.some(({ billedQty, orderedQty }) => billedQty !== orderedQty);

export const billedMrpOf = ({ billedQty, billedMrp }: BilledItem) => (billedQty ?? 0) * (billedMrp ?? 0);
