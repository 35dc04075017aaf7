/*
 * Lays out a page for picking an order, whatever the type of the order, from a list that the
 * caller has loaded. Collapsed, it shows the first order and a tile that leads to the others;
 * expanded, it shows them all above a fixed foot. The way on without an order is offered in both
 * states, also while the list loads or after it has failed.
 */
import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { RetryCard } from '@/components/ui/RetryCard';
import { Separator } from '@/components/ui/Separator';
import { Block } from '@/components/ui/shimmer/Block';
import { viewStyles } from '@/components/ui/theme';
import { SectionLabel } from '../../shared/SectionLabel';
import { VelListItem } from '../../shared/VelListItem';
import { FailureNote } from './FailureNote';
import type { PatientOrders } from './usePatientOrders';

/**
 * The picker knows nothing of the order's fields: the caller supplies the key and the card. The
 * first entry of the list is taken as the newest, so the caller has to sort it.
 */
type OrderPickerProps<Order> = {
  title: string;
  caption: string;
  list: PatientOrders<Order>;
  keyOf: (order: Order) => string;
  renderOrder: (order: Order) => ReactElement;
  /** Leads to all orders. */
  more: { title: string; onPress?: () => void };
  /**
   * Shown in the foot, and so only after the user has expanded the list.
   */
  failureNote: string;
  other: { title: string; onPress: () => void };
  onPressBack: () => void;
};

/** Shows the newest order first, all orders on demand, and always a way on without an order. */
export function OrderPicker<Order>({ list, more, other, ...props }: OrderPickerProps<Order>) {
  // Nothing sets this back, so the list stays expanded until the page is left.
  const [isExpanded, setExpanded] = useState(false);
  // Added to the padding of the foot to keep it clear of the system's bottom edge: an inset of 34
  // makes 42.
  const { bottom } = useSafeAreaInsets();
  const { orders, isLoading, hasFailed } = list;
  // Made once and placed either in the list's footer or in the foot below the list, depending on
  // the expansion.
  const withoutOrder = <VelListItem title={other.title} onPress={other.onPress} />;
  // The tile that calls this needs at least two orders and vanishes with the expansion, so the
  // caller hears of it once.
  const expand = () => {
    setExpanded(true);
    more.onPress?.();
  };
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title={props.title} onPressLeftIcon={props.onPressBack} />
      <FlatList
        data={isExpanded ? orders : orders.slice(0, 1)}
        keyExtractor={props.keyOf}
        renderItem={({ item }) => props.renderOrder(item)}
        ListHeaderComponent={
          <>
            <SectionLabel title={props.caption} />
            {isLoading && <Block height={140} width="auto" style={styles.placeholder} />}
            {hasFailed && <RetryCard style={styles.failure} />}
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
        <View style={[styles.foot, { paddingBottom: 8 + bottom }]}>
          <Separator />
          <FailureNote text={props.failureNote} />
          {withoutOrder}
        </View>
      )}
    </View>
  );
}

/**
 * The list takes no more height than its content and shrinks when there is too much of it. The
 * foot thus follows a short list directly and stays in view under a long one.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 12 },
  placeholder: { marginVertical: 8 },
  // The page has its own edge.
  failure: { marginHorizontal: 0 },
  divider: { marginVertical: 10 },
  foot: { paddingHorizontal: 20 },
});
