import type { OrderDetails } from '@/components/shared/payment/types';

type Order = { orderAutoId?: string | number | null };

/** What the user knows their order by: one number, or one for each parcel of medicines. */
export const orderIdsOf = ({ orders, displayId }: OrderDetails) =>
  Array.isArray(orders)
    ? (orders as Order[]).map(({ orderAutoId }) => orderAutoId).join(', ')
    : (displayId ?? '');
