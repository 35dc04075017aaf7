import { useEffect, useEffectEvent, useState } from 'react';
import { useUIElements } from '@/components/ui/UIElementsContext';
import { common } from '@/config/strings/common';
import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USER } from '@/graphql/documents/membership/membership';
import type { ResultOf } from '@/graphql/graphql';
import { useNewestWins } from '@/helpers/newestWins';
import { dataSavedUserID } from '@/helpers/profiles';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';

type Loyalty = ResultOf<typeof GET_ONEVELORA_USER>['getOneVeloraUser'];

/** Where the chosen profile stands in the loyalty programme. */
export function useLoyalty() {
  const client = useClient();
  const { run } = useNewestWins();
  const { showVelAlert } = useUIElements();
  const ownId = useCurrentPatient()?.id;
  const [state, setState] = useState<'loading' | 'known' | 'failed'>('loading');
  const [loyalty, setLoyalty] = useState<Loyalty>();

  const load = () =>
    run(
      async () => {
        const patientId = (await dataSavedUserID('selectedProfileId').catch(() => null)) || ownId;
        // The profiles are on their way.
        if (!patientId) return undefined;
        const variables = { patientId };
        return client.query({ query: GET_ONEVELORA_USER, variables });
      },
      {
        onAnswer(answer) {
          if (!answer) return;
          setLoyalty(answer.data.getOneVeloraUser);
          setState('known');
        },
        onFailure(error) {
          setState('failed');
          void CommonBugFender('fetchingOneVeloraUser', error);
          showVelAlert({ title: common.uhOh, description: common.tryAgainLater });
        },
      },
    );
  const begin = useEffectEvent(load);
  useEffect(() => begin(), [ownId]);

  const loadAgain = () => {
    setState('loading');
    load();
  };
  return { state, loyalty, loadAgain };
}
