/*
 * Makes the bill anew from what the server says now and compares it with the one on the page. The
 * returned function resolves to true if the terms still hold, so the caller may go on. Otherwise
 * it brings the store and the route params up to date, which redraws the page, and resolves to
 * false, so the user can look again before paying. If the server cannot be asked, it throws.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/common/navigation';
import { inTime } from '@/common/inTime';
import { billFor, bookingFeeOf, type Bill, type BillInput } from '@/components/shared/booking/amounts';
import { feeFor } from '@/components/shared/booking/slots/handOver';
import type { CheckoutParams } from '@/components/shared/booking/types';
import { useTellChanges } from '@/components/shared/payment/useTellChanges';
import { fetchSubscriptionsByStatus } from '@/components/shared/plans/loads/loadStatus';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { GET_DOCTOR_DETAILS_BY_ID } from '@/graphql/documents/consultations/doctors';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import { plansOnSale } from '@/helpers/membership/membershipPlans';
import { askForMemberships } from '@/helpers/membership/memberships';
import { rupees } from '@/helpers/money';
import type { Terms } from '@/helpers/payments/shownTerms';
import { SaveError } from '@/helpers/settle';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { setConsultationPlan } from '@/store/orvanaMembership/slice';
import { store } from '@/store/store';

/**
 * The terms are compared as the user reads them, as written amounts. A plan price of 0 gives
 * undefined, so a bill without a plan has no such term.
 */
const termsOf = ({ consultAmount, planPrice, toPay }: Bill): Terms => ({
  Consultation: rupees(consultAmount),
  'Orvana membership': planPrice ? rupees(planPrice) : undefined,
  'To pay': rupees(toPay),
});

async function latestDoctor(client: VeloraClient, id: string): Promise<DoctorRecord> {
  const { data } = await client.query({ query: GET_DOCTOR_DETAILS_BY_ID, variables: { id } });
  // An answer without a doctor counts as a failure. It is thrown inside the joint request below
  // and so reaches the caller as a SaveError too.
  if (!data.getDoctorDetailsById) throw new Error('There is no such doctor');
  return data.getDoctorDetailsById;
}

/**
 * Tells whether a consultation still costs what the page shows. Fees and plans change, and somebody else of the family
 * may have bought a membership: then the user is told, and the page shows what it costs now.
 */
export function useLatestTerms(
  params: CheckoutParams,
  shown: Bill,
  { plan, bookingFee }: Partial<BillInput>,
) {
  const client = useClient();
  const navigation = useNavigation<Navigation>();
  const receivers = useAppCommonData();
  const mobile = useCurrentPatient()?.mobileNumber ?? '';
  const tellChanges = useTellChanges();
  const { doctor, selectedTab, appointmentInput } = params;

  const ask = () =>
    Promise.all([
      latestDoctor(client, doctor.id),
      askForMemberships(client, mobile),
      shown.buysPlan ? plansOnSale(client) : [],
    ]);

  /** The coupon is checked elsewhere. */
  return async (couponDiscount = 0) => {
    const [latest, [membership], plans] = await inTime(ask(), 'Asking for the price').catch(
      (error: Error) => {
        // One failed request of the three, or running out of time, ends the check here. The error
        // says that nothing was saved, as no booking step comes before it in this function.
        throw new SaveError('notSaved', error.message);
      },
    );
    const isMember = Boolean(membership);
    const price = feeFor(latest, selectedTab, isMember);
    // Null if the bill buys no plan, for which the list is empty, and also if the plan is no
    // longer on sale.
    const planNow = plans.find(({ subPlanId }) => subPlanId === plan?.subPlanId) ?? null;
    const basis = { doctor: latest, selectedTab, price, isMember, plan: planNow };
    // billFor runs twice because the booking fee depends on isForMember, which only a bill can
    // tell. The first one is made without a booking fee and then dropped. If the visit is not
    // online, or the latest fee comes out as 0, the fee passed to the hook is used.
    const fee = (shown.isOnline && bookingFeeOf(latest, billFor(basis).isForMember)) || bookingFee;
    // The discount has to be the one in the shown bill. If it is left out, the new bill is made
    // with 0, and the difference can look like a change of price.
    const now = billFor({ ...basis, bookingFee: fee, couponDiscount });
    if (!tellChanges(termsOf(shown), termsOf(now))) return true;

    if (shown.buysPlan) store.dispatch(setConsultationPlan(planNow));
    // This has to finish before the next line, which reads the subscription id from the store.
    await fetchSubscriptionsByStatus(client, mobile, receivers, true);
    const { orvanaSubscriptionId: userSubscriptionId } = store.getState().orvanaMembership;
    // Both are needed: without a subscription id, or without a member price for this doctor, the
    // booking carries null as its subscription.
    const isForMember = userSubscriptionId && now.hasMemberPrice;
    const subscriptionDetails = isForMember ? { userSubscriptionId, plan: 'CARE_PLAN' as const } : null;
    // Params that are not named here, such as selectedTab, stay as they are. In the doctor the
    // latest fields win, and those that the query does not return are kept.
    navigation.setParams({
      doctor: { ...doctor, ...latest },
      price,
      appointmentInput: { ...appointmentInput, subscriptionDetails },
    });
    return false;
  };
}
