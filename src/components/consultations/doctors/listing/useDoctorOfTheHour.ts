/*
 * Finds the one doctor to recommend for a speciality and tab. The search first settles a state,
 * from the current location or else from the patient's first address, and then takes the first
 * doctor found for that state. Both requests go through attempt, so a failed step ends the search
 * without a doctor instead of with an error. A doctor that is found is passed to onSeen with the
 * state.
 */
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { GET_PATIENT_ADDRESS_LIST } from '@/graphql/documents/account/addresses';
import { GET_PLATINUM_DOCTOR } from '@/graphql/documents/consultations/doctors';
import { postCTConsultAPIError } from '@/helpers/analytics/consultEvents';
import { CommonBugFender } from '@/platform/logging';
import { useLoad } from '@/helpers/useLoad';
import type { DoctorRecord } from '@/helpers/consultations/doctorRecord';
import type { Tab } from './params';

type Seen = (doctor: DoctorRecord, zone: string) => void;

/** The doctor whom the operator recommends in the user's state, of the kind that the tab shows. */
export function useDoctorOfTheHour(speciality: string, tab: Tab, onSeen: Seen) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { locationDetails } = useAppCommonData();
  /** Resolves with the answer of a call; after a failure, which is recorded, with undefined. */
  async function attempt<Answer>(issue: string, operation: string, call: () => Promise<Answer>) {
    try {
      return await call();
    } catch (error) {
      void CommonBugFender(issue, error);
      postCTConsultAPIError(patient, 'doctor_listing_screen', operation, error);
      return undefined;
    }
  }

  async function stateOfAddress(patientId: string) {
    const { data } = await client.query({
      query: GET_PATIENT_ADDRESS_LIST,
      variables: { patientId },
    });
    // An empty or absent address list gives undefined here, which search treats as no state.
    return data.getPatientAddressList?.addressList?.[0]?.state;
  }

  async function find(zone: string) {
    const { data } = await client.query({
      query: GET_PLATINUM_DOCTOR,
      variables: { specialtyId: speciality, zoneType: 'STATE', zone, partnerDoctor: tab === 'PARTNERS' },
    });
    return data.getPlatinumDoctor?.doctors?.[0] as DoctorRecord | undefined;
  }

  async function search() {
    // An empty state in the location counts as none, so the address is then asked for. With
    // neither a place nor a patient, the zone stays empty and no doctor is requested.
    const zone =
      locationDetails?.state ||
      (patient &&
        (await attempt('DoctorSearchListing_fetchAddress', 'getPatientAddressList', () =>
          stateOfAddress(patient.id),
        )));
    if (!zone) return undefined;
    const doctor = await attempt('GET_PLATINUM_DOCTOR', 'getPlatinumDoctor', () => find(zone));
    return doctor && { doctor, zone };
  }

  // The recommendation stays when the user chooses another patient on the way.
  const key = speciality && `${speciality} ${tab} ${patient ? 'known' : ''}`;
  // An empty speciality leaves the key empty too.
  const { answer } = useLoad('DoctorSearchListing_doctorOfTheHour', search, {
    key,
    onAnswer: (found) => found && onSeen(found.doctor, found.zone),
  });
  return answer?.doctor;
}
