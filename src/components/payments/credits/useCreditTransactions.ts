/*
 * Loads the credit transactions of the user, turning a missing list into an empty one and dropping
 * null entries.
 */
import { useClient } from '@/graphql/client/context';
import { GET_ONEVELORA_USERTXNS } from '@/graphql/documents/membership/membership';
import { useLoad } from '@/helpers/useLoad';

export function useCreditTransactions() {
  const client = useClient();
  return useLoad('fetchingOneVeloraUserTxns', async () => {
    const { data } = await client.query({ query: GET_ONEVELORA_USERTXNS });
    return (data.getOneVeloraUserTransactions ?? []).filter((entry) => entry !== null);
  });
}

/**
 * Derived from the hook, so it follows the query's type.
 */
export type CreditTransaction = NonNullable<ReturnType<typeof useCreditTransactions>['answer']>[number];
