/*
 * Draws the page of lab-test orders from what useYourOrdersTest returns; the only state kept here
 * is the size of the call-to-order element. Orders flow down from the hook's list into the cards,
 * and each card gets the same set of actions to call back with. A choice in the patient filter
 * goes up through choosePatient and comes back as a different list. The spinner, the layers for
 * changing an order and the call popup come after the list, so they are drawn over it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteName } from '@/common/routes';
import { OrderTestCard } from '@/components/shared/orders/labTests/card/OrderTestCard';
import { Card } from '@/components/ui/Card';
import { FlatList } from '@/components/ui/FlatList';
import { Header } from '@/components/ui/Header';
import { LoadMore } from '@/components/ui/LoadMore';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { orders as orderTexts } from '@/config/strings/pharmacyOrders';
import { PageCallToOrder } from '../../callToOrder/PageCallToOrder';
import { PhleboCallPopup } from '../actions/PhleboCallPopup';
import { OrderChangeLayers } from '../change/OrderChangeLayers';
import { NoOrders } from './NoOrders';
import { PatientFilter } from './PatientFilter';
import { useYourOrdersTest } from './useYourOrdersTest';

/**
 * Without the header the page offers no help button, but leaving still works through the back
 * press that the hook handles. sourceRoute only serves to name where the visit came from in
 * analytics.
 */
type YourOrdersTestProps = { showHeader?: boolean; sourceRoute?: RouteName };

/** All lab-test orders of the family, with what can be done about each. */
export function YourOrdersTest({ showHeader = true, sourceRoute }: YourOrdersTestProps) {
  // leave is shared by the header's arrow, the change layers and the hook's back press, so all of
  // them go the same way out.
  const { list, cityId, patientId, choosePatient, actions, changes, call, openHelp, leave } =
    useYourOrdersTest(sourceRoute);
  // Any scroll event sets this to true, and scrolling never sets it back; only PageCallToOrder
  // can, through resize.
  const [isCallSmall, setIsCallSmall] = useState(false);
  // A failure and orders can show together, since orders may still come from the family's list.
  // NoOrders needs all three to agree: an empty list that is loading or has failed is not told as
  // having no orders.
  const { orders, hasFailed, isLoading } = list;
  return (
    <View style={viewStyles.container}>
      {showHeader && (
        <Header
          leftIcon="backArrow"
          title={orderTexts.urOrders}
          rightIcon="circleHelp"
          onPressRightIcon={openHelp}
          onPressLeftIcon={leave}
        />
      )}
      <PatientFilter patientId={patientId} onSelect={choosePatient} />
      {hasFailed && <Card heading={common.uhOh} description={common.somethingWentWrong} />}
      <View style={styles.body}>
        {orders.length > 0 && (
          <FlatList
            data={orders}
            keyExtractor={(order) => order.id ?? ''}
            renderItem={({ item: order }) =>
              order.diagnosticOrderLineItems?.length || order.isNonCartOrder ? (
                <OrderTestCard
                  order={order}
                  resampleConfig={list.resampleConfigs.find(({ id }) => id === order.id)}
                  cancelRequestedReason={list.cancelRequestedReason}
                  actions={actions}
                  style={styles.card}
                />
              ) : null
            }
            onScroll={() => setIsCallSmall(true)}
            ListFooterComponent={
              list.hasMore && !isLoading ? <LoadMore onPress={list.loadMore} /> : undefined
            }
            contentContainerStyle={styles.content}
          />
        )}
        {!orders.length && !isLoading && !hasFailed && <NoOrders />}
        <PageCallToOrder
          pageId="MYORDERS"
          cityId={Number(cityId)}
          isSmall={isCallSmall}
          resize={setIsCallSmall}
        />
      </View>
      <Spinner visible={isLoading} />
      <OrderChangeLayers changes={changes} leave={leave} />
      {call.isAsked && <PhleboCallPopup onPressBack={call.cancel} onPressProceed={call.proceed} />}
    </View>
  );
}

/**
 * body takes the height that the header and the filter leave over. The bottom padding belongs to
 * the scrolled content, so it appears only after the last card or the load-more footer.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 80 },
  card: { marginHorizontal: 20, marginVertical: 8 },
});
