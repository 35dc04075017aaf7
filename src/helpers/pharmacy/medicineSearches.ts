import { availabilityApi } from '@/api/delivery';
import type { VeloraClient } from '@/graphql/client/client';
import { SAVE_SEARCH } from '@/graphql/documents/consultations/discovery';
import type { VariablesOf } from '@/graphql/graphql';
import { CommonBugFender } from '@/platform/logging';

/** Remembers what the user searched for. Nobody waits for it. */
export function savePastSearch(
  client: VeloraClient,
  search: VariablesOf<typeof SAVE_SEARCH>['saveSearchInput'],
) {
  client
    .mutate({ mutation: SAVE_SEARCH, variables: { saveSearchInput: search } })
    .catch((error: unknown) => CommonBugFender('save_past_search_error', error));
}

/** Whether a product can be had at a pin code. */
export const getAvailabilityForSearchSuccess = (pincode: string, sku: string) =>
  availabilityApi(pincode, sku).then(
    ({ data }) => data.response?.[0]?.exist,
    () => false,
  );
