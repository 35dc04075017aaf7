import type { Maybe } from '@/common/maybe';
import { PATIENT_GONE } from '@/common/patientGone';
import { onSignOut } from '@/common/session';
import { AppConfig } from '@/config/AppConfig';
import { common } from '@/config/strings/common';
import { unsure } from '@/config/strings/lostAnswers';
import type { VeloraClient } from '@/graphql/client/client';
import { GET_PATIENT_ALL_APPOINTMENTS } from '@/graphql/documents/consultations/appointments';
import { BOOK_PACKAGE_CONSULT } from '@/graphql/documents/consultations/booking';
import { createAddition } from '@/helpers/addition';
import { askWhatIsHeld, failureOf, isUnsure, noResult, SaveError } from '@/helpers/settle';
import { storage } from '@/platform/storage';

/** The parameters that the pages of packages hand on to the confirmation. */
export type PackageConsultParams = {
  /** A doctor whom the patient has consulted under the package. */
  doctor?: {
    id: string;
    displayName?: Maybe<string>;
    consultDetails?: Maybe<{ patientId?: Maybe<string> }>;
  };
  specialityName: string;
  benefitId: string;
  subscriptionId: string;
  subscriptionDetails: { plan_id?: string; sub_plan_id?: string; order_id?: string; _id?: string };
  /** When the doctor is next free. */
  nextSlot?: string;
};

type BookedConsult = {
  id: string;
  patientId: string;
  doctorName: string;
  at?: Maybe<string>;
};

export const EXHAUSTED = 'BENEFIT_EXHAUSTED';

/** What the user reads after a failed booking. */
export function whyNotBooked(failure: unknown) {
  const error = failureOf(failure);
  if (error.code === PATIENT_GONE) return common.patientGone;
  return isUnsure(error) ? unsure.appointmentBooked : common.somethingWentWrong;
}

/** The consultations of the whole family that are still to come and cost nothing by themselves. */
async function expectedConsults(client: VeloraClient): Promise<BookedConsult[]> {
  const patientMobile = `+91${(await storage.get('phoneNumber')) ?? ''}`;
  const { data } = await client.query({
    query: GET_PATIENT_ALL_APPOINTMENTS,
    variables: { patientId: '', patientMobile, offset: 0, limit: 1 },
  });
  const all = data.getPatientAllAppointments?.activeAppointments ?? [];
  return all
    .filter((one) => one.appointmentType === 'ONLINE' && !one.discountedAmount)
    .map((one) => ({
      id: one.id,
      patientId: one.patientId ?? '',
      doctorName: one.doctorInfo?.displayName ?? '',
      at: one.appointmentDateTime,
    }));
}

/** The request went well, and its answer says that nothing is booked. */
export class NotBooked extends SaveError {}

/** The reason in the back end's answer why it has booked nothing. */
function refusalIn(error: Maybe<string>) {
  try {
    const { message } = JSON.parse(error ?? '') as { message?: string };
    return new NotBooked('refused', message);
  } catch {
    return new NotBooked('refused', error ?? undefined, error ?? undefined);
  }
}

async function send(client: VeloraClient, params: PackageConsultParams, patientId: string) {
  const { doctor, subscriptionDetails: plan } = params;
  const { data } = await client.mutate({
    mutation: BOOK_PACKAGE_CONSULT,
    variables: {
      patientId,
      subscriptionDetailsInput: {
        specialtyName: params.specialityName,
        benefitId: params.benefitId,
        userSubscriptionId: params.subscriptionId,
        planId: plan.plan_id,
        subPlanId: plan.sub_plan_id,
        paymentOrderId: plan.order_id,
        subscriptionSubPlanId: plan._id,
      },
      ...(doctor && { doctorIds: [doctor.id] }),
    },
    context: { headers: { 'x-api-key': AppConfig.Configuration.Consult_Free_Book_Key } },
  });
  const booked = data.bookFreeAppointmentForPharmacy;
  if (booked?.isError) throw refusalIn(booked.error);
  if (!booked?.appointmentId) throw noResult();
  const { appointmentId: id, doctorName, appointmentDateTime: at } = booked;
  return { id, patientId, doctorName: doctorName ?? '', at };
}

/** What is being booked, kept when the user leaves the page: until an answer comes it may have been booked. */
const underWay = new Map<string, ReturnType<typeof createAddition<string, BookedConsult>>>();

onSignOut(() => underWay.clear());

/**
 * Books a consultation that a package pays for. Each uses one up: when an answer is lost, the next try for the same
 * person finds what the last one has booked.
 */
export async function bookPackageConsult(
  client: VeloraClient,
  params: PackageConsultParams,
  patientId: string,
) {
  const key = [params.subscriptionId, params.benefitId, params.doctor?.id, patientId].join(' ');
  const ask = () => expectedConsults(client);
  const known = await askWhatIsHeld(ask).catch((error: SaveError) => {
    // The first try has sent nothing yet.
    throw underWay.has(key) ? error : new SaveError('notSaved', error.message);
  });
  const addition = underWay.get(key) ?? createAddition<string, BookedConsult>();
  underWay.set(key, addition);
  const booked = await addition.add({
    sent: patientId,
    known,
    send: () => send(client, params, patientId),
    ask,
    holds: (consult, sent) => consult.patientId === sent,
    correct: async (earlier) => earlier,
  });
  underWay.delete(key);
  return booked;
}
