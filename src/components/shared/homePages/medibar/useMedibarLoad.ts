import { AppConfig } from '@/config/AppConfig';
import { useClient } from '@/graphql/client/context';
import { GET_MEDIBAR_FOR_CONSULTS } from '@/graphql/documents/consultations/discovery';
import { createFreshLoads } from '@/helpers/freshLoads';
import { forPresentUser } from '@/helpers/presentUser';
import { useAppCommonData } from '@/providers/AppCommonData';

const shareLoad = createFreshLoads(60_000);

/** Loads the nudges about consultations that wait for the user; a booking or an order outdates those held. */
export function useMedibarLoad() {
  const client = useClient();
  const { setMedibarConsultApiResponse } = useAppCommonData();

  return (isOutdated = false) => {
    if (!Object.values(AppConfig.Configuration.Medibar_Config ?? {}).some((page) => page.consult)) return;
    const load = async () => {
      const query = GET_MEDIBAR_FOR_CONSULTS;
      const { data } = await forPresentUser(client).query({ query });
      setMedibarConsultApiResponse(data.getMedibarForConsults?.filter((nudge) => nudge !== null) ?? null);
      return true;
    };
    // After a failure the bar keeps the messages that it has.
    shareLoad('consult', load, isOutdated).catch(() => {});
  };
}
