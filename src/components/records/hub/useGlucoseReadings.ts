/*
 * Counts the stored glucose readings of one patient and turns the count into two flags for the
 * page. The profile's id goes before the user's.
 */
import { useClient } from '@/graphql/client/context';
import { checkCurrentPatientGlucoseCount } from '@/helpers/programmes/glucose';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import type { Patient } from '@/providers/appCommonValues';
import { useAuth } from '@/providers/Auth';

/** Whether the profile, or without one the user, has stored glucose readings. Until that is known there are none. */
export function useGlucoseReadings(profile: Patient | undefined, user: Patient | undefined) {
  const patientId = (profile ?? user)?.id;
  const client = useClient();
  const { isChangeInGlucoseValueCount: isChanged } = useAppCommonData();
  const { returnAuthToken: renewToken } = useAuth();
  // The count falls back to 0 while there is no answer. Without a patient id the key is empty, and
  // isCounting stays false whatever the state of the load.
  const { state, answer: count = 0 } = useLoad(
    'HealthRecordsHome_glucoseReadings',
    () => checkCurrentPatientGlucoseCount(client, 'HealthRecordsHome', patientId ?? '', { renewToken }),
    { key: patientId ? `${patientId} ${isChanged}` : '', params: profile },
  );
  return { hasReadings: count > 0, isCounting: Boolean(patientId) && state === 'loading' };
}
