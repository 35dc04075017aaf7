import { ahead } from '@/common/ahead';
import { nextScreenIsHere } from '@/common/firstScreen';
import { patiently } from '@/common/patiently';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useAuth } from '@/providers/Auth';
import { useConsultData } from '@/providers/ConsultData';
import { useAllCurrentPatients } from '@/providers/patients';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { followCalls } from './followCalls';
import { initDeepLinks } from './initDeepLinks';
import { useRefreshRemoteConfig } from './remoteConfig';
import { routeAfterSplash } from './routeAfterSplash';
import { runStartup } from './runStartup';

const accompany = () => patiently(async () => ahead((await import('./later')).accompany));

/** Starts the application and the services that run beside it. To be called once. */
export function useStartup() {
  const auth = useAuth();
  const app = useAppCommonData();
  const consult = useConsultData();
  const ui = useUIElements();
  const { setCurrentPHRPatientId } = useAllCurrentPatients();
  const refreshRemoteConfig = useRefreshRemoteConfig();

  return async () => {
    const { returnAuthToken, buildGraphQLClient } = auth;
    const clientOfUser = async () => buildGraphQLClient(await returnAuthToken());

    let started: Promise<string | undefined> | undefined;
    const consultations = followCalls({
      ...ui,
      openRoute: routeAfterSplash,
      clientOfUser,
      isRouted: async () => void (await started),
    });
    started = runStartup({
      ...auth,
      setSavePatientDetails: app.setSavePatientDetails,
      setCurrentPHRPatientId,
      refreshRemoteConfig,
      initDeepLinks: () =>
        initDeepLinks({ ...ui, returnAuthToken, buildGraphQLClient, consultations }, async () =>
          (await accompany()).countNewRecords(app, await clientOfUser()),
        ),
    });

    const token = await started;
    await nextScreenIsHere;
    const { prefetchForUser, startServices } = await accompany();
    const client = buildGraphQLClient(token);
    if (token) void prefetchForUser({ app, consult }, client, token);
    startServices(app, client);
  };
}
