import { APPOINTMENTS_CONSULTED_WITH_DOCTOR_BEFORE } from '@/common/storageKeys';
import { AppRoutes } from '@/common/routes';
import { saveConsultationLocation } from '@/graphql/calls/consultations';
import { useClient } from '@/graphql/client/context';
import { GET_APPOINTMENT_DATA } from '@/graphql/documents/consultations/appointments';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { goTo } from '@/helpers/goTo';
import { goToSpecialtyPage } from '@/helpers/navigation';
import { storage } from '@/platform/storage';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useConsultData } from '@/providers/ConsultData';
import { useCurrentPatient } from '@/providers/patients';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';

/** Keeps that the patient knew the doctor before this appointment. Never fails: the booking does not depend on it. */
export async function rememberConsultedAppointment(appointmentId: string) {
  try {
    const kept = await storage.get(APPOINTMENTS_CONSULTED_WITH_DOCTOR_BEFORE);
    const ids = [...(JSON.parse(kept ?? '[]') as string[]), appointmentId];
    await storage.set(APPOINTMENTS_CONSULTED_WITH_DOCTOR_BEFORE, JSON.stringify(ids));
  } catch {
    // Only the consult room reads this, and it can do without.
  }
}

/** For what is booked in a checkout: the appointment is told where the patient is. */
export function useNoteBooked() {
  const client = useClient();
  const { locationDetails } = useAppCommonData();
  const { setAskVeloraChatId } = useConsultData();

  return (appointmentId: string) => {
    setAskVeloraChatId('');
    if (locationDetails) void saveConsultationLocation(client, appointmentId, locationDetails);
  };
}

/** Leads to the consult home, which confirms what was booked without an online payment. */
export function useShowBooked(screen: string) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { homeScreenParamsOnPop: paramsRef } = useAppCommonData();

  async function fetchAppointment(appointmentId: string, doctorId?: string) {
    try {
      const { data } = await client.query({
        query: GET_APPOINTMENT_DATA,
        variables: { appointmentId },
      });
      return data.getAppointmentData?.appointmentsHistory?.[0];
    } catch (error) {
      postCTConsultAPIError(patient, screen, 'getAppointmentData', error, doctorId);
      return undefined;
    }
  }

  /** `toPay` is what the patient pays at the hospital; given for visits only. */
  return async function showBooked(appointmentId: string, doctor: Partial<DoctorRecord>, toPay?: number) {
    const appointmentData = await fetchAppointment(appointmentId, doctor.id);
    if (!appointmentData?.doctorInfo) return goToSpecialtyPage();
    const params = {
      isFreeConsult: true,
      ...(toPay !== undefined && { isPhysicalConsultBooked: true, toPay }),
      doctorName: `${doctor.firstName ?? ''} ${doctor.lastName ?? ''}`.trim(),
      appointmentData,
      skipAutoQuestions: doctor.skipAutoQuestions,
    };
    paramsRef.current = params;
    goTo({ name: AppRoutes.TabBar, params: { name: AppRoutes.ConsultHomeScreen, params } });
  };
}
