import { AppConfig } from '@/config/AppConfig';
import { getDiagnosticSettings } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useLoad } from '@/helpers/useLoad';

/** In how many minutes the sample collector comes, and how long a slot of the day lasts; 0 while that is not known. */
export function useVisitSettings(cityId: number, day?: string) {
  const client = useClient();
  const { answer: settings } = useLoad(
    'ReviewOrder_fetchFindDiagnosticSettings',
    async () => (await getDiagnosticSettings(client, cityId, day)).data.findDiagnosticSettings,
    { key: `${cityId} ${day}` },
  );
  return {
    phleboMin: settings ? settings.phleboETAInMinutes || AppConfig.Configuration.DEFAULT_PHELBO_ETA : 0,
    slotDuration: settings?.slotDurationInMinutes ?? 0,
  };
}
