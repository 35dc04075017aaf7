import { StyleSheet, View } from 'react-native';
import type { OrderRecord, StatusCategories } from '@/components/shared/help/records';
import { OrderDetailCard } from '../shared/OrderDetailCard';
import { MoreLink, SectionLabel } from './parts';

type RecentOrdersProps = {
  orders: readonly OrderRecord[];
  statuses?: StatusCategories | null;
  onPress: (order: OrderRecord) => void;
  onPressMore: () => void;
};

/** The latest orders of each line of business. */
export const RecentOrders = ({ orders, statuses, onPress, onPressMore }: RecentOrdersProps) => (
  <View style={styles.section}>
    <SectionLabel>TELL US WHAT YOU NEED HELP WITH ?</SectionLabel>
    <View style={styles.cards}>
      {orders.map((order, at) => (
        <OrderDetailCard
          key={`${order.BU}${order.id}`}
          orderDetail={order}
          isHeadingBU={order.BU !== orders[at - 1]?.BU}
          statusCategoriesData={statuses}
          onorderClick={() => onPress(order)}
        />
      ))}
    </View>
    <MoreLink title="SELECT FROM PREVIOUS ORDERS" onPress={onPressMore} />
  </View>
);

const styles = StyleSheet.create({ section: { marginBottom: 16 }, cards: { marginHorizontal: 20 } });
