/*
 * Draws one card for a group of shipments and ties each shipment's buttons to the shared list
 * actions. The actions get the shipment that was pressed, not the group, along with its place in
 * it. The card at the top of the list is followed by a second one for buying again.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShownOrder } from '@/components/shared/orders/medicines/model';
import { Separator } from '@/components/ui/Separator';
import { colors } from '@/components/ui/theme';
import { BuyAgainSection } from '../parts/BuyAgainSection';
import { OrderShipmentCard } from './OrderShipmentCard';
import type { OrderActions } from './useOrderActions';

/**
 * `index` is the place of the group in the list, counted from 0; it decides about the extra card,
 * so it must not be the place within a group.
 */
type OrderCardProps = { order: readonly ShownOrder[]; index: number; actions: OrderActions };

/** An order with its shipments, which were paid together. */
export const OrderCard = ({ order: group, index, actions }: OrderCardProps) => (
  <>
    <View style={styles.card}>
      {group.map((order, at) => {
        // Counts from 1 for people: in a group of three, the second shipment has `at` 1 and gets
        // `{ total: 3, current: 2 }`. A single shipment gets 1 of 1.
        const shipmentsNo = { total: group.length, current: at + 1 };
        return (
          <Fragment key={order.id}>
            {at > 0 && <Separator />}
            <OrderShipmentCard
              orderDetails={order}
              trackOrderClick={() => actions.open(order, { shipmentsNo })}
              orderDetailsClick={() => actions.open(order, { shipmentsNo, isTrackOrderBtn: true })}
              onReOrder={() => actions.reOrder(order)}
            />
          </Fragment>
        );
      })}
    </View>
    {index === 0 && (
      <View style={styles.card}>
        <BuyAgainSection onPress={actions.buyAgain} />
      </View>
    )}
  </>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginVertical: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.D4_GRAY,
    backgroundColor: colors.WHITE,
  },
});
