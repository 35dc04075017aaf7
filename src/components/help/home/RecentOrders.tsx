import { SectionName } from '@/components/ui/SectionName';
import { StyleSheet, View } from 'react-native';
import type { OrderRecord, StatusCategories } from '@/components/shared/help/records';
import { FamilyTabs } from '@/components/shared/people/who/FamilyTabs';
import { NoOrders } from '../shared/NoOrders';
import { OrderDetailCard } from '../shared/OrderDetailCard';
import { MoreLink } from './parts';

type RecentOrdersProps = {
  patientId: string | undefined;
  onChoosePatient: (id: string) => void;
  /** Absent while they are not known. */
  orders?: readonly OrderRecord[];
  statuses?: StatusCategories | null;
  onPress: (order: OrderRecord) => void;
  onPressMore: () => void;
};

/** The latest orders of one of the family in each line of business. */
export const RecentOrders = ({ orders, statuses, onPress, onPressMore, ...props }: RecentOrdersProps) => (
  <View style={styles.section}>
    <SectionName leftText="TELL US WHAT YOU NEED HELP WITH ?" />
    <FamilyTabs chosenId={props.patientId} onChoose={({ id }) => props.onChoosePatient(id)} />
    <View style={styles.cards}>
      {orders?.map((order, at) => (
        <OrderDetailCard
          key={`${order.BU}${order.id}`}
          orderDetail={order}
          isHeadingBU={order.BU !== orders[at - 1]?.BU}
          statusCategoriesData={statuses}
          onorderClick={() => onPress(order)}
        />
      ))}
    </View>
    {orders?.length === 0 && <NoOrders patientId={props.patientId} />}
    {!!orders?.length && <MoreLink title="SELECT FROM PREVIOUS ORDERS" onPress={onPressMore} />}
  </View>
);

const styles = StyleSheet.create({ section: { marginBottom: 16 }, cards: { marginHorizontal: 16 } });
