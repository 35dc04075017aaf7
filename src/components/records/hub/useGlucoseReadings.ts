import { useClient } from '@/graphql/client/context';
import { checkCurrentPatientGlucoseCount } from '@/helpers/programmes/glucose';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';

/** Whether a patient has stored glucose readings. Until that is known they count as having none. */
export function useGlucoseReadings(patientId: string | undefined) {
  const client = useClient();
  const { isChangeInGlucoseValueCount: isChanged } = useAppCommonData();
  const { returnAuthToken: renewToken } = useAuth();
  const { state, answer: count = 0 } = useLoad(
    'HealthRecordsHome_glucoseReadings',
    () => checkCurrentPatientGlucoseCount(client, 'HealthRecordsHome', patientId ?? '', { renewToken }),
    { key: patientId ? `${patientId} ${isChanged}` : '' },
  );
  return { hasReadings: count > 0, isCounting: Boolean(patientId) && state === 'loading' };
}
