import type { VeloraClient } from '@/graphql/client/client';
import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { saveSearchDoctor, saveSearchSpeciality } from '@/graphql/calls/consultations';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import type { CheckoutParams } from '@/components/shared/booking/types';

/** Calls that run beside a booking: the booking neither waits for them nor fails with them. */

/**
 * Keeps the answer to "Receive status updates on WhatsApp" of who does not get them yet. The box was shown for whoever
 * was selected then: the "no" of somebody else stands.
 */
export async function saveWhatsAppChoice(
  client: VeloraClient,
  patient: Patient | undefined,
  { whatsAppUpdate, doctor, patientId }: CheckoutParams,
  screen: string,
  onSaved: () => unknown,
) {
  if (!patient || patient.whatsAppConsult || whatsAppUpdate === undefined) return;
  if (patient.whatsAppConsult === false && patient.id !== patientId) return;
  try {
    // What they have said of messages about medicines stands.
    const wantsMedicines = patient.whatsAppMedicine ?? whatsAppUpdate;
    await whatsAppUpdateAPICall(client, wantsMedicines, whatsAppUpdate, patient.id);
    await onSaved();
  } catch (error) {
    postCTConsultAPIError(patient, screen, 'updateWhatsAppStatus', error, doctor.id);
    void CommonBugFender('ConsultOverlay_whatsAppUpdateAPICall_error', error);
  }
}

/** Puts the doctor and the speciality among the recent searches, unless they are there already. */
export async function saveSearches(
  client: VeloraClient,
  { callSaveSearch, doctor, patientId = '' }: Pick<CheckoutParams, 'callSaveSearch' | 'doctor' | 'patientId'>,
  onFailure: (error: unknown) => void = () => {},
) {
  if (callSaveSearch === 'true') return;
  await Promise.all([
    saveSearchDoctor(client, doctor.id, patientId),
    saveSearchSpeciality(client, doctor.specialty?.id ?? '', patientId),
  ]).catch(onFailure);
}
