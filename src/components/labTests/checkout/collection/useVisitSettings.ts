import { AppConfig } from '@/config/AppConfig';
import { getDiagnosticSettings } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useAnswer, valueOf } from '../../details/data/useAnswer';
import { told } from './told';

/** In how many minutes the sample collector comes, and how long a slot of the day lasts. */
export function useVisitSettings(cityId: number, day?: string) {
  const client = useClient();
  const answer = useAnswer(`${cityId} ${day}`, () =>
    told('ReviewOrder_fetchFindDiagnosticSettings', async () => {
      const { data } = await getDiagnosticSettings(client, cityId, day);
      return data.findDiagnosticSettings ?? undefined;
    }),
  );
  const settings = valueOf(answer);
  return {
    phleboMin: settings?.phleboETAInMinutes || AppConfig.Configuration.DEFAULT_PHELBO_ETA,
    slotDuration: settings?.slotDurationInMinutes ?? 0,
  };
}
