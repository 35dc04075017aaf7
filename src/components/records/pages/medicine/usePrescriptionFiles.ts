/*
 * Turns the ids of prescriptions into current addresses, with the addresses from the route as a
 * fallback. Without ids nothing is asked for: the given addresses are returned at once, with the
 * state 'loaded'.
 */
import { downloadPaths } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useCurrentPatient } from '@/providers/patients';
import { useLoad } from '@/helpers/useLoad';
import { piecesOf, type MedicineConsultParams } from './model';

/** Where the prescriptions of a medicine lie by now: their addresses change. */
export function usePrescriptionFiles(params: MedicineConsultParams) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id ?? '';
  const given = piecesOf(params.PrescriptionUrl);
  const ids = piecesOf(params.lumyxPrescriptionFileId);
  const { state, answer } = useLoad(
    'MedicineConsultDetails_downloadDocuments_PHR',
    async () => {
      const urls = await downloadPaths(client, patientId, ids);
      // Ids and given addresses share one order, so a missing second url is replaced by given[1],
      // or by an empty string that keeps the later places in line.
      return urls.map((url, at) => url || given[at] || '');
    },
    { key: ids.length && patientId ? `${patientId} ${ids.join()}` : '' },
  );
  return {
    state: ids.length ? state : 'loaded',
    addresses: ids.length ? (answer ?? []) : given,
  };
}
