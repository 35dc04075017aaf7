import { useNavigation } from '@react-navigation/native';
import type { StackNavigation } from '@/common/navigation';
import { AppRoutes } from '@/common/routes';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { checkCurrentPatientGlucoseCount } from '@/helpers/programmes/glucose';
import { useAuth } from '@/providers/Auth';
import { useProgrammePatient } from './useProgrammePatient';

/** Leads whoever has logged a few readings to the form, and others through the questions. */
export function useNewReading(movedFrom: string) {
  const client = useClient();
  const navigation = useNavigation<StackNavigation>();
  const patient = useProgrammePatient();
  const { setLoading } = useUIElements();
  const { returnAuthToken: renewToken } = useAuth();
  const { run } = useNewestWins();

  return () => {
    if (!patient) return;
    const aid = { setLoading, renewToken };
    run(() => checkCurrentPatientGlucoseCount(client, AppRoutes.HealthRecordsHome, patient.id, aid), {
      onAnswer(count = 0) {
        const { oldUserCount } = AppConfig.Configuration.SMBG_HAPPY_FLOW_QUESTIONNAIRE;
        const next = count > oldUserCount ? AppRoutes.OldUserSubmitScreen : AppRoutes.DataEntryScreen;
        // Always a new page: one that is open further down still holds what was entered there.
        navigation.push(next, { movedFrom });
      },
    });
  };
}
