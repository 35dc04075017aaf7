/*
 * Loads the loyalty record of the selected profile, and hands its balance to the shared app data
 * and to storage. The page receives the record with a load state.
 */
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USER } from '@/graphql/documents/membership/membership';
import { persistHealthCredits } from '@/helpers/payments/healthCredits';
import { dataSavedUserID } from '@/helpers/profiles';
import { useLoad } from '@/helpers/useLoad';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';

/** Where the chosen profile stands in the loyalty programme. */
export function useLoyalty() {
  const client = useClient();
  const { showVelAlert } = useUIElements();
  const { setHealthCredits } = useAppCommonData();
  const ownId = useCurrentPatient()?.id;

  const { answer, state } = useLoad(
    'fetchingOneVeloraUser',
    async () => {
      // The saved profile goes first; a failed read or an empty value falls back to the current
      // patient.
      const patientId = (await dataSavedUserID('selectedProfileId').catch(() => null)) || ownId;
      // The profiles are not loaded yet.
      if (!patientId) return undefined;
      return client.query({ query: GET_ONEVELORA_USER, variables: { patientId } });
    },
    {
      key: ownId,
      onAnswer(found) {
        // Home and the payment page must not tell another balance.
        const balance = found?.data.getOneVeloraUser?.availableHC ?? undefined;
        // A missing balance leaves the shared one alone, while a balance of 0 is passed on.
        if (balance === undefined) return;
        setHealthCredits(balance);
        persistHealthCredits(balance);
      },
      onFailure: () => showVelAlert({ title: common.uhOh, description: common.tryAgainLater }),
    },
  );
  // A load that ended without a patient id has no answer. Calling it loading keeps the shimmer up
  // instead of a balance of 0.00.
  return {
    state: state === 'loaded' && !answer ? 'loading' : state,
    loyalty: answer?.data.getOneVeloraUser,
  };
}
