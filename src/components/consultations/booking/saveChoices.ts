import type { VeloraClient } from '@/graphql/client/client';
import { whatsAppUpdateAPICall } from '@/graphql/calls/account';
import { saveSearchDoctor, saveSearchSpeciality } from '@/graphql/calls/consultations';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { dataSavedUserID } from '@/helpers/profiles';
import { CommonBugFender } from '@/platform/logging';
import type { Patient } from '@/providers/appCommonValues';
import type { CheckoutParams } from '@/components/shared/booking/types';

/** Calls that run beside a booking: the booking neither waits for them nor fails with them. */

/** Keeps the answer to "Receive status updates on WhatsApp" of who does not get them yet. */
export async function saveWhatsAppChoice(
  client: VeloraClient,
  patient: Patient | undefined,
  { whatsAppUpdate, doctor }: CheckoutParams,
  screen: string,
  onSaved: () => unknown,
) {
  if (!patient || patient.whatsAppConsult || whatsAppUpdate === undefined) return;
  try {
    // What they have said of messages about medicines stands.
    const wantsMedicines = patient.whatsAppMedicine ?? whatsAppUpdate;
    const patientId = (await dataSavedUserID('selectedProfileId')) || patient.id;
    await whatsAppUpdateAPICall(client, wantsMedicines, whatsAppUpdate, patientId);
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
