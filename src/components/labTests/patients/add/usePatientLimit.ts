import { useEffect, useEffectEvent, useState } from 'react';
import { within } from '@/common/within';
import { getDiagnosticSettings } from '@/graphql/calls/labTests';
import type { VeloraClient } from '@/graphql/client/client';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { limitOf, type PatientLimit } from '../limit';

const LIMIT = 15_000;

async function askForLimit(client: VeloraClient) {
  const { data } = await within(LIMIT, getDiagnosticSettings(client, 0), 'Asking for the most patients');
  const settings = data.findDiagnosticSettings;
  return limitOf(settings?.maxAllowedUhidsCount, settings?.maxUhidsLimitExceededMessage);
}

export function usePatientLimit() {
  const client = useClient();
  const { setMaxPatientSelectionCount, setMaxPatientSelectionText } = useDiagnosticsCart();
  const [limit, setLimit] = useState<PatientLimit>({ most: 0, message: '' });
  const loads = useNewestWins();

  function take(known: PatientLimit) {
    setLimit(known);
    setMaxPatientSelectionCount(known.most);
    setMaxPatientSelectionText(known.message);
  }
  const load = useEffectEvent(() =>
    loads.run(() => askForLimit(client), {
      onAnswer: take,
      onFailure(error) {
        void CommonBugFender('ReviewOrder_fetchFindDiagnosticSettings', error);
        take(limitOf());
      },
    }),
  );
  useEffect(() => load(), []);

  return limit;
}
