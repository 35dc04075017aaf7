/*
 * Loads the limit of patients per order and copies it into the cart, where usePendingCart reads it
 * without a request of its own.
 */
import { getDiagnosticSettings } from '@/graphql/calls/labTests';
import { useClient } from '@/graphql/client/context';
import { useDiagnosticsCart } from '@/providers/DiagnosticsCart';
import { useLoad } from '@/helpers/useLoad';
import { limitOf, type PatientLimit } from '../limit';

export function usePatientLimit(): PatientLimit {
  const client = useClient();
  const { setMaxPatientSelectionCount, setMaxPatientSelectionText } = useDiagnosticsCart();

  function keep(known: PatientLimit) {
    setMaxPatientSelectionCount(known.most);
    setMaxPatientSelectionText(known.message);
  }
  const { state, answer } = useLoad(
    'ReviewOrder_fetchFindDiagnosticSettings',
    async () => {
      const settings = (await getDiagnosticSettings(client, 0)).data.findDiagnosticSettings;
      return limitOf(settings?.maxAllowedUhidsCount, settings?.maxUhidsLimitExceededMessage);
    },
    { onAnswer: keep, onFailure: () => keep(limitOf()) },
  );
  // While the request runs, most is 0, which sets no limit yet. After a failure the configured
  // number applies, the same one that onFailure keeps in the cart.
  return answer ?? (state === 'failed' ? limitOf() : { most: 0, message: '' });
}
