/*
 * Lists order cards under a heading and ends with a link to further orders. It keeps no state and
 * reports taps to its caller.
 */
import type { OrderRecord, StatusCategories } from '@/components/shared/help/records';
import { OrderDetailCard } from '../shared/OrderDetailCard';
import { SectionLabel } from '../shared/SectionLabel';
import { MoreLink } from './MoreLink';

/**
 * Orders must arrive grouped by BU, because a card gets the heading when its BU differs from the
 * one before: Medicines, Medicines, Lab Tests gives yes, no, yes.
 */
type RecentOrdersProps = {
  orders: readonly OrderRecord[];
  statuses?: StatusCategories | null;
  onPress: (order: OrderRecord) => void;
  onPressMore: () => void;
};

/** The latest orders of each line of business. */
export const RecentOrders = ({ orders, statuses, onPress, onPressMore }: RecentOrdersProps) => (
  <>
    <SectionLabel title="TELL US WHAT YOU NEED HELP WITH ?" />
    {orders.map((order, at) => (
      <OrderDetailCard
        key={`${order.BU}${order.id}`}
        orderDetail={order}
        isHeadingBU={order.BU !== orders[at - 1]?.BU}
        statusCategoriesData={statuses}
        onorderClick={() => onPress(order)}
      />
    ))}
    <MoreLink title="SELECT FROM PREVIOUS ORDERS" onPress={onPressMore} />
  </>
);
