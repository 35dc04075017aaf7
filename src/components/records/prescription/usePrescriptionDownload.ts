/*
 * Saves the documents of a prescription as files on the device. A single document goes straight to
 * `keepDocument` under its own name, while several are first bundled by `archiveOrTell` and only
 * the archive is kept. Both ways go through the same `run`, so one `isBusy` covers them.
 */
import { useClient } from '@/graphql/client/context';
import { CleverTapEventName } from '@/helpers/analytics/names';
import { postCleverTapPHR } from '@/helpers/analytics/recordEvents';
import { handleGraphQlError } from '@/helpers/errorAlert';
import { useSaving } from '@/helpers/useSaving';
import { useCurrentPatient } from '@/providers/patients';
import { archiveOrTell } from '../download/archiveOf';
import { keepDocument } from '../download/keepDocument';
import { ownerOf, type Whose } from '../whose';
import { keptName, type StoredDocument } from './model';

/** Keeps the documents of a prescription on the device: one as it is, several in an archive. */
export function usePrescriptionDownload(whose: Whose, uhid: string | null | undefined) {
  const client = useClient();
  const patient = useCurrentPatient();
  const { isBusy, run } = useSaving(() => handleGraphQlError());
  const owner = ownerOf(whose, { uhid });

  async function keepAll(documents: readonly StoredDocument[]) {
    const addresses = documents.map(({ url }) => url);
    const archive = await archiveOrTell(client, addresses, owner?.uhid);
    // Without an archive neither the analytics event nor the saving happens.
    if (!archive) return;
    postCleverTapPHR({ ...patient }, CleverTapEventName.PHR_DOWNLOAD_RECORD, 'Prescription View Page');
    // Without an owner the name starts with the underscore, as in `_1700000000000.zip`. The
    // milliseconds keep later downloads apart.
    await keepDocument(archive, `${owner?.uhid ?? ''}_${Date.now()}.zip`);
  }

  return {
    isBusy,
    download([first, ...others]: readonly StoredDocument[]) {
      // An empty list leaves `first` undefined and does nothing.
      if (!first) return;
      if (others.length)
        void run('HealthRecordDetails_downloadZipFile_PHR', () => keepAll([first, ...others]));
      else void run('REAL_TIME_TEST_REPORT_PHR', () => keepDocument(first.url, keptName(first)));
    },
  };
}
