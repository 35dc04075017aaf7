import { useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FailureCard } from '@/components/ui/FailureCard';
import { Header } from '@/components/ui/Header';
import { Separator } from '@/components/ui/Separator';
import { Block } from '@/components/ui/shimmer/Block';
import { viewStyles } from '@/components/ui/theme';
import { VelListItem } from '../../shared/VelListItem';
import { Caption, FailureNote } from './texts';
import type { PatientOrders } from './usePatientOrders';

type OrderPickerProps<Order> = {
  title: string;
  caption: string;
  list: PatientOrders<Order>;
  keyOf: (order: Order) => string;
  renderOrder: (order: Order) => ReactElement;
  /** Leads to all orders. */
  more: { title: string; onPress?: () => void };
  /** The text for users whose payment went wrong, and who have no order to pick. */
  failureNote: string;
  other: { title: string; onPress: () => void };
  onPressBack: () => void;
};

/** Shows the newest order first, all orders on demand, and always a way on without an order. */
export function OrderPicker<Order>({ list, more, other, ...props }: OrderPickerProps<Order>) {
  const [isExpanded, setExpanded] = useState(false);
  const { bottom } = useSafeAreaInsets();
  const { orders, isLoading, hasFailed } = list;
  const withoutOrder = <VelListItem title={other.title} onPress={other.onPress} />;
  const expand = () => {
    setExpanded(true);
    more.onPress?.();
  };
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title={props.title} onPressLeftIcon={props.onPressBack} />
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={isExpanded ? orders : orders.slice(0, 1)}
        keyExtractor={props.keyOf}
        renderItem={({ item }) => props.renderOrder(item)}
        ListHeaderComponent={
          <>
            <Caption>{props.caption}</Caption>
            {isLoading && <Block height={140} width="auto" style={styles.placeholder} />}
            {hasFailed && <FailureCard />}
          </>
        }
        ListFooterComponent={
          isExpanded ? undefined : (
            <>
              {orders.length > 1 && <VelListItem title={more.title} onPress={expand} />}
              <Separator style={styles.divider} />
              {withoutOrder}
            </>
          )
        }
        style={styles.list}
        contentContainerStyle={styles.content}
      />
      {isExpanded && (
        <View style={{ paddingBottom: 8 + bottom }}>
          <Separator />
          <FailureNote>{props.failureNote}</FailureNote>
          {withoutOrder}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingBottom: 12 },
  placeholder: { marginHorizontal: 20, marginVertical: 8 },
  divider: { marginVertical: 10 },
});
