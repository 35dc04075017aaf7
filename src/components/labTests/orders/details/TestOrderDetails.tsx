/*
 * Shows one lab test order under two tabs, its tracking timeline and its bill. The route's
 * parameters go into `useTestOrderDetails`, which loads the data and hands back one object that
 * feeds the header, the tabs, the scroll view, the bars below it and the layers for actions.
 * `bill`, `tracking` and `tracked` can be undefined while loads run or after they fail, so the
 * parts that cannot do without them are rendered only once they are there. The exported component
 * just reads the route and keys the inner one, which holds the state.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/Header';
import { ScrollView } from '@/components/ui/ScrollView';
import { Spinner } from '@/components/ui/Spinner';
import { TabsComponent } from '@/components/ui/TabsComponent';
import { viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { general } from '@/config/strings/general';
import { diagnosticsOrders } from '@/config/strings/labTestOrders';
import { useAppCommonData } from '@/providers/AppCommonData';
import { PageCallToOrder } from '../../callToOrder/PageCallToOrder';
import { TestOrderLayers } from '../actions/TestOrderLayers';
import { TestOrderSummaryView } from '../summary/TestOrderSummaryView';
import { OrderTimeline } from '../timeline/OrderTimeline';
import { SUMMARY, tabs, TRACK, type TestOrderParams } from './model';
import { TrackBars } from './TrackBars';
import { useTestOrderDetails } from './useTestOrderDetails';

/**
 * Lives outside the component so that a route without parameters yields the same object on every
 * render.
 */
const noParams: TestOrderParams = {};

/** An order of lab tests: how far it is, its bill, and what can be done about it. */
export function TestOrderDetails() {
  // Without parameters the page has no order id, and the hook then reports a failure instead of
  // loading for ever.
  const { params = noParams } = useRoute<RouteProp<{ order: TestOrderParams | undefined }>>();
  // A message to the phone opens its order in place of the one that shows.
  return <Details key={`${params.comingFrom} ${params.orderId}`} params={params} />;
}

/**
 * The chosen tab and `isScrolled` belong to this component, so a new key from the parent resets
 * both.
 */
function Details({ params }: { params: TestOrderParams }) {
  const page = useTestOrderDetails(params);
  // The timeline waits until the bill is no longer loading, but it does not need the bill: if that
  // fails, `tracked` stays undefined and the tracking still shows.
  const { tab, bill, tracking, tracked, timeline } = page;
  const { diagnosticServiceabilityData } = useAppCommonData();
  // The first scroll event sets this, which makes the call button small. The button gets the
  // setter as `resize`, so it can change its size back by itself.
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View style={viewStyles.container}>
      <Header
        leftIcon="backArrow"
        title={general.orderDetails}
        rightIcon="circleHelp"
        onPressRightIcon={page.openHelp}
        onPressLeftIcon={page.leave}
      />
      <TabsComponent data={tabs} selectedTab={tab} onChange={page.changeTab} />
      <ScrollView
        // Each tab begins at its own top.
        key={tab}
        ref={tab === TRACK ? timeline.scroller : null}
        scrollEventThrottle={16}
        onScroll={() => setIsScrolled(true)}
        style={styles.fill}
      >
        {tab === TRACK && tracking && !page.isLoading && (
          <OrderTimeline tracking={tracking} tracked={tracked} view={timeline} />
        )}
        {tab === SUMMARY && bill && tracked && (
          <TestOrderSummaryView
            orderDetails={bill.order}
            subscriptionDetails={bill.plan}
            resample={bill.resample}
            refund={bill.refund}
            refreshOrderDetails={page.reload}
            onPressDownloadInvoice={tracked.actions.downloadInvoice}
            onPressViewReport={tracked.actions.viewReport}
            onPressViewAll={tracked.actions.openMembership}
            onPressRefundRequest={tracked.actions.requestRefund}
            onPressResampleRequest={tracked.actions.requestResample}
          />
        )}
        {page.hasFailed && <Card heading={common.uhOh} description={diagnosticsOrders.unableToFetchStatus} />}
      </ScrollView>
      {tab === TRACK && (tracked || !page.isLoading) && <TrackBars tracked={tracked} tracking={tracking} />}
      <PageCallToOrder
        pageId="TESTORDERSUMMARY"
        cityId={Number(diagnosticServiceabilityData?.cityId)}
        customMargin={80}
        isSmall={isScrolled}
        resize={setIsScrolled}
      />
      {bill && tracked && (
        <TestOrderLayers order={bill.order} multipleOrdersList={bill.group} actions={tracked.actions} />
      )}
      <Spinner visible={page.isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
