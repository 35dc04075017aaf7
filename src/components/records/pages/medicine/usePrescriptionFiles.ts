import { useEffect, useEffectEvent, useState } from 'react';
import { getLumyxUrls } from '@/graphql/calls/records';
import { useClient } from '@/graphql/client/context';
import { useNewestWins } from '@/helpers/newestWins';
import { CommonBugFender } from '@/platform/logging';
import { useCurrentPatient } from '@/providers/patients';
import { piecesOf, type MedicineConsultParams } from './model';

type Files = { state: 'loading' | 'failed'; addresses: [] } | { state: 'known'; addresses: string[] };

/** Where the prescriptions of a medicine lie by now: their addresses change. */
export function usePrescriptionFiles(params: MedicineConsultParams) {
  const client = useClient();
  const patientId = useCurrentPatient()?.id;
  const { run } = useNewestWins();
  const given = piecesOf(params.PrescriptionUrl);
  const ids = piecesOf(params.lumyxPrescriptionFileId);
  const [files, setFiles] = useState<Files>(
    ids.length ? { state: 'loading', addresses: [] } : { state: 'known', addresses: given },
  );

  function load() {
    if (!ids.length || !patientId) return;
    run(() => getLumyxUrls(client, patientId, ids), {
      onAnswer: ({ urls }) =>
        setFiles({ state: 'known', addresses: urls.map((url, at) => url || given[at] || '') }),
      onFailure(error) {
        void CommonBugFender('MedicineConsultDetails_downloadDocuments_PHR', error);
        setFiles({ state: 'failed', addresses: [] });
      },
    });
  }
  const start = useEffectEvent(load);
  useEffect(() => start(), [patientId]);

  return {
    ...files,
    loadAgain() {
      setFiles({ state: 'loading', addresses: [] });
      load();
    },
  };
}
