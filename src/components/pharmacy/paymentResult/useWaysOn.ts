import { useIsFocused } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { apiCallEnums as calls } from '@/config/tables/homeCalls';
import { goToConsultRoom, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';

/** The buttons that lead on from the result; none of them leads back to the payment. */
export function useWaysOn(patientId: string | undefined) {
  const { apisToCall: callsRef, setSelectedPrescriptionType } = useAppCommonData();

  function goHome() {
    callsRef.current = [
      calls.orvanaSavings,
      calls.getAllBanners,
      calls.getUserSubscriptions,
      calls.getUserSubscriptionsV2,
      calls.oneVelora,
      calls.pharmacyUserType,
      calls.getPlans,
      calls.plansCashback,
    ];
    goToConsultRoom();
    setSelectedPrescriptionType('');
  }
  useBackPress(useIsFocused(), goHome);

  return {
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersScene, { patientId }),
  };
}
