import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useClient } from '@/graphql/client/context';
import { settings } from '@/config/settings';
import type { Outcome } from '../outcome/useOutcome';
import { initiateCardMockPaymentProcess, initiateNetbankingMockPaymentProcess } from '../simulated/processes';

const isProduction = settings.environment === 'PROD';

/** Payments whose end a tester chooses on a page of ours, where the back end asks for it. */
export function useSimulatedPayments({ emulateMockPaymentStatus }: Outcome) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();

  // Without a transaction id there is nothing to choose for, so the user stays on the page.
  const choose = (txnID: string | null | undefined) => {
    if (txnID)
      navigation.navigate(AppRoutes.MockPaymentStatusSelectionScreen, { txnID, emulateMockPaymentStatus });
  };

  return {
    byCard: (save_to_locker: boolean) => (bypassesKit: boolean) => {
      // Cards need both: the back end's bypass and an environment other than production.
      if (!bypassesKit || isProduction) return undefined;
      return async (order_id: string) =>
        choose(
          await initiateCardMockPaymentProcess(client, {
            card_security_code: '',
            card_token: '',
            order_id,
            payment_method_type: 'CARD',
            redirect_after_payment: false,
            save_to_locker,
          }),
        );
    },
    byBank: (bankCode: string) => (bypassesKit: boolean) => {
      // Only this bank code is simulated, and either condition is enough: outside production it
      // needs no bypass, in production it does.
      if (bankCode !== 'NB_VARA' || (!bypassesKit && isProduction)) return undefined;
      return async (order_id: string) =>
        choose(
          await initiateNetbankingMockPaymentProcess(client, {
            applied_offer_ids: [],
            format: 'json',
            order_id,
            payment_method: bankCode,
            payment_method_type: 'NB',
            redirect_after_payment: false,
          }),
        );
    },
  };
}
