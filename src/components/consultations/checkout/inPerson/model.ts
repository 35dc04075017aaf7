import type { Bill } from '@/components/shared/booking/amounts';
import type { BookingInput, CheckoutParams } from '@/components/shared/booking/types';
import { fetchAskVeloraExternalServiceInput } from '@/helpers/consultations/askVelora';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { MembershipPlan } from '@/helpers/membership/membershipPlans';
import { addressOf } from '../../doctors/profile/model';

/** The address and city of the hospital that the patient visits. */
export function clinicAddress({ doctorHospital }: DoctorRecord) {
  const facility = doctorHospital?.[0]?.facility;
  return [facility && addressOf(facility), facility?.city].filter(Boolean).join(', ');
}

type Choices = {
  bill: Bill;
  plan: MembershipPlan | null;
  patientId: string;
  /** The chat with the symptom assistant that led here. */
  chatId: string;
};

/** The booking input of the screen before, with what was chosen on this one. */
export const completeInput = (params: CheckoutParams, { bill, plan, ...chosen }: Choices): BookingInput => ({
  ...params.appointmentInput,
  patientId: chosen.patientId,
  couponCode: null,
  discountedAmount: 0,
  actualAmount: bill.consultAmount,
  planPurchaseDetails: bill.buysPlan
    ? { TYPE: 'CARE_PLAN', PlanAmount: Number(plan?.currentSellingPrice) }
    : null,
  ...(chosen.chatId && { externalServiceInput: fetchAskVeloraExternalServiceInput(chosen.chatId) }),
});
