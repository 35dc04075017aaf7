import { Orvana } from '@/config/strings/membership';
import { fetchOrvanaSavings } from '@/graphql/calls/membership';
import type { VeloraClient } from '@/graphql/client/client';
import type { OrvanaSavings } from '@/providers/appCommonValues';

/** What a member has saved, product line by product line, and how many calls to a doctor are left. */
export async function loadSavings(client: VeloraClient, mobileNumber: string) {
  const answer = await fetchOrvanaSavings(mobileNumber, client);
  if (!answer) throw new Error('No savings were answered');
  const { orvanabenefits, ...amounts } = answer;
  const { consultSavings, pharmaSavings, diagnosticsSavings, deliverySavings } = amounts;
  const calls = orvanabenefits?.find(({ attribute }) => attribute === Orvana.DOC_ON_CALL)?.attribute_type;
  return {
    ...amounts,
    // Added up here, so that the total fits the rows that the page shows below it.
    totalSavings: consultSavings + pharmaSavings + diagnosticsSavings + deliverySavings,
    callsTotal: calls?.total,
    callsUsed: calls?.used,
  } satisfies OrvanaSavings;
}
