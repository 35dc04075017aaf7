import { useIsFocused } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { apiCallEnums as calls } from '@/config/tables/homeCalls';
import { goTo } from '@/helpers/goTo';
import { navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { LabTestResultParams } from './model';

/** What home loads again, as an order changes a member's savings and plans. */
const membershipCalls = [
  calls.orvanaSavings,
  calls.plansCashback,
  calls.getUserSubscriptions,
  calls.getUserSubscriptionsV2,
  calls.oneVelora,
];

/** The buttons that lead on from the result; none of them leads back to the payment. */
export function useWaysOn({ orderDetails, isModify }: LabTestResultParams) {
  const { apisToCall: callsRef } = useAppCommonData();

  function goHome() {
    callsRef.current = [...membershipCalls, calls.getAllBanners, calls.getPlans];
    goTo({ name: AppRoutes.TESTS });
  }
  useBackPress(useIsFocused(), goHome);

  return {
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersTest, { source: 'CartPage' }),
    openSummary() {
      callsRef.current = membershipCalls;
      navigateToScreenWithEmptyStack(AppRoutes.TestOrderDetails, {
        orderId: isModify?.id ?? orderDetails.orderId,
        goToHomeOnBack: true,
        comingFrom: 'CartPage',
        showOrderSummaryTab: false,
        disableTrackOrder: false,
      });
    },
    openBenefits: () =>
      goTo({
        name: AppRoutes.MembershipDetails,
        params: { membershipType: 'ORVANA PLAN', orvanaEventSource: 'Cart(Diagnostic)' },
      }),
  };
}
