import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useBackPress } from '@/components/ui/useBackPress';
import { navigateToHome } from '@/helpers/navigation';
import { onSDKBackPressed } from '@/platform/payments';
import { postPaymentInitiatedBackNavigateEvent } from '../../instruments/instrumentEvents';
import type { Payment } from '../page/usePayment';
import type { Attempts } from '../paying/attempts';

/** The way back, by the header's arrow and by the phone's key, which the payment kit may take for itself. */
export function useLeaving({ order, wait }: Payment, attempts: Attempts) {
  const navigation = useNavigation();

  function leave() {
    // Below a payment that waits for the bank stands a checkout that would ask for the money again.
    if (order.movedFrom === 'deeplink' || wait || !navigation.canGoBack()) navigateToHome();
    else navigation.goBack();
  }

  useBackPress(useIsFocused(), () => {
    if (attempts.isTold()) postPaymentInitiatedBackNavigateEvent();
    if (!onSDKBackPressed()) leave();
  });

  return leave;
}
