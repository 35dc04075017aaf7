/*
 * Supplies the handlers that an order card calls for its report, details, rating, phone call,
 * refund and new sample. Most of them open a page straight away with the order they were given.
 * Refund and resample first go through withDetails, which loads the full details inside run and
 * then hands them to useSampleRequests. The call is returned beside the cards because the page
 * itself shows the popup for it.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import type { ShownOrder } from '@/components/shared/orders/labTests/card/model';
import { loadOrderDetails, type OrderFeedback } from '@/components/shared/orders/labTests/loads';
import type { OrderDetails } from '@/components/shared/orders/labTests/order';
import { useClient } from '@/graphql/client/context';
import { DIAGNOSTIC_RATING_SOURCE } from '@/helpers/analytics/names/sources';
import { useCollectorCall } from '../actions/useCollectorCall';
import { useOrderReport } from '../actions/useOrderReport';
import { useOrderWork } from '../actions/useOrderWork';
import { useSampleRequests } from '../actions/useSampleRequests';

/** What the cards of the list do by themselves. */
export function useListActions() {
  const client = useClient();
  const navigation = useNavigation<StackNavigation>();
  const onPressViewReport = useOrderReport('YourOrdersTests_fetchTestReportsData');
  const call = useCollectorCall('_callDiagnosticExotelApi_YourOrdersTests');
  const { requestRefund, requestResample } = useSampleRequests();
  const run = useOrderWork();

  /** What is asked for the samples of an order begins on a page of its own, unless the user has left meanwhile. */
  const withDetails = (issue: string, goOn: (details: OrderDetails) => void) => (order: ShownOrder) =>
    void run(issue, async () => {
      // A failed load rejects here, so goOn is not reached and run receives the rejection together
      // with the issue name.
      const details = await loadOrderDetails(client, order.id ?? '');
      // Focus is checked after the wait, not before it, because the user can move on while the
      // details load; the details are then dropped.
      if (navigation.isFocused()) goOn(details);
    });

  // The cards' ask and the popup's cancel and proceed must belong to this one call object, or the
  // popup would not answer to the card.
  return {
    call,
    cards: {
      onPressViewReport,
      // push adds a new details page even if one is already on the stack.
      onPressViewDetails: (order: ShownOrder) =>
        navigation.push(AppRoutes.TestOrderDetails, {
          orderId: order.id,
          comingFrom: AppRoutes.YourOrdersTest,
          showOrderSummaryTab: false,
        }),
      onPressRatingStar: (orderDetails: ShownOrder, ratingStar: number, orderFeedBack?: OrderFeedback) =>
        navigation.navigate(AppRoutes.TestRatingScreen, {
          ratingStar,
          orderDetails,
          orderFeedBack,
          source: DIAGNOSTIC_RATING_SOURCE.MY_ORDER,
        }),
      onPressCallOption: call.ask,
      onPressRequestRefund: withDetails('getDiagnosticOrderDetails2_YourOrdersTests', requestRefund),
      onPressRequestResample: withDetails('getDiagnosticOrderDetails_YourOrdersTests', requestResample),
    },
  };
}
