import { useEffect, useEffectEvent, useState } from 'react';
import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USERTXNS } from '@/graphql/documents/membership/membership';
import type { ResultOf } from '@/graphql/graphql';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';

type Answer = ResultOf<typeof GET_ONEVELORA_USERTXNS>['getOneVeloraUserTransactions'];
export type CreditTransaction = NonNullable<NonNullable<Answer>[number]>;

export function useCreditTransactions() {
  const client = useClient();
  const { run } = useNewestWins();
  const [transactions, setTransactions] = useState<CreditTransaction[]>();
  const [hasFailed, setHasFailed] = useState(false);

  function load() {
    run(() => client.query({ query: GET_ONEVELORA_USERTXNS }), {
      onAnswer: ({ data }) =>
        setTransactions((data.getOneVeloraUserTransactions ?? []).filter((entry) => entry !== null)),
      onFailure(error) {
        void CommonBugFender('fetchingOneVeloraUserTxns', error);
        setHasFailed(true);
      },
    });
  }
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  const loadAgain = () => {
    setHasFailed(false);
    load();
  };
  return { transactions, hasFailed, loadAgain };
}
