/*
 * Cancels one subscription and finds out what became of it, even when the answer is lost. settle
 * gets the sending together with a way to ask: the member's subscriptions are read, and
 * isGivenBack looks for this one among them. Success shows an alert whose OK leads away from the
 * page; a failure goes to the handler of useSaving, which leaves the page open for another try.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { general } from '@/config/strings/general';
import { getUserSubscriptions } from '@/graphql/calls/membership';
import { useClient } from '@/graphql/client/context';
import { CANCELL_SUBSCRIPTION } from '@/graphql/documents/membership/membership';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { isAnsweredNo, noResult, settle } from '@/helpers/settle';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';
import { isGivenBack } from '../../usablePackage';
import { goBack } from '../../leaving';
import type { PackageCancellationParams } from '../../types';

const FAILED = "Couldn't cancel subscription. Please try again.";

export function useCancellation() {
  const { params } = useRoute<RouteProp<{ ConsultPackageCancellation: PackageCancellationParams }>>();
  const { subscriptionId, onSubscriptionCancelled } = params;
  const client = useClient();
  const patient = useCurrentPatient();
  const { showVelAlert, hideVelAlert } = useUIElements();

  const { isBusy, run } = useSaving((error) => {
    // A refusal by the server is not reported to analytics, only errors of another kind; the alert
    // is the same for both.
    if (!isAnsweredNo(error))
      postCTConsultAPIError(patient, 'consult_package_cancellation', 'CancelSubscription', error);
    showVelAlert({ title: general.genericErrorTitle, description: FAILED });
  });

  async function send() {
    const { data } = await client.mutate({
      mutation: CANCELL_SUBSCRIPTION,
      variables: {
        CancelSubscriptionInput: { subscription_id: subscriptionId, cancellation_reuqested_by: 'CUSTOMER' },
      },
    });
    const { success, message, response } = data.CancelSubscription ?? {};
    // Success alone is not enough, the status has to be CANCELLED too. A missing answer was read
    // as an empty object above, so it falls through to the throw.
    if (success && response?.status === 'CANCELLED') return true;
    // The first argument is true only when the server reported success but gave no status, which
    // leaves the outcome open. With success and a status such as 'active', or without success, it
    // is falsy.
    throw noResult(success && !response?.status, message);
  }

  function leave() {
    // The alert's OK button calls this, so the alert is taken down before the page changes.
    hideVelAlert();
    // The callback of the screen below also closes this page.
    if (onSubscriptionCancelled) onSubscriptionCancelled();
    else goBack();
  }

  return {
    isBusy,
    goBack: () => {
      // Whoever left now would not learn whether the package was cancelled.
      if (!isBusy) goBack();
    },
    // The alert of success follows only once settle has resolved; if it rejects, that step is
    // skipped and the error handler above speaks instead.
    cancel: () =>
      void run('ConsultPackageCancellation_cancel', async () => {
        await settle({
          send,
          ask: () => getUserSubscriptions(client, patient?.mobileNumber ?? ''),
          resultIn: ({ data }) => {
            const { response } = data.GetAllUserSubscriptionsWithPlanBenefitsV2 ?? {};
            // Both a missing response and a false from isGivenBack become undefined, so only a
            // package found cancelled counts as a result. One that still runs proves nothing about
            // the request.
            return (response && isGivenBack(response, subscriptionId)) || undefined;
          },
          isEnding: true,
        });
        showVelAlert({
          title: 'Hey!',
          description: 'Package cancelled successfully.',
          onPressOk: leave,
        });
      }),
  };
}
