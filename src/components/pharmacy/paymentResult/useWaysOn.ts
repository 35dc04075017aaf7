import { useIsFocused } from '@react-navigation/native';
import { AppRoutes } from '@/common/routes';
import { useBackPress } from '@/components/ui/useBackPress';
import { goToConsultRoom, navigateToScreenWithEmptyStack } from '@/helpers/navigation';
import { useAppCommonData } from '@/providers/AppCommonData';

/** The buttons that lead on from the result; none of them leads back to the payment. */
export function useWaysOn() {
  const { setSelectedPrescriptionType } = useAppCommonData();

  function goHome() {
    goToConsultRoom();
    setSelectedPrescriptionType('');
  }
  useBackPress(useIsFocused(), goHome);

  return {
    goHome,
    openOrders: () => navigateToScreenWithEmptyStack(AppRoutes.YourOrdersScene),
  };
}
