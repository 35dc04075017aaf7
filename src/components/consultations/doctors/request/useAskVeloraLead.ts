import { useEffect, useEffectEvent } from 'react';
import { useAppCommonData } from '@/providers/AppCommonData';
import { useCurrentPatient } from '@/providers/patients';
import { useClient } from '@/graphql/client/context';
import { GET_CONFIGURATION_FOR_ASK_VELORA_LEAD } from '@/graphql/documents/consultations/discovery';
import { CommonBugFender } from '@/platform/logging';

// The request on its way, shared by the screen and its patient, who ask at the same time.
let loading: Promise<void> | undefined;

/** Loads, once in a run of the application, how the operator helps with a booking. */
export function useAskVeloraLead() {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const data = useAppCommonData();

  async function fetchConfig() {
    try {
      const answer = await client.query({
        query: GET_CONFIGURATION_FOR_ASK_VELORA_LEAD,
      });
      const lead = answer.data.getConfigurationForAskVeloraLead;
      data.setHasAskVeloraLead(true);
      data.setDisplayAskVeloraNumber(Boolean(lead?.show_phonenumber_mobileapp));
      data.setDisplayQuickBookAskVelora(Boolean(lead?.show_quickbook_mobileapp));
      data.setQuickBookCTA(lead?.quick_book_CTA ?? '');
      data.setAskVeloraMobileNumber(lead?.mobile_number ?? '');
    } catch (error) {
      void CommonBugFender('GetLead_AskVeloraConfig', error);
    }
  }

  async function getAskVeloraLeadConfig() {
    if (data.hasAskVeloraLead) return;
    loading ??= fetchConfig().finally(() => {
      loading = undefined;
    });
    await loading;
  }

  const load = useEffectEvent(() => void getAskVeloraLeadConfig());
  useEffect(() => {
    if (patientId) load();
  }, [patientId]);

  return { getAskVeloraLeadConfig };
}
