/*
 * Supplies the result page with its ways out and sends the hardware back press to the tests home.
 * Orders and summary open on an empty stack, so going back from them cannot reach the payment.
 */
import { useIsFocused } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { goTo } from '@/helpers/goTo';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import type { LabTestResultParams } from './model';

/** The buttons that lead on from the result; none of them leads back to the payment. */
export function useWaysOn({ orderDetails, isModify }: LabTestResultParams) {
  const goHome = () => goTo({ name: AppRoutes.TESTS });
  // Tied to focus, so that a screen opened on top keeps its own back handling.
  useBackPress(useIsFocused(), goHome);

  return {
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersTest, { source: 'CartPage' }),
    // After a change the summary shows the order that was modified, not the id made for the
    // change.
    openSummary: () =>
      navigateToScreenWithEmptyStack(AppRoutes.TestOrderDetails, {
        orderId: isModify?.id ?? orderDetails.orderId,
        goToHomeOnBack: true,
        comingFrom: 'CartPage',
        showOrderSummaryTab: false,
        disableTrackOrder: false,
      }),
    openBenefits: () =>
      goTo({
        name: AppRoutes.MembershipDetails,
        params: { membershipType: 'ORVANA PLAN', orvanaEventSource: 'Cart(Diagnostic)' },
      }),
  };
}
