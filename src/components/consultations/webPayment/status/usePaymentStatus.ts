/*
 * Finds out how the payment ended and starts what follows. One load queries the order by its
 * payment id and hands the answer to take, which reports it and, after success, saves the
 * location, asks about notifications and updates the cart and the patient. A second, separate load
 * fetches the membership. The hook returns both results, along with a flag that holds back further
 * questions.
 */
import { useState } from 'react';
import { usePlanInCart } from '@/components/shared/plans/chooser/usePlanInCart';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { getUserSubscriptionStatus } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_INFO } from '@/graphql/documents/payments/orders';
import { membershipIn } from '@/helpers/membership/heldPlans';
import { useLoad } from '@/helpers/useLoad';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { useNotificationPrompt } from '../../checkout/parts/useNotificationPrompt';
import type { PaymentStatusParams } from '../types';
import { statusLearned } from './events';
import { answerIn, outcomeOf, type Answer } from './model';

type Subscription = { _id?: string; status?: string; end_date?: string };

/** Asks the back end once how the payment ended, and sees to what follows from it. */
export function usePaymentStatus(params: PaymentStatusParams, saveLocation: () => void) {
  const { paymentId, orderDetails } = params;
  const client = useClient();
  const { getPatientApiCall } = useAuth();
  const { currentPatient, allCurrentPatients: family } = useAllCurrentPatients();
  const { askVeloraChatId: chatId } = useConsultData();
  const medicineCart = usePlanInCart();
  const { showVelAlert } = useUIElements();
  const prompt = useNotificationPrompt('ConsultOverlay_FireBaseFCM_Error');
  // Set when prompt.ask has resolved. Before that, the prompt being hidden does not yet mean that
  // the question was answered.
  const [hasAskedForNotifications, setHasAsked] = useState(false);

  function take(found: Answer) {
    // Each answer is reported, whatever the outcome. Everything after the next line happens only
    // for a paid consultation.
    statusLearned(params, found, { family, chatId });
    if (outcomeOf(found.status) !== 'success') return;
    saveLocation();
    void prompt.ask().then(() => setHasAsked(true));
    // Takes the plan out of the medicine cart, or the next order would charge for it again.
    if (orderDetails.planSelected) medicineCart.clearBought();
    // Loads the patient anew if not yet marked as having consulted. The screen does not depend on
    // it, so a failure is ignored.
    if (!currentPatient?.isConsulted) void getPatientApiCall().catch(() => {});
  }

  const { state, answer } = useLoad(
    'fetchingTxnStutus',
    async () => {
      // Without a payment id there is nothing to query. Throwing takes the same path as a failed
      // request: the user is told to try later, and the status from the parameters stays on show.
      if (!paymentId) throw new Error('There is no payment order');
      const { data } = await client.query({
        query: GET_APPOINTMENT_INFO,
        variables: { order_id: paymentId },
      });
      const found = answerIn(data);
      // Savings count only if the member price applied. A difference of 100 in the answer becomes
      // 0 when isOrvanaDoctor is false.
      return { ...found, savings: orderDetails.isOrvanaDoctor ? found.savings : 0 };
    },
    {
      onAnswer: take,
      onFailure: () => showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
    },
  );
  // isLoading does not look at this load, so a slow or failed membership query never holds up the
  // payment's result.
  const { answer: subscription } = useLoad('ConsultRoom_getUserSubscriptionsByStatus', async () => {
    const { data } = await getUserSubscriptionStatus(client, {
      mobile_number: currentPatient?.mobileNumber ?? '',
      status: ['active', 'deferred_inactive'],
    });
    const plans = data.GetSubscriptionsOfUserByStatus?.response as Record<string, Subscription[]> | null;
    return plans ? membershipIn(plans) : undefined;
  });

  return {
    isLoading: state === 'loading',
    outcome: outcomeOf(answer?.status ?? params.status),
    status: answer?.status ?? params.status,
    displayId: answer?.displayId ?? '',
    savings: answer?.savings ?? 0,
    subscription,
    prompt,
    /** Other questions wait until the one about notifications is answered. */
    mayAskMore: hasAskedForNotifications && !prompt.isShown,
  };
}

export type PaymentState = ReturnType<typeof usePaymentStatus>;
