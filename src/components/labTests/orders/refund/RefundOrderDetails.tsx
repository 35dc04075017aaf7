/*
 * Shows the refund for one order and moves from the form to the confirmation once the request went
 * through. The hook supplies the order, the request and the loading state, and the amounts are
 * derived here from the order. The total, the form and the confirmation all get that same refund.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { View } from 'react-native';
import type { Navigation } from '@/common/navigation';
import { Card } from '@/components/ui/Card';
import { FormScrollView } from '@/components/ui/FormScrollView';
import { Header } from '@/components/ui/Header';
import { Spinner } from '@/components/ui/Spinner';
import { viewStyles } from '@/components/ui/theme';
import { common } from '@/config/strings/common';
import { diagnosticsDetails } from '@/config/strings/labTests';
import { refundOf } from './model';
import { RefundForm } from './RefundForm';
import { RefundRequested } from './RefundRequested';
import { RefundTotal } from './RefundTotal';
import { useRefundOrderDetails, type RefundParams } from './useRefundOrderDetails';

/**
 * Kept outside the component so that a route without params gives the hook the same object at each
 * render.
 */
const noParams: RefundParams = {};

/** Where a patient asks for the money for tests whose samples were of no use. */
export function RefundOrderDetails() {
  const { params = noParams } = useRoute<RouteProp<{ refund: RefundParams | undefined }>>();
  const navigation = useNavigation<Navigation>();
  const { order, isRequested, request, ...page } = useRefundOrderDetails(params);
  const refund = order && refundOf(order);
  // The confirmation replaces the whole page, header included. Checking refund as well tells the
  // compiler that the order is loaded.
  if (isRequested && refund) return <RefundRequested order={order} refund={refund} />;
  // Until the order is there, neither the total nor the form appears. A refund of zero shows the
  // total without the form, so nothing can be requested.
  return (
    <View style={viewStyles.container}>
      <Header title="REFUND" leftIcon="backArrow" onPressLeftIcon={navigation.goBack} />
      <FormScrollView bounces={false}>
        {refund && <RefundTotal displayId={order.displayId} refund={refund} />}
        {refund && refund.amount > 0 && <RefundForm order={order} refund={refund} onRequest={request} />}
        {page.hasFailed && <Card heading={common.uhOh} description={diagnosticsDetails.detailsUnavailable} />}
      </FormScrollView>
      <Spinner visible={page.isLoading} />
    </View>
  );
}
