/*
 * Sends one mutation that buys a plan and turns its outcome into state for the screen. activate
 * raises isLoading and waits for the answer; a success fills bought, a refusal shows the message
 * of the back end. The loading flag falls again in either case.
 */
import { useState } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { CREATE_USER_SUBSCRIPTION } from '@/graphql/documents/payments/membership';
import { storeCode } from '@/graphql/thisDevice';
import { CommonBugFender } from '@/platform/logging';
import { showAlert } from '@/platform/alerts';
import type { MembershipPlan } from '@/store/orvanaMembership/slice';

/** Buys a plan with nothing but health credits; the back end decides whether they suffice. */
export function useActivation(plan: Partial<MembershipPlan>) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isRenew } = useAppCommonData();
  const [isLoading, setIsLoading] = useState(false);
  // Undefined until a purchase succeeds. A success without an end date still sets it, with an
  // empty endDate, so test for the object and not for the date.
  const [bought, setBought] = useState<{ endDate: string }>();

  async function activate() {
    setIsLoading(true);
    try {
      // The whole price goes out as credits: a plan at 499 is sent with amount_paid 0 and HC_used
      // 499.
      const { data } = await client.mutate({
        mutation: CREATE_USER_SUBSCRIPTION,
        variables: {
          userSubscription: {
            mobile_number: patient?.mobileNumber ?? '',
            plan_id: AppConfig.Configuration.ORVANA_PLAN_ID,
            sub_plan_id: plan.subPlanId,
            storeCode,
            FirstName: patient?.firstName,
            LastName: patient?.lastName,
            payment_reference: {
              amount_paid: 0,
              payment_status: 'TXN_SUCCESS',
              purchase_via_HC: true,
              HC_used: plan.currentSellingPrice,
            },
            transaction_date_time: new Date().toISOString(),
            source_meta_data: { purchase_type: isRenew ? 'renew' : 'first_time' },
          },
        },
        fetchPolicy: 'no-cache',
      });
      const answer = data.CreateUserSubscription;
      if (answer?.success) setBought({ endDate: answer.response?.end_date ?? '' });
      else showAlert('Velora', answer?.message ?? '');
    } catch (error) {
      void CommonBugFender('ConsultRoom_createUserOrvanaSubscription', error);
    } finally {
      // Runs after a success, a refusal and a thrown error alike, so the loader cannot stay up.
      setIsLoading(false);
    }
  }

  return { isLoading, bought, activate };
}
