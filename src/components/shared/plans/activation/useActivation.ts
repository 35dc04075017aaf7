/*
 * Buys a membership with health credits and gives the popup its progress and result. An attempt
 * first makes sure that no bank is still deciding on a membership payment, then reads the
 * memberships held so far, and only then sends the purchase. The attempt is kept in one object for
 * the whole module, not in the component, so it survives a closed popup and lets a later try
 * settle an earlier one. It is dropped after a success and on sign-out.
 */
import { useState } from 'react';
import { useBankCheck } from '@/components/shared/payment/useBankCheck';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { onSignOut } from '@/common/session';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { CREATE_USER_SUBSCRIPTION } from '@/graphql/documents/membership/membership';
import { storeCode } from '@/graphql/thisDevice';
import { createAddition } from '@/helpers/addition';
import { askForMemberships, type Membership } from '@/helpers/membership/memberships';
import { goods } from '@/helpers/payments/bankPayments';
import { noResult } from '@/helpers/settle';
import { CommonBugFender } from '@/platform/logging';
import { tellFailure } from './tellFailure';

/** Outlives the popup: whoever closes it after a lost answer may open it again. */
const purchase = createAddition<unknown, Membership>();
// Without this, an attempt of one user could be carried over to the next who signs in on the
// device.
onSignOut(purchase.done);

/**
 * Buys a plan with nothing but health credits; the back end decides whether they suffice. Whoever tries again
 * after a lost answer pays once.
 */
export function useActivation(plan: Partial<MembershipPlan>) {
  const client = useClient();
  const patient = useCurrentPatient();
  const stopIfWithBank = useBankCheck();
  const { isRenew } = useAppCommonData();
  const [isLoading, setIsLoading] = useState(false);
  const [bought, setBought] = useState<Membership>();
  const mobile_number = patient?.mobileNumber ?? '';

  // Sends the purchase and turns a refusal into an error, so that whoever awaits it sees either a
  // membership or a failure. No money is paid: for a plan of 199, amount_paid is 0 and HC_used is
  // 199.
  async function pay(): Promise<Membership> {
    const { data } = await client.mutate({
      mutation: CREATE_USER_SUBSCRIPTION,
      variables: {
        userSubscription: {
          mobile_number,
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
    });
    const answer = data.CreateUserSubscription;
    // Covers a missing answer as well as one without success. The message of the back end is
    // preferred, with a general one if there is none.
    if (!answer?.success) throw noResult(answer?.success, answer?.message || common.tryAgainLater);
    // A missing id or date becomes an empty string; the purchase still counts as made, because the
    // popup checks for the object and not for its fields.
    return { id: answer.response?._id ?? '', endDate: answer.response?.end_date ?? '' };
  }

  // Handles its own errors by logging them and telling the user, so callers need not catch
  // anything.
  async function activate() {
    setIsLoading(true);
    const ask = () => askForMemberships(client, mobile_number);
    try {
      // The return still passes through finally, which takes the spinner away.
      if (await stopIfWithBank([goods.membership])) return;
      // Has to be read before sending, so that it lists what was held without this purchase. If
      // the reading fails, the catch block reports it and no payment is sent.
      const known = await ask();
      const attempt = { sent: plan.subPlanId, known, send: pay, ask };
      // The check in holds accepts whatever membership it is given, and correct hands it back
      // unchanged: a membership that is found is taken as it is.
      setBought(await purchase.add({ ...attempt, holds: () => true, correct: async (held) => held }));
      // Skipped when add throws, so the attempt is still there when the user tries again.
      purchase.done();
    } catch (error) {
      void CommonBugFender('ConsultRoom_createUserOrvanaSubscription', error);
      tellFailure(error);
    } finally {
      setIsLoading(false);
    }
  }

  return { isLoading, bought, activate };
}
