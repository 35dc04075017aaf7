/*
 * Draws the help page for lab tests from the state that useNeedHelpDiagnosticsOrder gives it. The
 * first order stands in the list header, and the others become rows once the user expands the
 * page. A press on a card goes on with that order, the last tile goes on without one, and the
 * email popup lies over the page while the hook asks for an address.
 */
import { StyleSheet, View } from 'react-native';
import { OrderTestCard } from '@/components/shared/orders/labTests/card/OrderTestCard';
import type { ListedOrder } from '@/components/shared/orders/labTests/order';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { LoadMore } from '@/components/ui/LoadMore';
import { Separator } from '@/components/ui/Separator';
import { viewStyles } from '@/components/ui/theme';
import { general } from '@/config/strings/general';
import { SectionLabel } from '../../shared/SectionLabel';
import { VelListItem } from '../../shared/VelListItem';
import { FailureNote } from '../parts/FailureNote';
import { NeedHelpEmailPopup } from './NeedHelpEmailPopup';
import { useNeedHelpDiagnosticsOrder } from './useNeedHelpDiagnosticsOrder';

const HELP = general.help.toUpperCase();

/** Lets the user pick the lab-test order that help is about, or go on without one. */
export function NeedHelpDiagnosticsOrder() {
  const { pages, isExpanded, ...page } = useNeedHelpDiagnosticsOrder();
  const { orders, loadMore } = pages;
  // Also false while the first page is loading. It guards the orders[0]! in the header and chooses
  // the heading, which reads "HELP WITH QUERY" if no title is known either.
  const hasOrders = orders.length > 0;
  // An order with an empty list of line items that is not marked isNonCartOrder gets a thin blank
  // instead of a card. If the list itself is null, its length is undefined rather than 0, and the
  // card is drawn.
  const renderOrder = (order: ListedOrder) =>
    order.diagnosticOrderLineItems?.length === 0 && !order.isNonCartOrder ? (
      <View style={styles.blank} />
    ) : (
      <OrderTestCard
        // Without them the card does not say who collects the samples, which is no matter for help.
        order={{ ...order, diagnosticOrderPhlebotomists: null }}
        cancelRequestedReason={pages.cancellationNote}
        isHelp
        actions={{ onPressViewDetails: () => page.openHelp(order) }}
        style={styles.card}
      />
    );
  // Rows start from the second order because the header has the first: with three orders the
  // collapsed list has no rows and the expanded one has two. LoadMore needs the expanded state as
  // well as a loadMore, which is undefined during a load and after a short page.
  return (
    <View style={viewStyles.newContainer}>
      <Header leftIcon="backArrow" title={HELP} onPressLeftIcon={page.leave} />
      <FlatList
        data={isExpanded ? orders.slice(1) : []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderOrder(item)}
        ListHeaderComponent={
          <>
            <SectionLabel
              title={hasOrders ? general.recentOrders : `HELP WITH ${page.title.toUpperCase()}`}
            />
            {hasOrders && renderOrder(orders[0]!)}
            {orders.length > 1 &&
              (isExpanded ? (
                <SectionLabel title="PREVIOUS ORDERS" />
              ) : (
                <VelListItem title={general.chooseFromPreviousOrders} onPress={page.expand} />
              ))}
          </>
        }
        ListFooterComponent={
          <>
            {isExpanded && loadMore && <LoadMore onPress={loadMore} />}
            {hasOrders && <Separator style={styles.divider} />}
            <FailureNote text={general.ifYourOrderFailed} />
            <VelListItem title={general.otherIssueNotMyOrders} onPress={page.openWithoutOrder} />
          </>
        }
        contentContainerStyle={styles.content}
      />
      {page.isEmailAsked && (
        <NeedHelpEmailPopup onPressSendORConfirm={page.confirmEmail} onClose={page.closeEmail} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingBottom: 24 },
  card: { marginVertical: 8 },
  blank: { height: 4 },
  divider: { marginTop: 12 },
});
